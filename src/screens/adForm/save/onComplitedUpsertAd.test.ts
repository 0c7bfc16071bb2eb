/*
 * Follows what happens after an advert was saved, as an ordered list of steps for each state,
 * package and earlier state. `stepsAfter` passes in callbacks that write down their names, and the
 * mocked `openRoute` adds the screen it was asked for. The order in the expected lists is
 * therefore part of what is tested. A separate test checks the data handed to the payment screen
 * and to analytics.
 */
import { startAnalyticsEventForAdServices } from '@/analytics/funnels';
import { type AdFormVars, initialCreationVars } from '@/config/adForm';
import { Ad_ProductState, Ad_State } from '@/config/schemaTypes';
import { openRoute } from '@/routes/openRoute';
import { adsMultiActionIds } from '@/state/paidServices';
import type { OfferedPackage } from '../load/fetchForm';
import { onComplitedUpsertAd, type SavedAdvert } from './onComplitedUpsertAd';

// Jest moves these mocks above the imports, so the tested module gets the fakes from the start.
jest.mock('@/routes/openRoute', () => ({ openRoute: jest.fn() }));
jest.mock('@/analytics/funnels', () => ({ startAnalyticsEventForAdServices: jest.fn() }));
jest.mock('@/analytics/storeReview', () => ({ showReviewPopup: jest.fn() }));

const { AdStatePublic, AdStateDraft, AdStateHidden, AdStateNeedPay, AdStatePreModeration } = Ad_State;
const { AdProductStateUnpaid, AdProductStateActive } = Ad_ProductState;

type Case = {
  state: Ad_State;
  /**
   * Without it the saved advert has no package at all.
   */
  packageState?: Ad_ProductState;
  /** The state of an existing advert before the save. */
  before?: Ad_State;
  chosen?: string;
  stopFails?: boolean;
  /**
   * Makes the success report throw, to show that the seller still gets out of the form.
   */
  reportFails?: boolean;
};

async function stepsAfter({ state, packageState, before, chosen = '', stopFails, reportFails }: Case) {
  const steps: string[] = [];
  const note = (step: string) => () => {
    steps.push(step);
  };
  // A path may be one screen or a nested list of screens; the last name is the one the seller ends
  // up on, such as "my-ads".
  jest.mocked(openRoute).mockImplementation((path) => {
    steps.push([path].flat().at(-1) as string);
  });
  await onComplitedUpsertAd({
    ad: { id: '7', state, package: packageState && { state: packageState } } as SavedAdvert,
    variables: {
      ...initialCreationVars,
      edit: { isEdit: !!before, editAdId: before ? '7' : '', adState: before ?? null },
    } as AdFormVars,
    packages: [{ id: '5', price: 9900 } as OfferedPackage],
    chosenPackage: { id: chosen, autoRenew: false },
    analytics: {
      saveDraft: note('draft reported'),
      // Throws before noting the step, so a failed report is absent from the list.
      sendCreationSuccess: () => {
        if (reportFails) throw new Error('odd advert');
        steps.push('success reported');
      },
      addPayLocation: note('from payment'),
      addDraftLocation: note('from draft'),
    } as never,
    stopPackage: async () => {
      // Noted before the failure, so the list shows that stopping was tried even when it throws.
      steps.push('package stopped');
      if (stopFails) throw new Error('offline');
    },
    // Goes on at once, like a seller who is still in the form; the case of one who has left isn't
    // covered here.
    leaveForm: (next) => {
      steps.push('left');
      next();
    },
    offerServices: note('services'),
  });
  return steps;
}

// "my-ads" right after "left" means that the next screen opens above the seller's own adverts. It
// is missing for most existing adverts, as their sellers return to the screen they came from.
test.each<[string, Case, string[]]>([
  ['a new public advert', { state: AdStatePublic }, ['success reported', 'left', 'my-ads', 'services']],
  ['one whose success can’t be reported', { state: AdStatePublic, reportFails: true }, ['left', 'my-ads']],
  ['a changed advert', { state: AdStatePublic, before: AdStatePublic }, ['left', 'services']],
  ['a new draft', { state: AdStateDraft }, ['draft reported', 'left', 'my-ads']],
  ['a reopened draft', { state: AdStateDraft, before: AdStateDraft }, ['left']],
  ['a hidden advert that was public', { state: AdStateHidden, before: AdStatePublic }, ['left', 'my-ads']],
  ['a new advert to be checked', { state: AdStatePreModeration }, ['left', 'my-ads', 'ad-premoderate']],
  [
    'a changed advert to be checked',
    { state: AdStatePreModeration, before: AdStatePublic },
    ['left', 'ad-premoderate'],
  ],
  ['a new advert to be paid for', { state: AdStateNeedPay }, ['left', 'my-ads', 'pay_ad']],
  [
    'a draft to be paid for',
    { state: AdStateNeedPay, before: AdStateDraft },
    ['left', 'from draft', 'pay_ad'],
  ],
  [
    'a chosen package',
    { state: AdStatePublic, packageState: AdProductStateUnpaid, before: AdStateNeedPay, chosen: '5' },
    ['left', 'from payment', 'pay_ad'],
  ],
  [
    'an older unpaid package that is no longer wanted',
    { state: AdStatePublic, packageState: AdProductStateUnpaid, before: AdStatePublic, chosen: '-1' },
    ['package stopped', 'left', 'services'],
  ],
  [
    'such a package that cannot be stopped',
    { state: AdStatePublic, packageState: AdProductStateUnpaid, before: AdStatePublic, stopFails: true },
    ['package stopped', 'left', 'my-ads'],
  ],
  [
    'a package that runs',
    { state: AdStatePublic, packageState: AdProductStateActive, before: AdStatePublic, chosen: '5' },
    ['left', 'services'],
  ],
])('the steps after saving %s', async (_, saved, steps) => {
  expect(await stepsAfter(saved)).toEqual(steps);
  // The advert has to be selected for the paid services on every path, including those where a
  // step failed.
  expect(adsMultiActionIds()).toEqual(['7']);
});

test('the payment learns which package is bought', async () => {
  // No `before` makes this a new advert, hence the location `ad_creation` below.
  await stepsAfter({ state: AdStateNeedPay, chosen: '5' });
  expect(openRoute).toHaveBeenLastCalledWith('pay_ad', {
    adIds: ['7'],
    from: 'ad-creation-select-category',
    analyticsLocation: 'ad_creation',
    isMultiPackages: true,
    selectedPackage: { id: '5', price: 9900 },
    renew: false,
  });
  // The price of 9900 is reported as a budget of 99.
  expect(startAnalyticsEventForAdServices).toHaveBeenLastCalledWith('boost_pack', [
    expect.objectContaining({ ad_id: '7', budget: 99 }),
  ]);
});
