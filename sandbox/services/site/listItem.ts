/*
 * Turns a stored advert into the shapes that this API sends. An advert keeps most of its data in
 * features, a record keyed by feature id, and listItem gathers the fields of a card from there,
 * from the catalogue and from the paid products. The smaller views are exported too, since other
 * routes add them to a card. Texts are cut down to one language on the way, and times are compared
 * with the store's clock.
 */
import { categoryById, topCategoryOf } from '../../catalogue/catalogue.ts';
import { optionById } from '../../catalogue/features.ts';
import { labelByNumber, productIds } from '../../catalogue/products.ts';
import { now } from '../../store/clock.ts';
import { priceOf, titleOf } from '../../store/search.ts';
import type { Advert, AdvertProduct, State, Text } from '../../store/types.ts';

type Measured = { value: number; unit: string };

/** This API has its own ids for the options that cards show. */
const oldOptions: Record<number, number> = {
  1510: 10,
  1511: 24,
  1512: 161,
  1513: 12617,
  1514: 3,
  1010: 4,
  1011: 16,
  1012: 1054,
  1013: 1051,
  1080: 5,
  1081: 25,
  1082: 17,
};

/**
 * Ids without a counterpart pass through, as does undefined: 1510 becomes 10, 1600 stays 1600.
 */
const oldOption = (value: unknown) => oldOptions[value as number] ?? value;

export const imagesOf = ({ features }: Advert) => (features[14] ?? []) as string[];

const highlightingNames: Record<string, string> = {
  [productIds.frame]: 'FRAME',
  [productIds.animation]: 'ANIMATION',
  [productIds.animationAndFrame]: 'ANIMATION_AND_FRAME',
};

/**
 * Both times are in seconds. 90 seconds give 1.5, rounded to 2 minutes; 20 seconds give 0, which
 * the views treat as expired.
 */
const remainingMinutes = ({ activeUntil }: Pick<AdvertProduct, 'activeUntil'>) =>
  Math.max(0, Math.round((activeUntil - now()) / 60));

/**
 * Null stands both for a product that was never bought and for one that has run out.
 */
export const productView = (product: Pick<AdvertProduct, 'activeUntil'> | null | undefined, name: string) =>
  product && remainingMinutes(product) > 0
    ? { product: name, remaining_minutes: remainingMinutes(product) }
    : null;

export const highlightView = ({ highlighting }: Advert) =>
  productView(highlighting, highlightingNames[highlighting?.productId ?? ''] ?? '');

/**
 * Null if the advert has no label, if the label's number is not among the products, or if its time
 * is over.
 */
export const labelView = ({ label }: Advert, lang: keyof Text) => {
  const offer = labelByNumber(label?.labelId);
  if (!label || !offer || remainingMinutes(label) === 0) return null;
  const { r, g, b, a } = offer.colour;
  return {
    state: 'active',
    label: String(offer.number),
    title: offer.title[lang],
    color: [r, g, b, a].join(','),
  };
};

/**
 * Takes the last three letters of the unit, so one that ends in EUR gives "eur". Null without a
 * price.
 */
export const currencyOf = (advert: Advert) => priceOf(advert)?.unit.slice(-3).toLowerCase() ?? null;

export const categoryIdsOf = ({ subcategoryId }: Advert) => {
  // The advert's subcategory has to exist in the catalogue; the assertion only quiets the type
  // checker.
  const subcategory = categoryById(subcategoryId)!;
  return { category_id: String(topCategoryOf(subcategory).id), subcategory_id: String(subcategoryId) };
};

export const categoriesView = ({ subcategoryId }: Advert, lang: keyof Text) => {
  const subcategory = categoryById(subcategoryId)!;
  const view = ({ id, url, title }: typeof subcategory) => ({ id: String(id), url, title: title[lang] });
  return { category: view(topCategoryOf(subcategory)), subcategory: view(subcategory) };
};

/** Features whose options are sent as ids; other options are sent as texts. */
const featuresWithOptionIds = ['1', '101', '102', '108', '151'];

const unitNames: Record<string, Text> = {
  UNIT_ARE: { ro: 'ar', ru: 'сот.' },
  UNIT_CENTIMETER_CUBE: { ro: 'cm³', ru: 'см³' },
  UNIT_HECTARE: { ro: 'ha', ru: 'га' },
  UNIT_HORSEPOWER: { ro: 'CP', ru: 'л.с.' },
  UNIT_KILOGRAM: { ro: 'kg', ru: 'кг' },
  UNIT_KILOMETER: { ro: 'km', ru: 'км' },
  UNIT_METER_SQUARE: { ro: 'm²', ru: 'м²' },
};

/**
 * A unit missing from the table is sent under its stored name.
 */
const measuredIn = ({ value, unit }: Measured, lang: keyof Text): Measured => ({
  value,
  unit: unitNames[unit]?.[lang] ?? unit,
});

/** Values by feature id, in the format of cards. */
export const featuresView = ({ features }: Advert, lang: keyof Text) =>
  Object.fromEntries(
    Object.entries(features)
      .filter(([id]) => !['2', '3', '16'].includes(id))
      .map(([id, value]) => {
        // These two hold a text in both languages and are handled first, as they are neither
        // measures nor options.
        if (id === '12' || id === '13') return [id, { value: (value as Text)[lang] }];
        if ((value as Partial<Measured> | null)?.unit) return [id, measuredIn(value as Measured, lang)];
        if (featuresWithOptionIds.includes(id)) return [id, { value: oldOption(value) }];
        // A value that is no known option, such as a typed number, is sent as it is.
        return [id, { value: optionById(value as number)?.title[lang] ?? value }];
      }),
  );

/** An advert in this API's lists. */
export const listItem = (advert: Advert, { favourites }: State, lang: keyof Text, viewerId?: string) => {
  const { features } = advert;
  // Stays undefined for adverts without it, and the field is then left out of the JSON.
  const mileage = features[104] as Measured | undefined;
  return {
    _id: advert.id,
    ad_id: advert.id,
    user_id: advert.ownerId,
    type: 'AD',
    title: titleOf(advert)[lang],
    body: (features[13] as Text | undefined)?.[lang] ?? '',
    ...categoryIdsOf(advert),
    price: priceOf(advert)?.value ?? -1,
    currency: currencyOf(advert),
    down_payment: features[1344] ?? null,
    image: imagesOf(advert)[0] ?? null,
    images: imagesOf(advert),
    features: featuresView(advert, lang),
    reseted: advert.reseted,
    offer_type: String(features[1]),
    car_body: oldOption(features[102]),
    car_drive: oldOption(features[108]),
    car_fuel: oldOption(features[151]),
    transmission: oldOption(features[101]),
    transport_year: features[19],
    mileage: mileage && measuredIn(mileage, lang),
    label: labelView(advert, lang),
    highlight: highlightView(advert),
    marketplace: false,
    is_favorite: favourites.some((entry) => entry.accountId === viewerId && entry.advertId === advert.id),
  };
};
