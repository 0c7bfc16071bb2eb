import type { AdFormValues, NumberValue, TextByLanguage, VideosValue } from '@/config/adFormTypes';
import { FeatureType } from '@/config/schemaTypes';
import type { RequiredFeatures } from '../load/getFormatData';
import { formatFeaturesNew, type SentFeature } from '../save/formatFeaturesNew';

/** How many required features must be filled in before a new advert is stored as a draft. */
const WORTH_KEEPING = 3;

/** The part of a value that the seller fills in. */
function getFeatureValue({ type, value }: Pick<SentFeature, 'type' | 'value'>): unknown {
  switch (type) {
    case FeatureType.FeatureVideos:
      return (value as VideosValue | null)?.videos;
    case FeatureType.FeatureIntUnit:
    case FeatureType.FeatureFloatUnit:
    case FeatureType.FeaturePrice:
      return (value as NumberValue | null)?.value;
    case FeatureType.FeatureTitle:
    case FeatureType.FeatureBody: {
      const { ro, ru, en } = (value ?? {}) as TextByLanguage;
      return ro || ru || en;
    }
    default:
      return value;
  }
}

/** The form fills these in itself. */
const prefilledTypes: (FeatureType | undefined)[] = [
  FeatureType.FeatureContacts,
  FeatureType.FeatureOfferType,
];

type Filled = { formValues: AdFormValues; requiredFeatures: RequiredFeatures };

/** The required features that the seller has filled in. */
export const getRequiredFields = ({ formValues, requiredFeatures }: Filled) =>
  formatFeaturesNew(formValues, true)
    .filter(
      (feature) =>
        requiredFeatures[feature.id] && !prefilledTypes.includes(feature.type) && getFeatureValue(feature),
    )
    .map(({ id }) => id);

export const isWorthKeeping = (filled: Filled) => getRequiredFields(filled).length >= WORTH_KEEPING;
