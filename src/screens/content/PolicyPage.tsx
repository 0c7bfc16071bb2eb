/*
 * Shows one information page under a header, chosen by the route parameters and the app's current
 * language. ContentPage gets a key made of path and anchor, so it mounts afresh when either of
 * them changes.
 */
import { useTranslation } from 'react-i18next';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenNamesEnum } from '@/config/screenNames';
import { CONTENT_PROJECT_ID } from '@/config/services';
import { useScreenParams } from '@/routes/useScreenParams';
import { ContentPage } from './ContentPage';

/** The marketplace's rules, its privacy policy and its other information pages. */
export function PolicyPage() {
  // A missing path or title falls back to 'rules', while a missing anchor stays undefined.
  const { path = 'rules', title = 'rules', anchor } = useScreenParams(ScreenNamesEnum.PROJECT_POLICY_PAGE);
  const { language } = useTranslation().i18n;

  return (
    <SafeAreaViewContainer>
      <Header pageTitle={title} />
      <ContentPage
        key={`${path}${anchor}`}
        projectId={CONTENT_PROJECT_ID}
        language={language}
        path={path}
        anchor={anchor}
      />
    </SafeAreaViewContainer>
  );
}
