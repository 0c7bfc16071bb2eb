/*
 * Builds the JSON that describes an advert to the site. `ownView` gathers the fields shared by the
 * owner's list and the advert's page, and `advertRecord` adds the details of the page: seller,
 * contacts, views, similar adverts and the viewer's relation to them. The functions only assemble
 * data from the advert and the state and make no changes to either themselves. What depends on the
 * viewer is worked out from `viewerId`, which is undefined for a guest.
 */
import { packageByAlias } from '../../catalogue/products.ts';
import { day, now } from '../../store/clock.ts';
import { boosterState } from '../../store/promotion.ts';
import { onSale } from '../../store/sale.ts';
import { isExpired, titleOf } from '../../store/search.ts';
import { advertViews } from '../../store/statistics.ts';
import type { Advert, AdvertState, State, Text } from '../../store/types.ts';
import { lei } from '../../store/wallet.ts';
import {
  categoriesView,
  categoryIdsOf,
  currencyOf,
  featuresView,
  highlightView,
  imagesOf,
  labelView,
  listItem,
  productView,
} from './listItem.ts';

/**
 * The `Record` type makes the compiler demand an entry here when a new `AdvertState` is added.
 */
const states: Record<AdvertState, string> = {
  AD_STATE_PUBLIC: 'public',
  AD_STATE_HIDDEN: 'hidden',
  AD_STATE_BLOCKED: 'blocked',
  AD_STATE_DRAFT: 'draft',
  AD_STATE_NEED_PAY: 'need_pay',
  AD_STATE_PRE_MODERATION: 'premoderation',
  AD_STATE_REMOVED: 'removed',
};

/**
 * Expiry is checked first and overrides the stored state, so callers should compare with this
 * result when an expired advert must not count as public.
 */
export const stateOf = (advert: Advert) => (isExpired(advert) ? 'expired' : states[advert.state]);

export const wideCardName = 'PRODUCT_ID_AD_WIDE_CARD';

/**
 * Lists what can be bought for the advert, with raw prices first; the final `map` converts them
 * with `lei` and adds the availability flags in one place. An expired or hidden advert still gets
 * the full list, but with `is_available` false. The first label sets the label price, so the sale
 * needs at least one label.
 */
const additionalProducts = (advert: Advert, state: State) => {
  const { prices, labels, highlightings } = onSale(state);
  const isAvailable = stateOf(advert) === 'public';
  return [
    { name: 'label', productId: 'label', price: labels[0]!.price },
    ...highlightings.map(({ title, productId, price }) => ({ name: title, productId, price })),
    { name: wideCardName, productId: wideCardName, price: prices.wideCard },
  ].map(({ price, ...product }) => ({
    ...product,
    price: lei(price),
    is_available: isAvailable,
    is_available_category: true,
  }));
};

/**
 * With no package bought, the answer is just `enabled: false`. A bought package that is not active
 * also has `enabled: false`, but keeps its other fields.
 */
const currentPackage = ({ package: bought }: Advert) => {
  if (!bought) return { enabled: false };
  const { alias, startedAt, renewAutomatically } = bought;
  const { duration, booster, schedule } = packageByAlias(alias);
  // Keeps the name and settings of each enabled weekday. The republish count below comes from the
  // first of them, and is 0 when no weekday is enabled.
  const weekdays = Object.entries(schedule).filter(([, { enabled }]) => enabled);
  // The days left are rounded up and never negative: a 30-day package started 10.5 days ago has
  // 19.5 days left and shows 20, while one that ended long ago shows 0.
  return {
    enabled: bought.state === 'AD_PRODUCT_STATE_ACTIVE',
    label: alias.replace('PACKAGE_ALIAS_', '').toLowerCase(),
    duration,
    days_until_expire: Math.max(0, Math.ceil((startedAt + duration * day - now()) / day)),
    auto_republish: {
      enabled: renewAutomatically,
      count: weekdays[0]?.[1].times.length ?? 0,
      weekdays: weekdays.map(([name]) => name),
    },
    booster: { enabled: !!booster },
  };
};

