/*
 * Checks one value of the advert form and returns the first broken rule as a translated message,
 * or undefined if there is nothing to report. `findProblem` leaves the value itself to
 * `findMessage`, which picks a check by feature type, and looks at the measurement of a price only
 * after that check has passed. The translation function and the kind of account are passed in, so
 * no state is kept between calls. Length limits, photo limits and the change to capitals are
 * exported too, and the checks here use the last two themselves.
 */
import type { TFunction } from 'i18next';
import { FeatureTypeId, MAX_BUSINESS_MEDIA_UPLOAD_LENGTH, MAX_MEDIA_UPLOAD_LENGTH } from '@/config/adForm';
import type {
  AdFormControl,
  ChosenOption,
  ContactsValue,
  PriceValue,
  TextByLanguage,
  VideosValue,
} from '@/config/adFormTypes';
import { FeatureType, PriceMode } from '@/config/schemaTypes';
import { withUpdatedCopies } from './textCopies';

const MAX_DESCRIPTION = 2000;
const MAX_BUSINESS_DESCRIPTION = 20_000;
const MAX_TEXT = 2000;

export type FieldProblem = {
  /** The measurement of a price has its own row, which shows its error. */
  type: 'value' | 'measurement';
  message: string;
};

/** How many characters a text field takes. */
export function maxTextLength({ feature, validator }: AdFormControl, isBusiness: boolean) {
  // The limit of a description depends on the account alone; its validator's range isn't read
  // here.
  if (feature.id === FeatureTypeId.DESC) return isBusiness ? MAX_BUSINESS_DESCRIPTION : MAX_DESCRIPTION;
  // A maximum of 0 counts as "no limit given", so the field then takes 2000 characters.
  return validator.range.max || MAX_TEXT;
}

export const maxPhotos = (isBusiness: boolean) =>
  isBusiness ? MAX_BUSINESS_MEDIA_UPLOAD_LENGTH : MAX_MEDIA_UPLOAD_LENGTH;

const requiredMessage = (t: TFunction, title: string) => `${t('fill_field')} "${title}"`;

/** The first rule that the value of a control breaks. */
export function findProblem(
  field: AdFormControl,
  value: unknown,
  { t, isBusiness }: { t: TFunction; isBusiness: boolean },
): FieldProblem | undefined {
  // The order matters: an empty price reports its value first, and the measurement row stays
  // without an error until the value is accepted.
  const message = findMessage(field, value, t, isBusiness);
  if (message) return { type: 'value', message };
  if (isMeasurementMissing(field, value as PriceValue))
    return { type: 'measurement', message: requiredMessage(t, t('price_for')) };
  return undefined;
}

/** A starting price needs a measurement, such as an hour, if the control offers any. */
const isMeasurementMissing = ({ feature, measurements }: AdFormControl, value?: PriceValue | null) =>
  feature.type === FeatureType.FeaturePrice &&
  measurements.length > 0 &&
  !!value?.mode &&
  value.mode !== PriceMode.PmFixed &&
  !value.measurement;

