import { useNavigation } from '@react-navigation/native';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';

/** Goes back, or home from a screen without a previous one, such as a screen opened by a link. */
export function useBackButton() {
  const navigation = useNavigation();

  return () => {
    if (navigation.canGoBack()) navigation.goBack();
    else openRoute([ScreenNamesEnum.MAIN_TABS, ScreenNamesEnum.HOME_TAB]);
  };
}
