import { FeatureTypeId } from '@/config/adForm';
import type { AdFormControl } from '@/config/adFormTypes';
import { SubcategoriesIdsEnum } from '@/config/catalogue';
import { ControlType } from '@/config/schemaTypes';

const drawnTypes = [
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

export type DrawnType = (typeof drawnTypes)[number];

const isDrawnType = (type: ControlType): type is DrawnType => drawnTypes.some((drawn) => drawn === type);

/**
 * Whether people can see and change a control. The values of the others go back to the server as they came, without
 * any check: nobody could mend them.
 */
export function isDrawn({ type, feature, validator }: AdFormControl, subcategoryId: string | number) {
  if (!isDrawnType(type) || feature.id === FeatureTypeId.OLD_PRICE) return false;
  // flats do without a title
  const isFlat = String(subcategoryId) === SubcategoriesIdsEnum.REAL_ESTATE_APARTMENTS_AND_ROOMS;
  return !isFlat || feature.id !== FeatureTypeId.TITLE || validator.required;
}
