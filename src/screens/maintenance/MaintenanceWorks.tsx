/*
 * Shows a logo and a card that explains the maintenance and offers the support phone number. It
 * makes no requests of its own; the texts come from the translations and the colours from the
 * theme.
 */
import { Trans, useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { PageBackgroundScrollView } from '@/components/screen/PageBackgroundScrollView';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { Headline5, Subtitle1 } from '@/components/text/Typography';
import { supportPhone } from '@/config/services';
import { Logo } from '@/illustrations/Logo';
import { SandClockIcon } from '@/illustrations/SandClockIcon';
import { openExternal } from '@/routes/openExternal';

/** The only screen while the platform is under maintenance. */
export function MaintenanceWorks() {
  const { t } = useTranslation();
  const { colors } = useTheme();

  // Trans puts the phone link where the translated text has the tag <0>, the link's index in
  // components, and fills it with the words between the tags. Each translation therefore needs
  // that tag. The plus is added here, so supportPhone has to hold the number without it.
  return (
    <SafeAreaViewContainer bottomInsetsRemove>
      <Page>
        <LogoBox>
          <Logo />
        </LogoBox>
        <Card>
          <SandClockIcon color={colors.labelColor1} />
          <Title weight="bold">{t('maintenance_title')}</Title>
          <Paragraph weight="medium">{t('maintenance_description_1')}</Paragraph>
          <Paragraph weight="medium">
            <Trans
              i18nKey="maintenance_description_2"
              components={[
                // this opens the dialler without calling, so it needs no permission
                <Phone key="phone" role="link" onPress={() => openExternal(`tel:+${supportPhone}`)} />,
              ]}
            />
          </Paragraph>
          <Paragraph weight="medium">{t('maintenance_description_3')}</Paragraph>
        </Card>
      </Page>
    </SafeAreaViewContainer>
  );
}

// scrolls on small phones in landscape
const Page = styled(PageBackgroundScrollView).attrs({
  contentContainerStyle: { alignItems: 'center', padding: 16, paddingTop: 32 },
})``;

const LogoBox = styled.View`
  width: 70px;
  height: 70px;
  align-items: center;
  justify-content: center;
  border-radius: 10px;
  background-color: ${({ theme }) => theme.colors.background3};
`;

/**
 * The page centres its children, so without the full width the card would shrink to its content.
 */
const Card = styled.View`
  width: 100%;
  align-items: center;
  margin-top: 32px;
  padding: 40px 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.colors.background3};
`;

/**
 * Centring by the card places only the text box; textAlign is what centres the lines of a title
 * that wraps.
 */
const Title = styled(Headline5)`
  margin-top: 12px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Paragraph = styled(Subtitle1)`
  margin-top: 12px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

/**
 * Nested in a Paragraph but with its own text style, so it repeats the paragraph's medium weight
 * to blend in with the words around it.
 */
const Phone = styled(Subtitle1).attrs({ weight: 'medium' })`
  color: ${({ theme }) => theme.colors.blue};
`;
