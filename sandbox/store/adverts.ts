import {
  packageByAlias,
  publicationDays,
  weekSchedule,
  withoutAutoRepublish,
} from '../catalogue/products.ts';
import { day, now } from './clock.ts';
import { isExpired, priceOf } from './search.ts';
import type { Advert, AdvertPackage, AdvertProduct, FeatureValues, Schedule, State, Text } from './types.ts';

export type CabinetTab = 'active' | 'not_active' | 'draft' | 'blocked' | 'hidden';

/** The tab of "My adverts" that lists the advert; null for removed adverts. */
export function tabOf(advert: Advert): CabinetTab | null {
  if (isExpired(advert)) return 'not_active';
  const tabs: Record<Advert['state'], CabinetTab | null> = {
    AD_STATE_PUBLIC: 'active',
    AD_STATE_NEED_PAY: 'not_active',
    AD_STATE_PRE_MODERATION: 'not_active',
    AD_STATE_DRAFT: 'draft',
    AD_STATE_BLOCKED: 'blocked',
    AD_STATE_HIDDEN: 'hidden',
    AD_STATE_REMOVED: null,
  };
  return tabs[advert.state];
}

/** The account's adverts without the removed ones, newest first. */
export const ownAdverts = (state: State, accountId: string) =>
  Object.values(state.adverts)
    .filter((advert) => advert.ownerId === accountId && tabOf(advert) !== null)
    .sort((a, b) => b.reseted - a.reseted || Number(b.id) - Number(a.id));

/** Only its owner can read a draft. All others stay readable: the page says when one is hidden, expired or removed. */
export const isReadable = (advert: Advert, accountId: string | undefined) =>
  advert.ownerId === accountId || advert.state !== 'AD_STATE_DRAFT';

export const recordEvent = (state: State, advert: Advert, type: string) =>
  state.events.unshift({
    accountId: advert.ownerId,
    advertId: advert.id,
    type: `EVENT_TYPE_${type}`,
    date: now(),
    ip: '93.116.12.40',
  });

/** A new advert's services: none bought, and not blocked. */
export const blankServices = () => ({
  package: null,
  autoRepublish: { enabled: false, schedule: weekSchedule(['10:00']) },
  label: null,
  highlighting: null,
  booster: null,
  blockReasons: [],
});

/** Moves an advert to the top of the lists and extends it by a month. */
export function renew(advert: Advert) {
  advert.reseted = now();
  advert.expire = advert.reseted + publicationDays * day;
}

export function hideAdvert(state: State, advert: Advert) {
  advert.state = 'AD_STATE_HIDDEN';
  recordEvent(state, advert, 'AD_HIDE');
}

export function showAdvert(state: State, advert: Advert) {
  if (advert.state === 'AD_STATE_HIDDEN') advert.state = 'AD_STATE_PUBLIC';
  recordEvent(state, advert, 'AD_SHOW');
}

export function removeAdvert(state: State, advert: Advert) {
  recordEvent(state, advert, advert.state === 'AD_STATE_DRAFT' ? 'DRAFT_REMOVE' : 'AD_REMOVE');
  advert.state = 'AD_STATE_REMOVED';
  advert.booster = null;
}

export function republish(state: State, advert: Advert) {
  renew(advert);
  if (['AD_STATE_HIDDEN', 'AD_STATE_NEED_PAY'].includes(advert.state)) advert.state = 'AD_STATE_PUBLIC';
  recordEvent(state, advert, 'AD_REPUBLISH');
}

/** False for drafts, blocked and removed adverts. */
export const canRepublish = ({ state }: Advert) =>
  ['AD_STATE_PUBLIC', 'AD_STATE_NEED_PAY', 'AD_STATE_HIDDEN'].includes(state);

export const canAutoRepublish = (advert: Advert) =>
  canRepublish(advert) && !withoutAutoRepublish.includes(advert.subcategoryId);

/** Days that are missing in the schedule are off. */
export function setAutoRepublish(state: State, advert: Advert, schedule: Partial<Schedule> | null) {
  advert.autoRepublish = schedule
    ? { enabled: true, schedule: { ...weekSchedule([], []), ...schedule } }
    : { ...advert.autoRepublish, enabled: false };
  recordEvent(state, advert, schedule ? 'AD_AUTOREPUBLISHER_ON' : 'AD_AUTOREPUBLISHER_OFF');
}

const areaOf = (features: FeatureValues) => (features[244] as { value?: number } | undefined)?.value;

/** The title that the site gives to a flat. Adverts by people looking for one may lack the rooms and the area. */
export function titleOfFlat(features: FeatureValues): Text {
  const rooms = features[588] as number | undefined;
  const area = areaOf(features);
  const roomsRo = rooms === 1 ? ' cu o cameră' : ` cu ${rooms} camere`;
  return {
    ro: `Apartament${rooms ? roomsRo : ''}${area ? `, ${area} m²` : ''}`,
    ru: `${rooms ? `${rooms}-комнатная квартира` : 'Квартира'}${area ? `, ${area} м²` : ''}`,
  };
}

/** Adds the features that the site calculates: the down payment and the price of a square metre. */
export function withDerivedFeatures(features: FeatureValues): FeatureValues {
  const { 1344: _payment, 1385: _perMetre, ...given } = features;
  const price = priceOf({ features });
  const area = areaOf(features);
  return {
    ...given,
    ...(price?.down_payment && { 1344: price.down_payment }),
    ...(price && area && features[1] === 776 && { 1385: Math.round(price.value / area) }),
  };
}

export const productRuns = (product: AdvertProduct | null): product is AdvertProduct =>
  !!product && product.activeUntil > now();

export const packageRuns = (bought: AdvertPackage | null): bought is AdvertPackage =>
  bought?.state === 'AD_PRODUCT_STATE_ACTIVE' &&
  bought.startedAt + packageByAlias(bought.alias).duration * day > now();
