import { useTranslation } from 'react-i18next';
import Header from '@/components/Header';
import SafeAreaViewContainer from '@/components/SafeAreaViewContainer';
import { CONTENT_PROJECT_ID } from '@/config/services';
import { ContentPage } from './ContentPage';

type Props = {
  route: {
    params?: {
      path?: string;
      /** A translation key. */
      title?: string;
      anchor?: string;
    };
  };
};

/** The marketplace's rules, its privacy policy and its other information pages. */
export function PolicyPage({ route }: Props) {
  const { path = 'rules', title = 'rules', anchor } = route.params ?? {};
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
