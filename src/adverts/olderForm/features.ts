import { FeatureTypeId, PackagesKeysEnum } from '@/config/adForm';

/** One value of one feature, under the feature's id or a name that begins with it. */
export type FeatureEntry = Record<string, unknown>;

const { MAP, COUNTRY, REGION, LOCALITY, STREET, NUMBER_STREET, PHOTO, VIDEO, CONTACTS, CONTACTS_CHAT } =
  FeatureTypeId;

/** Filled by the form itself, or no matter of the advert. */
const keptKeys = [
  'unit',
  ...[COUNTRY, CONTACTS, CONTACTS_CHAT].map(String),
  ...Object.values(PackagesKeysEnum),
] as string[];

/** What of an address is gone with the part above it, its place on the map too. */
const dependentParts: Record<string, (string | number)[]> = {
  [REGION]: [LOCALITY, STREET, NUMBER_STREET, MAP],
  [LOCALITY]: [STREET, NUMBER_STREET, MAP],
};

const keyOf = (entry: FeatureEntry) => Object.keys(entry)[0] ?? '';

export const listOf = (features: unknown): FeatureEntry[] => (Array.isArray(features) ? features : []);

export const isFilledIn = (entry: FeatureEntry) => {
  const key = keyOf(entry);
  return ![key, ...key.split('_').slice(0, 2)].some((part) => keptKeys.includes(part));
};

export const withoutFilledIn = (features: FeatureEntry[]) =>
  features.filter((entry) => {
    const key = keyOf(entry);
    return keptKeys.includes(key) || keptKeys.includes(key.split('_')[1] ?? '');
  });

function entriesOf(id: string, value: unknown): FeatureEntry[] {
  // the order of photos and videos counts, so they stay together
  if (Array.isArray(value) && id !== String(PHOTO) && id !== String(VIDEO))
    return value.flatMap((part) => entriesOf(id, part));
  const isRecord = typeof value === 'object' && !Array.isArray(value);
  return [{ [id]: isRecord ? (value as { id?: unknown } | null)?.id : value }];
}

export const withFeature = (features: FeatureEntry[], id: string, value: unknown, replaces: boolean) => [
  ...(replaces ? withoutFeature(features, id) : features),
  ...entriesOf(id, value),
];

/** Without a value all of the feature goes. */
export const withoutFeature = (features: FeatureEntry[], key: string, value: unknown = '') =>
  features.filter((entry) => keyOf(entry) !== key || (value && entry[key] !== value));

export const withoutDependentAddress = (features: FeatureEntry[], changed: string) =>
  features.filter((entry) => !dependentParts[changed]?.map(String).includes(keyOf(entry)));
