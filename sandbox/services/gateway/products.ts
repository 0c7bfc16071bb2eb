/*
 * Lists, prices and sells the display products of adverts: labels and highlightings. The queries
 * turn what onSale offers into views for one advert, while `buy` and stopAdProduct change the
 * advert's `label` and `highlighting` fields in the shared state. Each advert is fetched through
 * ownAdvert or ownAdverts, so a foreign id throws before anything is read or charged. A purchase
 * is checked first, then paid, then written to the advert and its history.
 */
import { categoryById, topCategoryOf } from '../../catalogue/catalogue.ts';
import { productIds, withoutAutoRepublish } from '../../catalogue/products.ts';
import { productRuns, recordEvent } from '../../store/adverts.ts';
import { day, now } from '../../store/clock.ts';
import { canBeHighlighted, canHaveLabel, hasLabel } from '../../store/displayProducts.ts';
import { onSale } from '../../store/sale.ts';
import type { Advert, AdvertProduct } from '../../store/types.ts';
import { type ServiceName, services } from '../../store/wallet.ts';
import { type Context, type Resolvers, refuse } from './context.ts';
import { ownAdvert, ownAdverts } from './ownAdvert.ts';
import { pay } from './payment.ts';

type Settings = {
  adId?: string;
  productsType?: 'AD_PRODUCT_TYPE_LABEL' | 'AD_PRODUCT_TYPE_LIST_HIGHLIGHTING';
};
type Info = { adId?: string; productType?: string };

/** The names of each highlighting in the wallet and in the advert's history. */
const names: Record<string, { service: ServiceName; event: string }> = {
  [productIds.frame]: { service: 'frame', event: 'FRAME' },
  [productIds.animation]: { service: 'animation', event: 'ANIMATION' },
  [productIds.animationAndFrame]: { service: 'frame_animation', event: 'ANIMATION_AND_FRAME' },
};

/**
 * A label with `onlyIn` is offered only if the advert's top category is that one. `order` is
 * counted after this filter, so it has no gaps.
 */
const labelProducts = (advert: Advert, { lang, state }: Context) =>
  onSale(state)
    .labels.filter(
      ({ onlyIn }) => !onlyIn || onlyIn === topCategoryOf(categoryById(advert.subcategoryId)!).id,
    )
    .map(({ number, title, colour, price }, order) => ({
      productId: productIds.label,
      order,
      price,
      available: canHaveLabel(advert),
      labelProductData: { label: number, title: title[lang], color: colour, gradient: null },
    }));

const highlightingProducts = (advert: Advert, { state }: Context) =>
  onSale(state).highlightings.map(({ title, productId, price }, order) => ({
    productId,
    order,
    price,
    available: canBeHighlighted(state, advert),
    listHighlightingData: { title },
  }));

/**
 * A product that has run out gives null, as if none was chosen. The state is added here because a
 * purchase doesn't store one.
 */
const selected = (product: AdvertProduct | null) =>
  productRuns(product) ? { ...product, id: product.productId, state: 'AD_PRODUCT_STATE_ACTIVE' } : null;

/** The prices of one kind of service for an advert. Each has a unique title: the app finds a price by it. */
function priceList(advert: Advert, productType: string | undefined, { lang, state }: Context) {
  const { prices, packages, labels, highlightings } = onSale(state);
  const entry = (title: string, id: string, price: number, labelId: number | null = null) => ({
    id,
    adId: advert.id,
    title,
    price,
    available: advert.state !== 'AD_STATE_BLOCKED',
    labelId,
    note: '',
  });
  // The prefix is cut off before comparing. A missing or unknown type falls through to the
  // highlightings.
  switch (productType?.replace('AD_PRODUCT_INFO_TYPE_', '')) {
    case 'PUBLISH':
      return [entry(services.publish[lang], productIds.publish, prices.publish)];
    case 'REPUBLISH':
      return [entry(services.republish[lang], productIds.republish, prices.republish)];
    case 'AUTOREPUBLISH':
      return [
        {
          ...entry(services.autorepublish[lang], productIds.autoRepublish, prices.autoRepublish),
          // depends on the category alone: the app itself checks for drafts and blocked adverts
          available: !withoutAutoRepublish.includes(advert.subcategoryId),
        },
      ];
    case 'PACKAGE': {
      // An advert that holds a package, paid or not, gets the price of that one alone. All
      // packages are listed if it has none or if its package is no longer on sale.
      const waiting = packages.filter(({ alias }) => alias === advert.package?.alias);
      return (waiting.length > 0 ? waiting : packages).map(({ alias, id, price }) =>
        entry(`${services.packages[lang]} ${alias.replace('PACKAGE_ALIAS_', '')}`, id, price),
      );
    }
    case 'LABEL':
      // All labels share one product id, so `labelId` is what tells them apart.
      return labels.map(({ number, title, price }) =>
        entry(`${services.label[lang]} ${title[lang]}`, productIds.label, price, number),
      );
    default:
      return highlightings.map(({ title, productId, price }) => entry(title, productId, price));
  }
}

