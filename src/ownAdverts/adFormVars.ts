import type { AdFormVars } from '@/config/adForm';
import { Ad_State, PackageAlias } from '@/config/schemaTypes';
import { getCategories } from '@/config/utils/getCategories';
import { readOption } from '@/graphql/featureValues';
import { isAnimated, type MenuAdvert } from './menuAdvert';

/** What the form and the package screen need to know about a published advert. */
export const editedAdvert = (
  ad: MenuAdvert,
): Pick<AdFormVars, 'edit' | 'hasAnimation' | 'category' | 'subcategory'> => ({
  edit: { editAdId: ad.id ?? '', adState: ad.state ?? null, isEdit: true },
  hasAnimation: isAnimated(ad),
  ...getCategories(ad.subCategory),
});

/** The same for the form itself. A missing offer type is set to null, or the previous advert's would stay. */
export const advertInForm = (ad: MenuAdvert): Partial<AdFormVars> => {
  const advert = editedAdvert(ad);
  const { optionId } = readOption(ad.offerType?.value);
  return {
    ...advert,
    edit: { ...advert.edit, isEdit: ad.state !== Ad_State.AdStateDraft },
    hasAnimation: isAnimated(ad) || isAnimated(ad.package),
    offerType: optionId === undefined ? null : String(optionId),
    selectedPackage: {
      alias: ad.package?.name ?? PackageAlias.PackageAliasBasic,
      state: ad.package?.state ?? null,
      renew: ad.package?.renewAutomatically ?? false,
    },
  };
};
