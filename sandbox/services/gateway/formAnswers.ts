import { titleOfFlat, withDerivedFeatures } from '../../store/adverts.ts';
import { priceOf } from '../../store/search.ts';
import type { FeatureValues, Price, Text } from '../../store/types.ts';
import { withoutAddresses } from './features.ts';

const FLATS = 1404;

export type Answer = { id?: number | null; value?: unknown };

const hasAmount = (price: unknown) => Number((price as Partial<Price> | undefined)?.value) > 0;

/** After a reduction the advert also shows its old price. */
function oldPrice(features: FeatureValues, before: FeatureValues) {
  const price = priceOf({ features });
  const old = priceOf({ features: before });
  if (price && old && price.unit === old.unit && price.value < old.value)
    return { value: old.value, unit: old.unit, mode: 'PM_FIXED' };
  return hasAmount(features[1640]) ? features[1640] : undefined;
}

/** The form doesn't show a flat's title and sends it back unchanged: make it anew from the rooms and the area. */
function flatTitle(features: FeatureValues, before: FeatureValues) {
  const { ro, ru } = (features[12] ?? {}) as Partial<Text>;
  return (ro || ru) && ro !== titleOfFlat(before).ro ? features[12] : titleOfFlat(features);
}

/** Converts the form's answers into an advert's features. */
export function featuresFrom(
  answers: Answer[],
  media: string,
  { subcategoryId, features: before = {} }: { subcategoryId: number; features?: FeatureValues },
): FeatureValues {
  const features: FeatureValues = Object.fromEntries(answers.map(({ id, value }) => [id, value]));
  // without a price the form sends an object without a value; it never sends videos that are already stored
  if (!hasAmount(features[2])) features[2] = -1;
  const { videos } = (features[15] ?? {}) as { videos?: unknown[] };
  const kept = {
    ...(subcategoryId === FLATS && { 12: flatTitle(features, before) }),
    15: videos ? withoutAddresses(features[15], media) : before[15],
    1640: oldPrice(features, before),
  };
  const complete = Object.entries({ ...features, ...kept }).filter(([, value]) => value !== undefined);
  return withDerivedFeatures(Object.fromEntries(complete));
}
