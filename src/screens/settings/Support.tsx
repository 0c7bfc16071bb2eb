/*
 * Shows the support phone and mail address as text that can be copied, with two buttons below that
 * start a call or a mail. The contact details come from the configuration and settings, and the
 * account adds only the login for the mail. The details scroll, while the buttons stay in a bar
 * under them.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { usePageViewAnalytics } from '@/analytics/usePageViewAnalytics';
import { Buttons } from '@/components/buttons/Buttons';
import Icon from '@/components/Icon';
import type { IconName } from '@/components/iconName';
import Header from '@/components/screen/Header';
import { PageBackgroundScrollView } from '@/components/screen/PageBackgroundScrollView';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import { Subtitle1 } from '@/components/text/Typography';
import { supportPhone, supportPhoneDisplay } from '@/config/services';
import { useAuth } from '@/platform/account/auth';
import { settings } from '@/platform/settings';
import { callPhone } from '@/sellers/calls';
import { openSupportMail } from './openSupportMail';

/**
 * Works without an account as well: currentUser is read only for the mail, and nothing on the page
 * is hidden when it is missing.
 */
export function Support() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { currentUser } = useAuth();
  usePageViewAnalytics(AnalyticsLocationsEnum.SUPPORT);

  return (
    <SafeAreaViewContainer>
      <Header pageTitle="support" />
      <ScreenPressGuard>
        <Page>
          <Icon name="support" size={136} color={colors.blue} />
          <Question weight="medium">{t('supportTitle')}</Question>
          <Contact icon="phone_1" text={supportPhoneDisplay} />
          <Contact icon="mail" text={settings.SUPPORT_EMAIL} />
        </Page>
        <Bar>
          <Buttons
            buttons={[
              {
                title: 'supportCall',
                icon: 'phone_1',
                iconSize: 24,
                width: '49%',
                // Dials supportPhone, while the page shows supportPhoneDisplay. A new number has
                // to be changed in both values.
                onPress: () => callPhone(supportPhone),
              },
              {
                title: 'supportMessage',
                icon: 'message',
                iconSize: 24,
                width: '49%',
                // The login is undefined when nobody is signed in, so openSupportMail has to
                // accept that.
                onPress: () => openSupportMail(currentUser?.login),
              },
            ]}
          />
        </Bar>
      </ScreenPressGuard>
    </SafeAreaViewContainer>
  );
}

/**
 * One line with an icon and its text. The text is selectable, so a user can copy the number or
 * address instead of using the buttons.
 */
function Contact({ icon, text }: { icon: IconName; text: string }) {
  const { colors } = useTheme();

  return (
    <Line>
      <Icon name={icon} size={24} color={colors.labelColor2} />
      <ContactText selectable>{text}</ContactText>
    </Line>
  );
}

/**
 * flexGrow lets short content fill the view, so that it can be centred vertically. Content taller
 * than the view still grows past it and scrolls.
 */
const Page = styled(PageBackgroundScrollView).attrs({
  contentContainerStyle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
})``;

/**
 * The maximum width makes a long question wrap into a narrow centred block instead of running from
 * edge to edge.
 */
const Question = styled(Subtitle1)`
  max-width: 283px;
  margin: 24px 0;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

/**
 * A minimum height, not a fixed one, lets the line grow when large system fonts make the text
 * taller than 40px.
 */
const Line = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  min-height: 40px;
`;

const ContactText = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

/**
 * Stands outside the scrolled page, so the buttons stay in reach on a small screen. Their widths
 * add up to 98%, which leaves 2% of the row over.
 */
const Bar = styled.View`
  padding: 16px;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;
