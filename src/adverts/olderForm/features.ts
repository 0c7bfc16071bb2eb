import { FeatureTypeId, PackagesKeysEnum } from '@/config/adForm';

/** One value of one feature. The key is the feature's id, or begins with it. */
export type FeatureEntry = Record<string, unknown>;

const { MAP, COUNTRY, REGION, LOCALITY, STREET, NUMBER_STREET, PHOTO, VIDEO, CONTACTS, CONTACTS_CHAT } =
  FeatureTypeId;

/** Set by the form itself, or not part of the advert. */
const formKeys = [
  'unit',
  ...[COUNTRY, CONTACTS, CONTACTS_CHAT].map(String),
  ...Object.values(PackagesKeysEnum),
] as string[];

/** Parts of an address that are cleared when the part above them changes, with its place on the map. */
const dependentParts: Record<string, (string | number)[]> = {
  [REGION]: [LOCALITY, STREET, NUMBER_STREET, MAP],
  [LOCALITY]: [STREET, NUMBER_STREET, MAP],
};

const keyOf = (entry: FeatureEntry) => Object.keys(entry)[0] ?? '';

export const listOf = (features: unknown): FeatureEntry[] => (Array.isArray(features) ? features : []);

export const isUserInput = (entry: FeatureEntry) => {
  const key = keyOf(entry);
  return ![key, ...key.split('_').slice(0, 2)].some((part) => formKeys.includes(part));
};

export const withoutUserInput = (features: FeatureEntry[]) =>
  features.filter((entry) => {
    const key = keyOf(entry);
    return formKeys.includes(key) || formKeys.includes(key.split('_')[1] ?? '');
  });

function entriesOf(id: string, value: unknown): FeatureEntry[] {
  // the order of photos and videos matters, so they stay in one entry
  if (Array.isArray(value) && id !== String(PHOTO) && id !== String(VIDEO))
    return value.flatMap((part) => entriesOf(id, part));
  const isRecord = typeof value === 'object' && !Array.isArray(value);
  return [{ [id]: isRecord ? (value as { id?: unknown } | null)?.id : value }];
}

export const withFeature = (features: FeatureEntry[], id: string, value: unknown, replaces: boolean) => [
  ...(replaces ? withoutFeature(features, id) : features),
  ...entriesOf(id, value),
];

/** Without a value, every entry of the feature is removed. */
export const withoutFeature = (features: FeatureEntry[], key: string, value: unknown = '') =>
  features.filter((entry) => keyOf(entry) !== key || (value && entry[key] !== value));

export const withoutDependentAddress = (features: FeatureEntry[], changed: string) =>
  features.filter((entry) => !dependentParts[changed]?.map(String).includes(keyOf(entry)));