function findMessage(field: AdFormControl, value: unknown, t: TFunction, isBusiness: boolean) {
  const { feature, validator, title } = field;
  // Undefined for an optional field, so returning `missing` below means "no problem" there.
  const missing = validator.required ? requiredMessage(t, title) : undefined;

  switch (feature.type) {
    case FeatureType.FeatureTitle:
    case FeatureType.FeatureBody: {
      const { ro, ru } = withUpdatedCopies(field.value.value, value as TextByLanguage);
      // Either `ro` or `ru` is enough; `en` isn't looked at.
      return ro || ru ? undefined : missing;
    }
    case FeatureType.FeatureContacts: {
      const { without_number, phone_numbers } = (value as Partial<ContactsValue>) ?? {};
      // Contacts are needed even if the validator doesn't require them, hence the message is built
      // here instead of using `missing`.
      return without_number || phone_numbers?.length ? undefined : requiredMessage(t, title);
    }
    case FeatureType.FeatureImages:
      // For an optional field `missing` is undefined, which ends the check before anything is
      // counted.
      return missing && checkAmount(field, value, maxPhotos(isBusiness), missing, t);
    case FeatureType.FeatureVideos: {
      const { videos } = (value as VideosValue) ?? {};
      return missing && checkAmount(field, videos, MAX_MEDIA_UPLOAD_LENGTH, missing, t);
    }
    case FeatureType.FeatureOptions:
    case FeatureType.FeatureOfferType:
      return value && (value as ChosenOption).value ? undefined : missing;
    case FeatureType.FeatureInt:
    case FeatureType.FeatureFloat:
    case FeatureType.FeatureIntUnit:
    case FeatureType.FeatureFloatUnit:
    case FeatureType.FeaturePrice:
      return checkNumber(field, value as PriceValue | null, missing, t);
    default:
      if (!value) return missing;
      // Values other than texts, such as a non-empty list, have no further rule once they are
      // present.
      return typeof value === 'string' ? checkText(field, value, t) : undefined;
  }
}

function checkAmount(
  { validator }: AdFormControl,
  list: unknown,
  max: number,
  missing: string,
  t: TFunction,
) {
  const amount = Array.isArray(list) ? list.length : 0;
  // A minimum of 0 or none becomes 1. With a minimum of 3, no photo gives the "fill in" message,
  // two give `min_quantity` 3, and three pass.
  const min = validator.range.min || 1;
  if (amount === 0 || amount > max) return missing;
  return amount < min ? `${t('min_quantity')} ${min}` : undefined;
}

function checkNumber(
  { feature, validator: { required, range }, units, priceModes }: AdFormControl,
  value: PriceValue | null | undefined,
  missing: string | undefined,
  t: TFunction,
) {
  // Texts are converted as well, so "2." counts as 2. An absent value becomes NaN, which the next
  // check treats like 0.
  const number = Number(value?.value);
  // an emptied field holds 0, and a single 0 can't be typed
  if (!number) return missing;
  // Both limits are inclusive, and a limit of 0 is skipped.
  if (range.min && number < range.min) return `${t('greater_then')} ${range.min}`;
  if (range.max && number > range.max) return `${t('less_then')} ${range.max}`;
  // An optional number still has to be in range, but it may lack its unit and price mode.
  if (!required) return undefined;
  if (units.length > 0 && !value?.unit) return t('unit_error');
  const isPrice = feature.type === FeatureType.FeaturePrice;
  return isPrice && priceModes.length > 0 && !value?.mode ? t('price_mode_error') : undefined;
}

function checkText(field: AdFormControl, text: string, t: TFunction) {
  const { range, regexp } = field.validator;
  // `length` counts UTF-16 units, so many emoji use up two or more of the allowed characters.
  if (range.max && text.length > range.max) return `${t('max_string_length')} ${range.max}`;
  if (range.min && text.length < range.min) return `${t('min_string_length')} ${range.min}`;
  // The pattern is tried on the converted text: with `^[A-Z]+$`, "abc" passes because "ABC"
  // matches. Whoever sends the value has to convert it with `inAcceptedCase` too.
  return regexp && !matches(inAcceptedCase(field, text), regexp) ? t('regex_error') : undefined;
}

/** The server accepts a VIN in capitals only, but sellers also type small letters. */
export function inAcceptedCase({ validator: { regexp } }: AdFormControl, text: string) {
  const capitals = text.toUpperCase();
  // Capitals are returned only if they turn a mismatch into a match; a text that fits already, or
  // fits in neither form, comes back as typed.
  return regexp && !matches(text, regexp) && matches(capitals, regexp) ? capitals : text;
}

/** A pattern that doesn't compile accepts everything. */
function matches(text: string, pattern: string) {
  try {
    // `test` finds a match anywhere in the text, so a pattern limits the whole text only if it has
    // `^` and `$`.
    return new RegExp(pattern).test(text);
  } catch {
    return true;
  }
}
