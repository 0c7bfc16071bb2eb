import { AdStates, BoosterProductId, BoostersTypesEnum, FEATURES } from '@/config/adverts';
import { WORK_CATEGORY_ID } from '@/config/catalogue';

export type ListItemCategory = { id?: string | null; title?: string | null; url?: string | null };

type Measured = { value?: number | string | null; unit?: string | null };
// biome-ignore lint/suspicious/noExplicitAny: a characteristic's value can be any JSON
export type Features = Record<string, { value?: any; unit?: string | null } | null | undefined>;

type Fields = {
  id: string;
  type: string;
  /** An `AdStates` value. */
  state: string;
  title: string;
  body: string | { value?: string | null };
  /** File names of pictures. */
  image: string;
  images: string[] | { value?: string[] | null };
  features: Features;
  categoryId: string;
  subcategoryId: string;
  categories: { category?: ListItemCategory | null; subcategory?: ListItemCategory | null };
  /** Set for a promoted entry, which can be a company. */
  ad: { type?: string | null };
  userId: string;

  price: number | Measured;
  /** "eur", "usd", "mdl" or "MDL". */
  currency: string;
  salary: number;
  firstPayment: number | Measured;
  mileage: Measured;
  perMeter: { value?: number | null; price_unit?: string | null; area_unit?: string | null };

  // seconds since 1970
  reseted: number;
  posted: number;
  date: number;
  expire: number;

  isDraft: boolean;
  isBooster: boolean;
  isFavorite: boolean;
  isUnavailable: boolean;
  isBusiness: boolean;
  visible: boolean;
  inWishlist: boolean;
  viewsCounter: number;
  moderation: { status?: string | null; reasons?: number[] | null };

  /** Registers a press of a promoted copy. */
  token: string;
  /** Registers a press of a recommended advert. */
  clickToken: string;
  booster: {
    isAuction?: boolean | null;
    isConfigured?: boolean | null;
    settings?: { state?: string | null } | null;
  };
  currentPackage: { enabled?: boolean | null; label?: unknown };
  /** Colours are texts of red, green, blue and alpha: "40,95,226,1". */
  label: { state?: string | null; label?: string | null; title?: string | null; color?: string | null };
  products: { id: string; title?: string | null; color?: ProductColor | null }[];
  highlight: string | { product?: string | null; remainingMinutes?: number | null };
  widecard: string;

  marketplace: boolean;
  offerType: string;
  delivery: unknown;
  promotion: {
    background?: { color?: string | null } | null;
    title?: string | null;
    textColor?: string | null;
  };

  // option ids
  carFuel: number | string;
  transmission: number | string;
  realEstateAuthor: number;
};

export type ProductColor = { r: number; g: number; b: number; a: number };

/** An advert in the lists of the REST interface. Each list sends only some of the fields. */
export type ListItem = { [Field in keyof Fields]?: Fields[Field] | null };

export const featureOf = ({ features }: ListItem, id: FEATURES) => features?.[id]?.value;

export const filesOf = (images: ListItem['images']) => (Array.isArray(images) ? images : images?.value);

export const imagesOf = (item: ListItem): string[] =>
  featureOf(item, FEATURES.ADD_IMAGES_ARRAY) ?? filesOf(item.images) ?? [];

export const bodyOf = ({ body }: ListItem) => (typeof body === 'string' ? body : body?.value) ?? '';

/** Lists of other sellers' adverts have no state. */
export const isAvailable = ({ state, isUnavailable }: ListItem) =>
  state ? state === AdStates.PUBLIC : !isUnavailable;

export const isWork = ({ categoryId, categories }: ListItem) =>
  [categoryId, categories?.category?.id].map(Number).includes(WORK_CATEGORY_ID);

export const isCompany = ({ ad }: ListItem) => ad?.type === BoostersTypesEnum.COMPANY;

export const productOf = ({ products }: ListItem, wanted: BoosterProductId) =>
  products?.find(({ id }) => id === wanted);

const isHighlightedBy = ({ highlight }: ListItem, name: string) =>
  !!(typeof highlight === 'string' ? highlight : highlight?.product)?.includes(name);

export const hasFrameHighlight = (item: ListItem) => isHighlightedBy(item, 'FRAME');

export const isAnimated = (item: ListItem) =>
  !!productOf(item, BoosterProductId.ANIMATION) || isHighlightedBy(item, 'ANIMATION');
