/*
 * Shows the product's logo and the app's version above two rows, each of which opens a policy
 * page. The rows differ only in the title and path that they hand to the same route.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { RemoteImage } from '@/components/pictures/RemoteImage';
import SettingsItem from '@/components/rows/SettingsItem';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { Caption3 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import { device } from '@/platform/device';
import { settings } from '@/platform/settings';
import { openRoute } from '@/routes/openRoute';

export function AboutApp() {
  const { t } = useTranslation();
  // Returns a handler instead of navigating, because it is called during render. The title is
  // passed on as a key, without t, unlike the row's own label.
  const openPage = (title: string, path: string) => () =>
    openRoute(ScreenNamesEnum.PROJECT_POLICY_PAGE, { title, path });

  return (
    <SafeAreaViewContainer>
      <Header pageTitle="about_app" />
      <Page>
        <Product>
          <Logo source={settings.SITE_WORD_MARK_URL} contentFit="contain" />
          <Version>{`${t('version')} ${device.appVersion}`}</Version>
        </Product>
        <SettingsItem title={t('rules_of_use')} rightArrow handlePress={openPage('rules', 'rules')} />
        <SettingsItem
          title={t('about_program')}
          rightArrow
          handlePress={openPage('about_program', 'about')}
        />
      </Page>
    </SafeAreaViewContainer>
  );
}

/**
 * Takes the height left under the header, so the page colour reaches the bottom even though the
 * content is short.
 */
const Page = styled.View`
  flex: 1;
  padding: 0 16px;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

/**
 * Of the fixed 190px, the top padding takes 43, the logo 80 and the version's margin 8, which
 * leaves 59 for the version text and the space before the first row.
 */
const Product = styled.View`
  height: 190px;
  align-items: center;
  padding-top: 43px;
`;

const Logo = styled(RemoteImage)`
  width: 108px;
  height: 80px;
`;

const Version = styled(Caption3)`
  margin-top: 8px;
  color: ${({ theme }) => theme.colors.labelColor2};
`;
