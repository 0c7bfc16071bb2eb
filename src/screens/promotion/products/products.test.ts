/*
 * Checks which highlight and label the screens start with, and when a product counts as running.
 * `answer` fills in default settings that each case overrides, and `withPackage` adds a package in
 * a given state, so a case names only what matters to it.
 */
import { AdProductType } from '@/config/adverts';
import { Ad_ProductState } from '@/config/schemaTypes';
import {
  isLabelledFor,
  type ProductSettings,
  runningHighlight,
  runningLabel,
} from '@/paidServices/productSettings';
import { initialHighlight } from './highlight';
import { initialLabel } from './labelProducts';

const { AdProductStateActive, AdProductStateUnpaid } = Ad_ProductState;
const { ANIMATION, FRAME, ANIMATION_FRAME } = AdProductType;

/**
 * The id equals the alias, so the id of a bought product leads to its offer. The combination has
 * no offer here: where a case expects ANIMATION_FRAME, it comes from the default.
 */
const highlights = [ANIMATION, FRAME].map((title) => ({
  productId: title,
  listHighlightingData: { title },
}));
/**
 * Both labels share one `productId`, so only the number tells them apart.
 */
const labels = [1, 2].map((label) => ({ productId: 'label', labelProductData: { label } }));
/**
 * Members replace the defaults as a whole, so `availableProducts: []` leaves no offers. The cast
 * allows settings with just the fields that the cases need.
 */
const answer = (members: object) =>
  ({
    availableProducts: highlights,
    selectedProduct: null,
    ad: null,
    ...members,
  }) as unknown as ProductSettings;
const withPackage = (state: Ad_ProductState, products: object) => ({
  ad: { package: { state, ...products } },
});

/**
 * A package's product carries no state of its own; the package has it. The 30 days aren't on sale,
 * so an expected 30 shows that a running duration isn't replaced by the default.
 */
const frame = { id: FRAME, enable: true, duration: 30 };
const bought = { id: ANIMATION, state: AdProductStateActive, duration: 7 };

// In the third case photos are few, yet the animation stays because it runs. The last case has the
// same animation without an active state, and there the frame takes its place.
test.each<[string, object, boolean, object]>([
  ['both for three days', {}, true, { alias: ANIMATION_FRAME, days: 3 }],
  ['the frame where photos are few', {}, false, { alias: FRAME, days: 3 }],
  ['what runs', { selectedProduct: bought }, false, { alias: ANIMATION, days: 7 }],
  [
    "the package's own, for its days",
    withPackage(AdProductStateActive, { frame }),
    true,
    { alias: FRAME, days: 30 },
  ],
  [
    'a purchase, where the package is unpaid',
    withPackage(AdProductStateUnpaid, { frame }),
    true,
    { alias: ANIMATION_FRAME, days: 3 },
  ],
  [
    'days that are on sale, after a highlight of others',
    { selectedProduct: { id: FRAME, duration: 30 } },
    true,
    { alias: FRAME, days: 3 },
  ],
  [
    'the frame, after an animation whose photos are gone',
    { selectedProduct: { id: ANIMATION, duration: 7 } },
    false,
    { alias: FRAME, days: 7 },
  ],
])('highlighting begins with %s', (_, members, hasPhotosEnough, highlight) => {
  expect(initialHighlight(answer(members), hasPhotosEnough)).toEqual(highlight);
});

it('counts only a running package as highlighting the advert', () => {
  const runs = (state: Ad_ProductState) =>
    !!runningHighlight(answer(withPackage(state, { frame }))).ofPackage;
  expect([runs(AdProductStateActive), runs(AdProductStateUnpaid)]).toEqual([true, false]);
});

/**
 * Number 2 isn't the first offer, so an expected 2 can't come from the fallback, which would give
 * 1.
 */
const own = { labelId: 2, state: AdProductStateActive, duration: 7 };
const label = { labelId: 1, enable: true, duration: 14 };

test.each<[string, object, object, boolean]>([
  ['the first one', {}, { number: 1, days: 3 }, false],
  ['the one that runs', { selectedProduct: own }, { number: 2, days: 7 }, true],
  [
    "the package's",
    { selectedProduct: own, ...withPackage(AdProductStateActive, { label }) },
    { number: 1, days: 14 },
    true,
  ],
  [
    'the bought one beside an unpaid package',
    { selectedProduct: own, ...withPackage(AdProductStateUnpaid, { label }) },
    { number: 2, days: 7 },
    true,
  ],
  ['none without offers', { availableProducts: [] }, { number: 0, days: 3 }, false],
])('labels begin with %s', (_, members, chosen, isRunning) => {
  const settings = answer({ availableProducts: labels, ...members });
  expect(initialLabel(settings)).toEqual(chosen);
  expect(!!runningLabel(settings)).toBe(isRunning);
});

it('allows a label change only if the label runs longer than the change may take', () => {
  // `activeUntil` is in seconds, the limit in milliseconds: 90 seconds left exceed 60,000 ms, 30
  // don't, and -1 has already ended. Without a number the end stays undefined, and the label
  // counts as running on.
  const runsOn = (seconds?: number) => {
    const activeUntil = seconds && Date.now() / 1000 + seconds;
    return isLabelledFor(answer({ selectedProduct: { ...own, activeUntil } }), 60_000);
  };
  expect([runsOn(), runsOn(90), runsOn(30), runsOn(-1)]).toEqual([true, true, false, false]);
  expect(isLabelledFor(answer({}), 60_000)).toBe(false);
});
