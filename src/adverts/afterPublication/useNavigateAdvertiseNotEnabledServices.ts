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

/** The stops behind the success: 0 is the first, 1 follows the offer of republication, 2 that of the booster. */
type Step = 0 | 1 | 2;

const isAvailable = (products: OfferedProducts | undefined, type: ProductType) =>
  products?.findLast((product) => product?.type === type)?.available;

type NextStop =
  | ScreenNamesEnum.AUTO_REPUBLICATION_PREVIEW
  | ScreenNamesEnum.BOOSTER_PREVIEW
  | ScreenNamesEnum.PREVIEW_FINAL;

/** Where a finished advert leads: to the next service that it lacks, else to the end. */
export function nextStop(
  [advert, ...others]: FinishedAdvert[],
  step: Step,
  products?: OfferedProducts,
): NextStop {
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

/** Takes the offers away, so that nobody comes back to them from the end. */
function removePreviewServicesFromStackNavigator() {
  const { routes = [], key } = navigationRef.getRootState() ?? {};
  const tabs = routes.findLastIndex(({ name }) => name === ScreenNamesEnum.MAIN_TABS);
  const above = routes.length - 1 - tabs;
  if (tabs >= 0 && above > 0) navigationRef.dispatch({ ...StackActions.pop(above), target: key });
}

/**
 * Leads on from a success to the paid services that an advert doesn't have yet, one after the other. At the end all goes
 * that lies above the tabs: call it only from a screen that is in front.
 */
export const useNavigateAdvertiseNotEnabledServices = (step: Step = 0) =>
  useCallback(
    (items: FinishedAdvert[], products?: OfferedProducts) => {
      const stop = nextStop(items, step, products);
      const adId = items[0]?.id ?? '';
      if (stop === ScreenNamesEnum.AUTO_REPUBLICATION_PREVIEW) {
        openRoute(stop, { items });
        return;
      }
      const isEnd = stop === ScreenNamesEnum.PREVIEW_FINAL;
      if (isEnd) removePreviewServicesFromStackNavigator();
      // another advert's menu may have been opened meanwhile, and the offer would be for that one
      selectAdverts(isEnd || !adId ? [] : [adId]);
      openRoute(stop, { adId });
    },
    [step],
  );
