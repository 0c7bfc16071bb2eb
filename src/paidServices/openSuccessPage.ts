import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import { isSetFromAdScreen, selectAdverts } from '@/state/paidServices';

/** Ends a paid flow that offers no further service. `pageDescription` is a translation key. */
export function openSuccessPage(pageDescription: string) {
  selectAdverts([]);
  openRoute(ScreenNamesEnum.SUCCESS_PAGE, {
    headerTitle: 'confirm',
    type: 'success',
    pageTitle: 'thanks',
    pageDescription,
    buttonText: isSetFromAdScreen() ? 'go_to_ad' : 'my_ads',
    // a top-up during the flow has its own success page, which must not end this flow
    onCompleted: () => isSetFromAdScreen(false),
  });
}
