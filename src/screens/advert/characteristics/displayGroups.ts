import { unitsText } from '@/config/features';
import { FeatureType, Unit } from '@/config/schemaTypes';
import { readAmount, readOption } from '@/graphql/featureValues';
import type { CharacteristicControl, CharacteristicGroup } from '../data/readCharacteristics';

export type CharacteristicRow = {
  /** The feature's id. */
  id: number;
  title: string | null;
  /** True for a characteristic without a value: the title is enough. */
  featureValue: string | number | true;
  /** For the page, which translates the unit. `featureValue` is for requests, whose units are never translated. */
  amount?: { value: number | undefined; unit: Unit };
};

export type DisplayGroup = { title: string | null; controls: CharacteristicRow[] };

const plainTypes: (FeatureType | null)[] = [
  FeatureType.FeatureText,
  FeatureType.FeatureInt,
  FeatureType.FeatureFloat,
  FeatureType.FeatureBoolean,
];

function displayValue({
  feature: { type, value },
}: CharacteristicControl): CharacteristicRow['featureValue'] {
  if (type === FeatureType.FeatureIntUnit || type === FeatureType.FeatureFloatUnit) {
    const { value: amount, unit } = readAmount(value);
    return `${amount ?? ''} ${(unit && unitsText[unit]) ?? ''}`;
  }
  if (Array.isArray(value)) return value.filter((part) => typeof part !== 'object').join(', ');
  if (plainTypes.includes(type) && typeof value !== 'object') return value as string | number | true;
  return readOption(value).title ?? '';
}

function shownAmount({ feature: { type, value } }: CharacteristicControl): CharacteristicRow['amount'] {
  if (type !== FeatureType.FeatureIntUnit && type !== FeatureType.FeatureFloatUnit) return undefined;
  const { value: amount, unit } = readAmount(value);
  return unit && unit !== Unit.UnitUnspecified ? { value: amount, unit } : undefined;
}

/** Characteristics as rows of texts. Missing ones are left out, but an amount of zero isn't. */
export const useGroupsFeatures = (groups: CharacteristicGroup[]): { finalGroups: DisplayGroup[] } => ({
  finalGroups: groups.map(({ title, controls }) => ({
    title,
    controls: controls
      .filter(({ feature }) => feature.value)
      .map((control) => ({
        id: control.feature.id,
        title: control.title,
        featureValue: displayValue(control),
        amount: shownAmount(control),
      })),
  })),
});
