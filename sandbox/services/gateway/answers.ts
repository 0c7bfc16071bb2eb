import { titleOfFlat, withWorkedOut } from '../../store/adverts.ts';
import { priceOf } from '../../store/search.ts';
import type { FeatureValues, Price, Text } from '../../store/types.ts';
import { withoutAddresses } from './features.ts';

const FLATS = 1404;

export type Answer = { id?: number | null; value?: unknown };

const hasAmount = (price: unknown) => Number((price as Partial<Price> | undefined)?.value) > 0;

/** A price that became lower stays visible as the old one. */
function oldPrice(features: FeatureValues, before: FeatureValues) {
  const price = priceOf({ features });
  const old = priceOf({ features: before });
  if (price && old && price.unit === old.unit && price.value < old.value)
    return { value: old.value, unit: old.unit, mode: 'PM_FIXED' };
  return hasAmount(features[1640]) ? features[1640] : undefined;
}

/** The form has no title for a flat, and sends back what it got: such a title follows the rooms and the area. */
function flatTitle(features: FeatureValues, before: FeatureValues) {
  const { ro, ru } = (features[12] ?? {}) as Partial<Text>;
  return (ro || ru) && ro !== titleOfFlat(before).ro ? features[12] : titleOfFlat(features);
}

/** The form's answers as an advert keeps them. */
export function featuresFrom(
  answers: Answer[],
  media: string,
  { subcategoryId, features: before = {} }: { subcategoryId: number; features?: FeatureValues },
): FeatureValues {
  const features: FeatureValues = Object.fromEntries(answers.map(({ id, value }) => [id, value]));
  // the form sends an object for a price that nobody named, and never the videos that are there already
  if (!hasAmount(features[2])) features[2] = -1;
  const { videos } = (features[15] ?? {}) as { videos?: unknown[] };
  const kept = {
    ...(subcategoryId === FLATS && { 12: flatTitle(features, before) }),
    15: videos ? withoutAddresses(features[15], media) : before[15],
    1640: oldPrice(features, before),
  };
  const complete = Object.entries({ ...features, ...kept }).filter(([, value]) => value !== undefined);
  return withWorkedOut(Object.fromEntries(complete));
}
