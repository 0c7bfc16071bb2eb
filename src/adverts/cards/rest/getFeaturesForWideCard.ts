/*
 * Picks the few features that a wide card shows, depending on the subcategory, and builds the
 * region text. Values are read by feature id, option ids are turned into words through the title
 * tables, and whatever ends up empty is dropped last.
 */
import { FEATURES } from '@/config/adverts';
import { SubcategoriesIdsEnum } from '@/config/catalogue';
import type { Features } from './listItem';
import { fuelType, transmissionType } from './optionTitles';

type FeatureEntry = Record<string, { value?: string | number | null; unit?: string | null }>;

const regionParts = [
  FEATURES.COUNTRY,
  FEATURES.REGION,
  FEATURES.CITY,
  FEATURES.RAION,
  FEATURES.STREET,
  FEATURES.HOUSE_NUMBER,
];

/** Objects can't be shown as text. */
const isShown = (value: unknown) => !!value && typeof value !== 'object';

/** The most important features of a subcategory, in the order in which a wide card shows them. */
export function getFeaturesForWideCard(
  subcategoryId: string | null | undefined,
  features: Features,
): FeatureEntry[] {
  const entry = (id: FEATURES): FeatureEntry => ({
    [id]: { value: features[id]?.value, unit: features[id]?.unit },
  });
  // The option id may arrive as text: "24" becomes 24 and gives "deasel". An absent or unknown id
  // gives an undefined title, which the final filter removes.
  const titled = (id: FEATURES, titles: typeof fuelType): FeatureEntry => ({
    [id]: { value: titles[Number(features[id]?.value)]?.title, unit: features[id]?.unit },
  });
  // Floor 3 of 9 becomes "3/9". One number without the other gives an empty text and so no entry.
  const floors = (): FeatureEntry => {
    const [floor, all] = [FEATURES.REAL_ESTATE_FLOOR, FEATURES.REAL_ESTATE_ALL_FLOORS].map(
      (id) => features[id]?.value,
    );
    return { floors: { value: floor && all ? `${floor}/${all}` : '', unit: '' } };
  };

  // The lists are functions, so only the chosen subcategory's entries are built.
  const entries: Record<string, () => FeatureEntry[]> = {
    [SubcategoriesIdsEnum.REAL_ESTATE_APARTMENTS_AND_ROOMS]: () => [
      entry(FEATURES.AUTHOR),
      entry(FEATURES.REAL_ESTATE_BUILDING_TYPE),
      floors(),
    ],
    [SubcategoriesIdsEnum.REAL_ESTATE_HOUSE_AND_GARDEN]: () => [
      entry(FEATURES.REAL_ESTATE_HOUSE_TYPE),
      entry(FEATURES.REAL_ESTATE_SQUARE_METERS),
      entry(FEATURES.REAL_ESTATE_ALL_FLOORS),
      entry(FEATURES.REAL_ESTATE_ROOMS),
    ],
    [SubcategoriesIdsEnum.AUTO_CARS]: () => [
      entry(FEATURES.AUTHOR),
      titled(FEATURES.CARS_FUEL, fuelType),
      titled(FEATURES.CARS_TRANSMISSION, transmissionType),
      entry(FEATURES.CARS_ENGINE_SIZE),
    ],
  };
  const found = entries[subcategoryId ?? '']?.() ?? [];
  return found.filter((feature) => isShown(Object.values(feature)[0]?.value));
}

/**
 * The order comes from `regionParts`, not from the features, and empty parts leave no stray comma.
 */
export const getRegion = (features?: Features | null) =>
  regionParts
    .map((id) => features?.[id]?.value)
    .filter(isShown)
    .join(', ');
