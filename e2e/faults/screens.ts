// The screens and actions whose requests `npm run faults` lets fail, each in every way.
import { accountScreens } from './screens/account.ts';
import { adFormScreens } from './screens/adForm.ts';
import { advertsScreens } from './screens/adverts.ts';
import { cabinetScreens } from './screens/cabinet.ts';
import { chatScreens } from './screens/chat.ts';
import { contentScreens } from './screens/content.ts';
import { favoritesScreens } from './screens/favorites.ts';
import { historyScreens } from './screens/history.ts';
import { myAdsScreens } from './screens/myAds.ts';
import { ownDataScreens } from './screens/ownData.ts';
import { paymentsScreens } from './screens/payments.ts';
import { promotionScreens } from './screens/promotion.ts';
import { searchScreens } from './screens/search.ts';
import { sellersScreens } from './screens/sellers.ts';
import { settingsScreens } from './screens/settings.ts';

/**
 * Joins the fifteen lists into one flat array, so that a reader can walk through all entries
 * without knowing how they are grouped. The order is that of the spreads and then of the entries
 * in each list; it differs from the order of the imports. A list that is imported but not spread
 * here adds nothing to the result.
 */
export const screens = [
  ...accountScreens,
  ...adFormScreens,
  ...advertsScreens,
  ...cabinetScreens,
  ...chatScreens,
  ...contentScreens,
  ...historyScreens,
  ...ownDataScreens,
  ...myAdsScreens,
  ...paymentsScreens,
  ...favoritesScreens,
  ...promotionScreens,
  ...searchScreens,
  ...sellersScreens,
  ...settingsScreens,
];
