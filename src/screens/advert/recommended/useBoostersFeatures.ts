/*
 * Turns the characteristic rows of the display groups into one flat list of booster features, in
 * the groups' order. Strings go to stringValue, numbers to numericValue and other values to
 * boolValue, so 2 becomes numericValue: 2.
 */
import type { Booster_FeatureInput } from '@/config/schemaTypes';
import type { CharacteristicRow, DisplayGroup } from '../characteristics/displayGroups';

function featureOf({ id, featureValue }: CharacteristicRow): Booster_FeatureInput {
  if (typeof featureValue === 'string') return { id, stringValue: featureValue };
  if (typeof featureValue === 'number') return { id, numericValue: featureValue };
  return { id, boolValue: featureValue };
}

/** The filter that finds promoted adverts with the same characteristics. */
export const useBoostersFeatures = (groups: DisplayGroup[]) => ({
  boosterFilterFeatures: groups.flatMap(({ controls }) => controls.map(featureOf)),
});
