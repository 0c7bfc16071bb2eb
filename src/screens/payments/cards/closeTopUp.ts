import { StackActions } from '@react-navigation/native';
import { ScreenNamesEnum } from '@/config/screenNames';
import { navigationRef } from '@/routes/navigationRef';

const topUpScreens: string[] = [ScreenNamesEnum.MY_CREDIT_CARDS, ScreenNamesEnum.CREDIT_CARD_REPLENISHMENT];

/** Closes the screens of the top-up, and returns to the one that needed the money. */
export function closeTopUp() {
  const { routes = [], key } = navigationRef.getRootState() ?? {};
  const below = routes.findLastIndex(({ name }) => !topUpScreens.includes(name));
  const count = routes.length - 1 - below;
  if (count > 0) navigationRef.dispatch({ ...StackActions.pop(count), target: key });
}
