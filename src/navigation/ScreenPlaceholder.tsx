import { useNavigation, useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import EmptyPage from '@/components/EmptyPage';
import Header from '@/components/Header';
import SafeAreaViewContainer from '@/components/SafeAreaViewContainer';
import { capitalizeFirstLetter } from '@/config/utils/capitalizeFirstLetter';

/** Stands in for a screen that isn't built yet, and says so. */
export function ScreenPlaceholder() {
  const { i18n } = useTranslation();
  const { key, name } = useRoute();
  const isFirst = useNavigation().getState()?.routes[0]?.key === key;
  const title = name.replace(/[-_]/g, '_');

  return (
    <SafeAreaViewContainer>
      <Header
        pageTitle={i18n.exists(title) ? title : capitalizeFirstLetter(title.replaceAll('_', ' '))}
        withBack={!isFirst}
      />
      <EmptyPage text="screen_in_progress" maxWidth={260} />
    </SafeAreaViewContainer>
  );
}
