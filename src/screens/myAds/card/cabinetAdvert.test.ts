/*
 * Checks the helpers of cabinetAdvert with small hand-made adverts: the status and the picture
 * text that a state gives, the category URLs that count as jobs, and the category line. The first
 * table runs findAdStatus and findOverlayText on the same advert, because the two rank expiry and
 * budget differently.
 */
import { Ad_BoosterState, Ad_ProductState, Ad_State } from '@/config/schemaTypes';
import { type CabinetAdvert, categoryLine, findAdStatus, findOverlayText, isJob } from './cabinetAdvert';

const { AdStateBlocked, AdStateDraft, AdStateHidden, AdStateNeedPay, AdStatePublic } = Ad_State;
const spent = { booster: { enable: true, state: Ad_BoosterState.BudgetExceeded } };
const activePackage = { package: { state: Ad_ProductState.AdProductStateActive } };
const unpaidPackage = { package: { state: Ad_ProductState.AdProductStateUnpaid } };
/**
 * Lets a case name only the fields that its helper reads. The cast hides the missing ones from the
 * type checker.
 */
const is = (members: object) => members as CabinetAdvert;

// Each row holds a name, the advert's fields, the expected status and the expected picture text.
// For the blocked and expired advert the status keeps the block, while the text reports the
// expiry.
test.each<[string, object, string | undefined, string | undefined]>([
  ['public', { state: AdStatePublic }, undefined, undefined],
  ['blocked and expired', { state: AdStateBlocked, isExpired: true }, 'ad_is_blocked', 'ad_expired'],
  ['an expired draft', { state: AdStateDraft, isExpired: true }, 'ad_expired', 'ad_expired'],
  ['hidden', { state: AdStateHidden, ...spent }, 'hidden', 'hidden'],
  ['unpaid', { state: AdStateNeedPay }, 'ad_need_pay', 'ad_need_pay'],
  ['without budget', { state: AdStatePublic, ...spent, ...unpaidPackage }, 'no_budget', undefined],
  ['a package beside it', { state: AdStatePublic, ...spent, ...activePackage }, undefined, undefined],
])('%s: its status, and the text over the picture', (_, advert, status, overlayText) => {
  expect([findAdStatus(is(advert))?.text, findOverlayText(is(advert))]).toEqual([status, overlayText]);
});

// The null row stands for a subcategory without a URL, which must give false and not throw.
test.each([
  ['work-drivers', true],
  ['fireworks', false],
  [null, false],
])('%s is a job: %s', (url, expected) => {
  expect(isJob(is({ subCategory: { url } }))).toBe(expected);
});

test('the category line leaves out a group, and needs both titles', () => {
  const named = (translated: string | null, parent: object | null = null) => ({
    title: { translated },
    parent,
  });
  const transport = named('Transport');
  const lineOf = (subCategory: object) => categoryLine(is({ subCategory }));

  // "Uscat" is the group between the two and must not appear. Without a group, the direct parent
  // gives the same line.
  expect(lineOf(named('Automobile', named('Uscat', transport)))).toBe('Transport / Automobile');
  expect(lineOf(named('Automobile', transport))).toBe('Transport / Automobile');
  expect(lineOf(named(null, transport))).toBeUndefined();
});
