/*
 * Turns the values of the form, keyed by feature id, into the list of features that the gateway
 * takes. Each value is converted by its feature type, and one that comes out falsy is dropped from
 * the list. `findSavedAdvert` formats the server's values the same way to compare them with what
 * was sent, so a change of the format affects that comparison too.
 */
import { MAX_BUSINESS_MEDIA_UPLOAD_LENGTH, MAX_MEDIA_UPLOAD_LENGTH } from '@/config/adForm';
import type {
  AdFormValues,
  MapLocation,
  NumberValue,
  PriceValue,
  TextByLanguage,
} from '@/config/adFormTypes';
import { FeatureType, PriceMode } from '@/config/schemaTypes';

export type SentFeature = { id: number; value: unknown; type?: FeatureType };

/** The form's values in the gateway's format, without the empty ones. */
export const formatFeaturesNew = (
  values: AdFormValues,
  withType = false,
  isBusiness = false,
): SentFeature[] =>
  Object.entries(values).flatMap(([key, { type, value }]) => {
    const sent = sentValue(type, value, isBusiness);
    // False, 0, NaN, null and empty texts drop out here, but `[]` and `{}` are truthy and are
    // sent. A key may start with `#`: "#30" becomes the id 30.
    return sent ? { id: Number(key.replace('#', '')), value: sent, ...(withType && { type }) } : [];
  });

function sentValue(type: FeatureType, value: unknown, isBusiness: boolean) {
  switch (type) {
    case FeatureType.FeatureBoolean:
    case FeatureType.FeatureStringArray:
    case FeatureType.FeatureText:
    case FeatureType.FeatureContacts:
    case FeatureType.FeatureVideos:
      return value;
    case FeatureType.FeatureTitle:
    case FeatureType.FeatureBody:
      // The result is an object even for an absent text, so titles and bodies are sent with empty
      // strings instead of being left out.
      return inAllLanguages((value ?? {}) as TextByLanguage);
    case FeatureType.FeatureIntUnit:
    case FeatureType.FeatureFloatUnit:
      return withNumber(value as NumberValue | null);
    case FeatureType.FeaturePrice:
      return sentPrice((value ?? {}) as PriceValue);
    case FeatureType.FeatureImages: {
      const max = isBusiness ? MAX_BUSINESS_MEDIA_UPLOAD_LENGTH : MAX_MEDIA_UPLOAD_LENGTH;
      // The first photos are kept and the rest cut off; the form's own list isn't changed.
      return Array.isArray(value) ? value.slice(0, max) : value;
    }
    case FeatureType.FeatureMapPoint: {
      const { lat, lon, zoom, bearing = 0, pitch = 0 } = (value ?? {}) as MapLocation;
      return { lat, lon, zoom, bearing, pitch };
    }
    case FeatureType.FeatureInt:
    case FeatureType.FeatureFloat:
      // An absent value becomes NaN, which is left out just like 0.
      return Number((value as NumberValue | null)?.value);
    default:
      // Lists go out whole, while a chosen option is reduced to its value: `{ value: 7,
      // translated: 'x' }` becomes 7.
      return Array.isArray(value) ? value : (value as { value?: unknown } | null)?.value;
  }
}

/** A text in one language only is copied into the others. */
const inAllLanguages = ({ ro, ru, en }: TextByLanguage) => ({
  ro: ro || ru || en || '',
  ru: ru || ro || en || '',
  en: en || ro || ru || '',
});

/** Older drafts hold decimal numbers as texts. */
const withNumber = (measure: NumberValue | null) => {
  const number = Number(measure?.value);
  // "54.5" with a unit becomes 54.5 with the same unit. A unit without a number, or with 0, gives
  // null, so the feature is left out.
  return number ? { ...measure, value: number } : null;
};

/** Stored prices have a `type`, which isn't sent. */
function sentPrice({ type: _type, measurement, ...price }: PriceValue & { type?: unknown }) {
  const { value, mode } = price;
  // The measurement goes along only with a starting price; one left over from before a switch to a
  // fixed price is dropped. The result is an object, so a price of 0 is sent as well.
  return {
    ...price,
    ...(typeof value === 'string' && { value: Number(value) }),
    ...(mode === PriceMode.PmFrom && { measurement }),
  };
}
