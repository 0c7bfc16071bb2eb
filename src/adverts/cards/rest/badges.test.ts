/*
 * Checks which badges and which status text a card shows, by running findBadges and findStatus
 * over tables of small adverts. Each item holds just the fields its case depends on. The first
 * table also varies who is looking, the seller or a buyer; the second fixes which status wins when
 * several apply.
 */
import { BoosterProductId } from '@/config/adverts';
import { findBadges } from './findBadges';
import { findStatus } from './findStatus';
import type { ListItem } from './listItem';

/**
 * Gives a time in seconds, the unit of the expire field, not the milliseconds of Date.now().
 */
const inDays = (days: number) => Date.now() / 1000 + days * 24 * 60 * 60;
const labelProduct = { id: BoosterProductId.LABEL, title: 'Nou', color: { r: 1, g: 2, b: 3, a: 1 } };
const promotion = { background: { color: '1,2,3,1' }, title: 'Livrare', textColor: '4,5,6,1' };

/**
 * Makes the third column readable: own stands for the seller's view, !own for a buyer's.
 */
const own = true;

// The two cases of days left pin the rounding. The call runs slightly after inDays, so 5 days may
// already be a little less, and rounding down could give 4; rounding up would turn 0.4 into 1
// instead of 0.
it.each<[string, ListItem, boolean, object]>([
  [
    'the package badge hides the booster badge',
    { token: 't', currentPackage: { enabled: true, label: 'turbo' } },
    own,
    { packageTitle: 'turbo', isPromoted: false },
  ],
  [
    "buyers don't see the package",
    { token: 't', currentPackage: { enabled: true, label: 'turbo' } },
    !own,
    { packageTitle: undefined, isPromoted: true },
  ],
  ['a hidden advert is not promoted', { token: 't', state: 'hidden' }, own, { isPromoted: false }],
  [
    'a booster in lower case does not count here',
    { booster: { settings: { state: 'running' } } },
    own,
    { isPromoted: false },
  ],
  [
    'a bought label shows without an active one',
    { label: { state: 'expired' }, products: [labelProduct] },
    !own,
    { label: { title: 'Nou', color: 'rgba(1, 2, 3, 1)', isGradient: false } },
  ],
  [
    'vehicle chips are for businesses',
    { carFuel: 10, features: { 101: { value: 4 } } },
    !own,
    { fuel: undefined, transmission: undefined },
  ],
  [
    'a characteristic replaces its missing field',
    { isBusiness: true, carFuel: 10, features: { 101: { value: 4 }, 151: { value: 24 } } },
    !own,
    { fuel: 10, transmission: 4 },
  ],
  ['a promotion needs a delivery', { marketplace: true, promotion }, !own, { promotion: undefined }],
  ['the seller sees the days left', { state: 'public', expire: inDays(5) }, own, { daysLeft: 5 }],
  ['the last hours are not', { state: 'public', expire: inDays(0.4) }, own, { daysLeft: 0 }],
])('%s', (_, item, isMyAd, expected) => {
  // toMatchObject compares just the listed keys, so a case ignores the other badges. A key listed
  // as undefined is still checked and must come out undefined.
  expect(findBadges(item, isMyAd)).toMatchObject(expected);
});

// The rows fix the precedence: a blocked or unavailable advert reports that even if its booster
// has run out of budget, and "no_budget" appears when the advert is otherwise fine. Hidden wins
// over the unavailable mark, which for a public advert reads as deleted.
it.each<[ListItem, string | undefined]>([
  [
    { state: 'blocked', isUnavailable: true, booster: { settings: { state: 'budget_exceeded' } } },
    'ad_is_blocked',
  ],
  [{ state: 'hidden', isUnavailable: true }, 'hidden'],
  [
    { state: 'public', isUnavailable: true, booster: { settings: { state: 'budget_exceeded' } } },
    'myad_deleted',
  ],
  [{ state: 'removed' }, 'myad_deleted'],
  [{ state: 'public', booster: { settings: { state: 'budget_exceeded' } } }, 'no_budget'],
  [{ state: 'public' }, undefined],
])('for %j the card shows "%s"', (item, text) => {
  expect(findStatus(item)?.text).toBe(text);
});
