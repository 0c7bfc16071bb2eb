/*
 * Checks on plain advert objects which menu rows are visible for a selection, and which texts come
 * before hiding. The rows are squeezed into one string, so each case pins titles, order, greyed
 * rows and green badges at once. The second table runs `paidServicesOf` and
 * `getServicesAlertInfoTexts` together, as the menu does. End dates are set relative to the clock,
 * because the expiry check compares them with `Date.now()`.
 */
import { Ad_ProductState, Ad_State } from '@/config/schemaTypes';
import { getServicesAlertInfoTexts } from './getServicesAlertInfoTexts';
import { type MenuAdvert, paidServicesOf } from './menuAdvert';
import { menuRows } from './menuRows';

const DAY = 24 * 60 * 60;
/**
 * In seconds, like `expire`.
 */
const now = Date.now() / 1000;

/**
 * A public advert with 20 days left and no paid services. `expire` is a string here and a number
 * in the expired case, so both accepted forms are covered.
 */
const advert = (changes: MenuAdvert = {}): MenuAdvert => ({
  id: '1',
  state: Ad_State.AdStatePublic,
  expire: String(Math.round(now + 20 * DAY)),
  ...changes,
});
const hidden = advert({ state: Ad_State.AdStateHidden });
const on = { enable: true };
const active = { state: Ad_ProductState.AdProductStateActive };

type Options = Partial<Parameters<typeof menuRows>[1]>;

/** The visible titles. "*" marks an inactive row, "+" a running service. */
const titles = (ads: MenuAdvert[], options: Options = {}) =>
  menuRows(ads, { isPromoting: false, canShowMultipleAds: false, ...options })
    .filter(({ visible }) => visible)
    .map(({ title, inactive, badge }) => `${title}${inactive ? '*' : ''}${badge === 'green' ? '+' : ''}`)
    .join(' ');

/**
 * The rows left for a single public advert when a promote button opened the menu. The first case
 * expects the same rows in the middle of the full menu.
 */
const promotion = 'republication set_auto_republication lift_package add_label colorize booster';

// In `never paid` the null `expire` becomes 0, which lies in the past, hence `extend_ad`. In
// `several, one public` the first advert's booster changes the title to `booster_edit`, but no "+"
// follows, since green badges need a single advert. `none` keeps `unhide`, because `every` holds
// for an empty list.
it.each<[string, MenuAdvert[], Options, string]>([
  ['public', [advert()], {}, `edit hide ${promotion} ad_statistic my_ad_event_history remove`],
  ['from a promote button', [advert()], { isPromoting: true }, promotion],
  [
    'to be paid',
    [advert({ state: Ad_State.AdStateNeedPay })],
    {},
    'edit need_pay set_auto_republication lift_package* ad_statistic my_ad_event_history remove',
  ],
  [
    'expired',
    [advert({ expire: now - DAY })],
    {},
    'edit hide extend_ad lift_package* ad_statistic my_ad_event_history remove',
  ],
  ['never paid', [advert({ expire: null })], { isPromoting: true }, 'extend_ad lift_package*'],
  ['hidden', [hidden], {}, 'edit unhide republication lift_package* ad_statistic my_ad_event_history remove'],
  ['a draft', [advert({ state: Ad_State.AdStateDraft })], {}, 'edit my_ad_event_history remove'],
  [
    'with paid services',
    [advert({ label: on, animation: on, booster: on, autoRepublish: { enabled: true } })],
    { isPromoting: true },
    'republication edit_auto_republication+ lift_package add_label+ colorize+ booster_edit+',
  ],
  [
    'with a package that holds them',
    [advert({ package: { ...active, label: on, frame: on, booster: on } })],
    { isPromoting: true },
    'republication set_auto_republication lift_package add_label+',
  ],
  ['several hidden', [hidden, hidden], { canShowMultipleAds: true }, 'unhide republication remove'],
  [
    'several, one public',
    [advert({ booster: on }), hidden],
    {},
    'hide republication set_auto_republication booster_edit remove',
  ],
  ['none', [], { canShowMultipleAds: true }, 'unhide remove'],
])('%s', (_, ads, options, expected) => {
  expect(titles(ads, options)).toBe(expected);
});

// The last case shows that the description and the link are chosen apart: the package decides the
// first, the booster the second.
it.each([
  [[advert()], 'services_hide_without_active', undefined],
  [[advert({ frame: on })], 'services_hide_withLabelFrame', undefined],
  [[advert({ booster: on }), advert()], 'multi_services_hide_withBooster', 'booster_link'],
  [[advert({ booster: on }), advert({ label: on })], 'multi_services_hide_withAllFunctions', undefined],
  [[advert({ booster: on, package: active })], 'services_hide_withPackage', 'booster_link'],
])('says before hiding what becomes of paid services: %#', (ads, description, link) => {
  const texts = getServicesAlertInfoTexts({
    type: 'hide',
    oneAdIsSelected: ads.length === 1,
    ...paidServicesOf(ads),
  });
  // Leaves the title and the button unchecked. An expected `undefined` still counts: the case
  // fails if a link is returned.
  expect(texts).toMatchObject({ description, link });
});
