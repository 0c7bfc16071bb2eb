import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import { isSetFromAdScreen, selectAdverts } from '@/state/paidServices';

/** The end of a paid flow that offers nothing further; `pageDescription` is a translation key. */
export function openSuccessPage(pageDescription: string) {
  selectAdverts([]);
  openRoute(ScreenNamesEnum.SUCCESS_PAGE, {
    headerTitle: 'confirm',
    type: 'success',
    pageTitle: 'thanks',
    pageDescription,
    buttonText: isSetFromAdScreen() ? 'go_to_ad' : 'my_ads',
    // a wallet that is filled on the way has a success of its own, and must not end this flow
    onCompleted: () => isSetFromAdScreen(false),
  });
}
