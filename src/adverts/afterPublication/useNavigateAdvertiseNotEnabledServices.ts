import { StackActions } from '@react-navigation/native';
import { useCallback } from 'react';
import { getIsBoosterFromAllowedSubcategory } from '@/config/catalogue';
import type { FinishedAdvert, OfferedProduct } from '@/config/finishedAdvert';
import { Ad_ProductState, ProductType } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { getCategories } from '@/config/utils/getCategories';
import { navigationRef } from '@/routes/navigationRef';
import { openRoute } from '@/routes/openRoute';

/** The stops behind the success: 0 is the first, 1 follows the offer of republication, 2 that of the booster. */
type Step = 0 | 1 | 2;

type NextStop =
  | ScreenNamesEnum.AUTO_REPUBLICATION_PREVIEW
  | ScreenNamesEnum.BOOSTER_PREVIEW
  | ScreenNamesEnum.PREVIEW_FINAL;

/** Where a finished advert leads: to the next service that it lacks, else to the end. */
export function nextStop(
  [advert, ...others]: FinishedAdvert[],
  step: Step,
  products?: OfferedProduct[],
): NextStop {
  const isPackaged = advert?.package?.state === Ad_ProductState.AdProductStateActive;
  if (!advert || others.length > 0 || isPackaged) return ScreenNamesEnum.PREVIEW_FINAL;

  const canRepublish = products?.findLast(({ type }) => type === ProductType.ProductAutorepublish)?.available;
  if (step === 0 && canRepublish && !advert.autoRepublish?.enabled)
    return ScreenNamesEnum.AUTO_REPUBLICATION_PREVIEW;

  const isBoostable = getIsBoosterFromAllowedSubcategory(getCategories(advert.subCategory).subcategory.id);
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

/** Leads on from a success to the paid services that an advert doesn't have yet, one after the other. */
export const useNavigateAdvertiseNotEnabledServices = (step: Step = 0) =>
  useCallback(
    (items: FinishedAdvert[], products?: OfferedProduct[]) => {
      const stop = nextStop(items, step, products);
      const adId = items[0]?.id ?? '';
      if (stop === ScreenNamesEnum.AUTO_REPUBLICATION_PREVIEW) {
        openRoute(stop, { items });
        return;
      }
      if (stop === ScreenNamesEnum.PREVIEW_FINAL) removePreviewServicesFromStackNavigator();
      openRoute(stop, { adId });
    },
    [step],
  );
