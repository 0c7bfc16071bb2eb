/*
 * Decides which controls the form draws. A single list of types serves both the runtime check and
 * the ShownType union, and isShown adds the exceptions that depend on the feature and the
 * subcategory.
 */
import { FeatureTypeId } from '@/config/adForm';
import type { AdFormControl } from '@/config/adFormTypes';
import { SubcategoriesIdsEnum } from '@/config/catalogue';
import { ControlType } from '@/config/schemaTypes';

const shownTypes = [
  ControlType.ControlTypeTextboxTextCapitalize,
  ControlType.ControlTypeHtmlTextareaText,
  ControlType.ControlTypeTextareaText,
  ControlType.ControlTypeTextboxText,
  ControlType.ControlTypeTextboxNumeric,
  ControlType.ControlTypeTextboxNumericMeasurement,
  ControlType.ControlTypeTextboxFloat,
  ControlType.ControlTypePrice,
  ControlType.ControlTypeDropDownOptions,
  ControlType.ControlTypeCheckBox,
  ControlType.ControlTypeContacts,
  ControlType.ControlTypeLocationMapMarker,
  ControlType.ControlTypeUploadImages,
  ControlType.ControlTypeUploadVideos,
] as const;

/**
 * Derived from the list, so a type added there also joins this union.
 */
export type ShownType = (typeof shownTypes)[number];

/**
 * Compares with some because includes on this tuple would accept only a ShownType, which is what
 * has yet to be proved.
 */
const isShownType = (type: ControlType): type is ShownType => shownTypes.some((drawn) => drawn === type);

/**
 * Whether the form shows a control. The values of hidden controls are sent back unchanged and unchecked: the seller
 * couldn't correct them.
 */
export function isShown({ type, feature, validator }: AdFormControl, subcategoryId: string | number) {
  if (!isShownType(type) || feature.id === FeatureTypeId.OLD_PRICE) return false;
  // flats need no title
  const isFlat = String(subcategoryId) === SubcategoriesIdsEnum.REAL_ESTATE_APARTMENTS_AND_ROOMS;
  // A flat's title still appears if its validator requires it, as the seller couldn't submit a
  // value they can't see.
  return !isFlat || feature.id !== FeatureTypeId.TITLE || validator.required;
}