/** The fields that both the user's list of adverts and an advert's page have. */
export const ownView = (advert: Advert, state: State, lang: keyof Text) => ({
  _id: advert.id,
  image: imagesOf(advert)[0] ?? null,
  price: listPrice(advert),
  state: stateOf(advert),
  visible: stateOf(advert) === 'public',
  is_draft: advert.state === 'AD_STATE_DRAFT',
  posted: advert.posted,
  reseted: advert.reseted,
  expire: advert.expire,
  label: labelView(advert, lang),
  highlight: highlightView(advert),
  widecard: productView(state.wideCards[advert.id], wideCardName),
  additional_products: additionalProducts(advert, state),
  booster: {
    is_available: true,
    is_auction: true,
    is_configured: !!advert.booster,
    is_date_pending: false,
    is_deprecated: false,
    settings: { state: boosterState(state, advert) ?? '' },
  },
  autorepublish: { enabled: advert.autoRepublish.enabled },
  moderation: {
    status: advert.state === 'AD_STATE_BLOCKED' ? 'blocked' : 'accepted',
    reasons: advert.blockReasons,
  },
  can_auction: true,
  current_package: currentPackage(advert),
  subcategory_active_packages: true,
  categories: categoriesView(advert, lang),
  features: featuresView(advert, lang),
  marketplace: false,
});

/**
 * Feature 2 holds either the bare number -1 or an object with a `value`. Both become the same
 * shape, so the client gets `value: -1` in the first case.
 */
const listPrice = (advert: Advert) => {
  const price = advert.features[2] as { value: number } | -1;
  return { value: price === -1 ? -1 : price.value, unit: currencyOf(advert) };
};

/** The response with one advert. */
export const advertRecord = (advert: Advert, state: State, lang: keyof Text, viewerId?: string) => {
  // The owner's account may be missing, so its fields below are read with `?.` and are then left
  // undefined.
  const owner = state.accounts[advert.ownerId];
  // Taken from `listItem` so that the page and the lists agree on what a favorite is.
  const isFavorite = listItem(advert, state, lang, viewerId).is_favorite;
  // The record itself is kept, not just a flag, because the response also carries its id. A guest
  // matches no subscription and gets false and null.
  const followed = state.subscriptions.find(
    ({ accountId, sellerId }) => accountId === viewerId && sellerId === advert.ownerId,
  );
  // Adverts of the same subcategory, without the one being shown. The response uses the first six
  // at most.
  const similar = Object.values(state.adverts).filter(
    ({ id, subcategoryId, state: status }) =>
      id !== advert.id && subcategoryId === advert.subcategoryId && status === 'AD_STATE_PUBLIC',
  );
  const views = advertViews(state, advert);
  // Feature 16 is optional, and the empty list lets the mapping below work without it.
  const contacts = (advert.features[16] as { phone_numbers?: string[] } | undefined)?.phone_numbers ?? [];
  return {
    ad: {
      ...ownView(advert, state, lang),
      ...categoryIdsOf(advert),
      title: titleOf(advert),
      body: advert.features[13],
      images: { value: imagesOf(advert) },
      videos: { value: advert.features[15] ?? [] },
      contacts: { value: contacts.map((number) => ({ phone_number: number })) },
      location_coordinates: advert.features[3],
      offer_type: String(advert.features[1]),
      user_id: advert.ownerId,
      login: owner?.login,
      avatar: owner?.avatar,
      owner_created_date: owner?.created,
      business: !!owner?.business,
      removed: advert.state === 'AD_STATE_REMOVED',
      is_favorite: isFavorite,
      is_booster: false,
    },
    is_favorite: isFavorite,
    is_subscribed_to_owner: !!followed,
    subscription_to_owner_id: followed ? String(followed.id) : null,
    third_party_adblock_active: (state.adFree[viewerId ?? '']?.until ?? 0) > now(),
    views_total: views.total,
    today_views_count: views.today,
    watching_also_ads: similar.slice(0, 6).map((other) => ({
      ...listItem(other, state, lang, viewerId),
      categories: categoriesView(other, lang),
      business_completed: !!state.accounts[other.ownerId]?.business,
      is_booster: false,
    })),
  };
};
