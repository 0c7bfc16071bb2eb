/*
 * Draws a static page that says the advert can't be shown, lists the possible causes and links to
 * the home screen. It takes no props and so doesn't know which cause applies; that is why it names
 * all three.
 */
import { Trans, useTranslation } from 'react-i18next';
import Svg, { Path } from 'react-native-svg';
import styled from 'styled-components/native';
import Header from '@/components/screen/Header';
import { PageBackgroundScrollView } from '@/components/screen/PageBackgroundScrollView';
import { Body2, Headline6, Subtitle2 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';

/**
 * The route is given as a path from the outer navigator to the inner screen, so the order of the
 * names matters.
 */
const openHome = () => openRoute([ScreenNamesEnum.MAIN_TABS, ScreenNamesEnum.HOME_TAB, ScreenNamesEnum.HOME]);

/**
 * These are translation keys, shown in this order and numbered from 1. They are also the React
 * keys, so each may occur only once.
 */
const causes = ['ad_is_deleted', 'ad_is_blocked_by_admin', 'ad_not_exist'] as const;

/** Shown instead of an advert that doesn't exist any more, or that the user may not see. */
export function NotAvailablePage() {
  const { t } = useTranslation();

  // The header stands outside the scrolling page, so it stays in place while the text scrolls. The
  // link's number in `components` must match the numbered tag in the translation, or the press
  // handler is lost.
  return (
    <>
      <Header />
      <Page testID="ad-not-available">
        <NotAvailableIcon />
        <Title weight="medium" role="heading">
          {t('ad_not_available')}
        </Title>
        <Causes weight="medium">{t('causes')}</Causes>
        {causes.map((key, position) => (
          <Cause key={key}>{`${position + 1}. ${t(key)}`}</Cause>
        ))}
        <Closing>
          <Trans i18nKey="serch_on_main_screen" components={{ 1: <Link role="link" onPress={openHome} /> }} />
        </Closing>
      </Page>
    </>
  );
}

/** A torn ticket. */
const NotAvailableIcon = () => (
  <IconBox>
    <Svg width={80} height={80} viewBox="0 0 80 80" fill="none">
      <Path
        d="M72 8H11a7 7 0 0 0-7 7v50a7 7 0 0 0 7 7h61l4-5-4-5 4-5-4-5 4-5-4-5 4-5-4-5 4-5-4-5 4-5-4-5 4-4ZM52 24v32M26 35l10 10M36 35 26 45"
        stroke="#FF5942"
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  </IconBox>
);

/**
 * A scroll view lays out its children in an inner container. Centring and padding must go through
 * contentContainerStyle, because React Native rejects alignItems in the scroll view's own style.
 */
const Page = styled(PageBackgroundScrollView).attrs({
  contentContainerStyle: { alignItems: 'center', paddingHorizontal: 16, paddingBottom: 24 },
})``;

const IconBox = styled.View`
  margin: 72px 0;
`;

const Title = styled(Headline6)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Causes = styled(Subtitle2)`
  margin: 16px 0 4px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Cause = styled(Body2)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Closing = styled(Body2)`
  margin-top: 24px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const Link = styled(Body2)`
  color: ${({ theme }) => theme.colors.blue};
`;