type Purchase = { adID?: string; duration?: number; productId?: string; labelId?: number | null };

/** A free change: the new label keeps the end of the old one. */
function changeLabel(advert: Advert, labelId: number, { state }: Context) {
  // A label bought on its own goes before the one that comes with a package. The copy keeps the
  // other members, so `activeUntil` and the price stay the same.
  if (productRuns(advert.label)) advert.label = { ...advert.label, labelId };
  else if (advert.package) advert.package = { ...advert.package, labelId };
  advert.labelChangedAt = now();
  recordEvent(state, advert, 'CHANGE_LABEL');
  return { ad: advert, transactionInfo: null };
}

/**
 * The numbers of days that can be bought.
 */
const durations = [1, 3, 7];

function buy({ adID, duration = 1, productId = '', labelId }: Purchase, context: Context) {
  const advert = ownAdvert(context, adID);
  // Labels are looked up by their number, highlightings by their product id, because the label's
  // product id alone doesn't say which label is meant.
  const isLabel = productId === productIds.label;
  const sale = onSale(context.state);
  const product = isLabel
    ? sale.labels.find(({ number }) => number === labelId)
    : sale.highlightings.find((known) => known.productId === productId);
  if (!product || !(isLabel ? canHaveLabel(advert) : canBeHighlighted(context.state, advert)))
    throw refuse('error');
  // Comes before the check of the duration and the payment, so a change of label ignores
  // `duration` and takes no money.
  if (isLabel && hasLabel(advert)) return changeLabel(advert, labelId!, context);
  if (!durations.includes(duration)) throw refuse('error');
  // The label has no entry in `names`, so it gets the fallback.
  const { service, event } = names[productId] ?? { service: 'label', event: 'LABEL' };
  // The price is per day: 500 for 3 days takes 1500 from the wallet and ends 3 * `day` after now.
  const price = product.price * duration;
  // Throws if the balance is too low, so it must stay above the lines that write to the advert.
  const transactionInfo = pay(context, advert, price, service);
  const bought = { productId, duration, price, activeUntil: now() + duration * day };
  // An advert has one field for each kind, so a new highlighting overwrites the previous one,
  // while a label and a highlighting can exist side by side.
  if (isLabel) advert.label = { ...bought, labelId: labelId ?? undefined };
  else advert.highlighting = bought;
  recordEvent(context.state, advert, `BUY_${event}`);
  return { ad: advert, transactionInfo };
}

export const productResolvers: Resolvers = {
  Query: {
    getAdProductSettings(_, { input = {} }: { input?: Settings }, context) {
      const ad = ownAdvert(context, input.adId);
      const isLabel = input.productsType === 'AD_PRODUCT_TYPE_LABEL';
      return {
        ad,
        cash: context.state.wallets[ad.ownerId]?.balance ?? 0,
        selectedProduct: selected(isLabel ? ad.label : ad.highlighting),
        availableProducts: isLabel ? labelProducts(ad, context) : highlightingProducts(ad, context),
      };
    },
    // Without an id the answer is an empty list, not a refusal.
    productInfo: (_, { input = {} }: { input?: Info }, context) => ({
      product: input.adId ? priceList(ownAdvert(context, input.adId), input.productType, context) : [],
    }),
    // The prices of all adverts come in one flat list; the `adId` of each entry tells whose it is.
    multiProductInfo: (
      _,
      { input = {} }: { input?: { adIds?: string[]; productType?: string } },
      context,
    ) => ({
      product: ownAdverts(context, input.adIds).flatMap((advert) =>
        priceList(advert, input.productType, context),
      ),
    }),
  },
  Mutation: {
    buyAdProduct: (_, { input = {} }: { input?: Purchase }, context) => ({
      adWithTransaction: buy(input, context),
    }),
    stopAdProduct(_, { input = {} }: { input?: { adId?: string; productId?: string } }, context) {
      const advert = ownAdvert(context, input.adId);
      // The test of `productId` matters: without it, a missing id would equal the undefined id of
      // an empty `label`, and a cancellation would be recorded for a product that was never there.
      const kind = (['label', 'highlighting'] as const).find(
        (name) => input.productId && advert[name]?.productId === input.productId,
      );
      // Stopping a product that the advert doesn't have changes nothing and records no event.
      if (!kind) return advert;
      advert[kind] = null;
      recordEvent(context.state, advert, `CANCEL_${names[input.productId ?? '']?.event ?? 'LABEL'}`);
      return advert;
    },
  },
};
