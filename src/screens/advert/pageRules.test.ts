/*
 * Checks what `pageRules` allows to the seller, to another user and to a guest. The cases share
 * one public advert with twelve photos that belongs to `seller`, and override only the facts they
 * are about.
 */
import { Accounts_BusinessPlan as Plan, Ad_State as State } from '@/config/schemaTypes';
import { readAdvert } from './data/readAdvert';
import { pageRules } from './pageRules';

/**
 * Twelve is two more than a visitor sees without a plan, so a cut shows in the length.
 * `photos.slice(2)` below leaves exactly the ten that are free.
 */
const photos = Array.from({ length: 12 }, (_, i) => `${i}.jpg`);
const advert = { ...readAdvert(), state: State.AdStatePublic, contactUserId: 'seller', images: photos };

test.each([State.AdStateHidden, State.AdStateNeedPay, State.AdStateDraft, State.AdStateBlocked])(
  'only the owner sees an advert in %s',
  (state) => {
    // Called without an id, this stands for a guest, who must get the same answer as a buyer.
    const isHidden = (userId?: string) => pageRules({ ...advert, state }, userId).isAdNotForShow;
    expect([isHidden('seller'), isHidden('buyer'), isHidden()]).toEqual([false, true, true]);
  },
);

it('shows a removed advert to no one, an expired one only to its owner, and other public ones to all', () => {
  const hiddenFrom = (change: object) =>
    ['seller', 'buyer'].filter((userId) => pageRules({ ...advert, ...change }, userId).isAdNotForShow);
  expect(hiddenFrom({ state: State.AdStateRemoved })).toEqual(['seller', 'buyer']);
  expect(hiddenFrom({ isExpired: true })).toEqual(['buyer']);
  expect(hiddenFrom({})).toEqual([]);
});

it('has no owner if the seller’s account is gone', () => {
  // Both ids are empty here. A plain comparison would find them equal and make the visitor the
  // owner.
  expect(pageRules({ ...advert, contactUserId: '' }, '').isOwnAd).toBeUndefined();
});

// The columns after the change are: whether the content is over the limit, and how many images a
// visitor and the owner get. A text of 2000 characters is still free and 2001 is too long, but a
// long text alone doesn't reduce the images.
test.each([
  ['many photos', {}, true, 10, 12],
  ['a long text', { images: photos.slice(2), adDescription: 'x'.repeat(2001) }, true, 10, 10],
  ['as much as is free', { images: photos.slice(2), adDescription: 'x'.repeat(2000) }, false, 10, 10],
  ['a business plan', { business: { plan: Plan.Pro, id: '1', hasDelivery: false } }, false, 12, 12],
])('%s', (_, change, isOverLimit, forVisitors, forOwner) => {
  const rulesFor = (userId: string) => pageRules({ ...advert, ...change }, userId);
  expect(rulesFor('buyer')).toMatchObject({ isContentOverLimit: isOverLimit });
  expect(rulesFor('buyer').permittedAdImages).toHaveLength(forVisitors);
  expect(rulesFor('seller').permittedAdImages).toHaveLength(forOwner);
});

test.each([
  ['a sale that allows it', {}, 'buyer', true],
  ['one’s own', {}, 'seller', false],
  ['a rent', { sellOfferType: false }, 'buyer', false],
  ['a fixed price', { canAuction: false }, 'buyer', false],
  ['a job', { categoryId: 6146 }, 'buyer', false],
  ['a meeting', { categoryId: 1187 }, 'buyer', false],
])('offers a price: %s', (_, change, userId, canOfferPrice) => {
  // The base case meets all the conditions for an offer, so each row that expects `false` breaks
  // just one of them.
  const sale = { ...advert, categoryId: 658, sellOfferType: true, canAuction: true, ...change };
  expect(pageRules(sale, userId).canOfferPrice).toBe(canOfferPrice);
});
