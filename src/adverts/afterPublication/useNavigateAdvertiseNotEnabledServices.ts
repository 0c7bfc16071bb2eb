import { StackActions } from '@react-navigation/native';
import { useCallback } from 'react';
import { isPackageActive } from '@/adverts/activePackage';
import { getIsBoosterFromAllowedSubcategory } from '@/config/catalogue';
import type { FinishedAdvert, OfferedProducts } from '@/config/finishedAdvert';
import { ProductType } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { getCategories } from '@/config/utils/getCategories';
import { navigationRef } from '@/routes/navigationRef';
import { openRoute } from '@/routes/openRoute';
import { selectAdverts } from '@/state/paidServices';

/** What was offered already: 0 is nothing, 1 republication, 2 the booster. */
type Step = 0 | 1 | 2;

const isAvailable = (products: OfferedProducts | undefined, type: ProductType) =>
  products?.findLast((product) => product?.type === type)?.available;

type OfferScreen =
  | ScreenNamesEnum.AUTO_REPUBLICATION_PREVIEW
  | ScreenNamesEnum.BOOSTER_PREVIEW
  | ScreenNamesEnum.PREVIEW_FINAL;

/** The offer of the next service that the advert doesn't have, or the final screen. */
export function nextOfferScreen(
  [advert, ...others]: FinishedAdvert[],
  step: Step,
  products?: OfferedProducts,
): OfferScreen {
  if (!advert || others.length > 0 || isPackageActive(advert.package)) return ScreenNamesEnum.PREVIEW_FINAL;

  const canRepublish = isAvailable(products, ProductType.ProductAutorepublish);
  if (step === 0 && canRepublish && !advert.autoRepublish?.enabled)
    return ScreenNamesEnum.AUTO_REPUBLICATION_PREVIEW;

  const isBoostable =
    getIsBoosterFromAllowedSubcategory(getCategories(advert.subCategory).subcategory.id) &&
    isAvailable(products ?? advert.subCategory?.products, ProductType.ProductBoost) !== false;
  return step < 2 && isBoostable && !advert.booster?.enable
    ? ScreenNamesEnum.BOOSTER_PREVIEW
    : ScreenNamesEnum.PREVIEW_FINAL;
}

/** Closes the offers, so that the user can't go back to them from the final screen. */
function removePreviewServicesFromStackNavigator() {
  const { routes = [], key } = navigationRef.getRootState() ?? {};
  const tabs = routes.findLastIndex(({ name }) => name === ScreenNamesEnum.MAIN_TABS);
  const above = routes.length - 1 - tabs;
  if (tabs >= 0 && above > 0) navigationRef.dispatch({ ...StackActions.pop(above), target: key });
}

/**
 * Offers the paid services that an advert doesn't have yet, one screen after another. The last step closes all
 * screens above the tabs, so call it only from the focused screen.
 */
export const useNavigateAdvertiseNotEnabledServices = (step: Step = 0) =>
  useCallback(
    (items: FinishedAdvert[], products?: OfferedProducts) => {
      const screen = nextOfferScreen(items, step, products);
      const adId = items[0]?.id ?? '';
      if (screen === ScreenNamesEnum.AUTO_REPUBLICATION_PREVIEW) {
        openRoute(screen, { items });
        return;
      }
      const isEnd = screen === ScreenNamesEnum.PREVIEW_FINAL;
      if (isEnd) removePreviewServicesFromStackNavigator();
      // the user may have opened another advert's menu, which selects that advert
      selectAdverts(isEnd || !adId ? [] : [adId]);
      openRoute(screen, { adId });
    },
    [step],
  );
