/*
 * Checks that each operation on the feature list leaves the same result in the shared state and in
 * the user's storage. A row of the table fills the state, runs one operation and compares both
 * places. The last test is a single sequence whose steps build on each other, so their order
 * matters.
 */
import { renderHook } from '@testing-library/react';
import { analyticsPersistData } from '@/analytics/funnels';
import { AD_FORM_VARIABLES, initialCreationVariables } from '@/config/adForm';
import { userStorage } from '@/platform/account/userScope';
import { setAdFormVariables } from '@/state/adForm';
import type { FeatureEntry } from './features';
import { useAdFormChangeVariables } from './useAdFormChangeVariables';

type Store = ReturnType<typeof useAdFormChangeVariables>;

const openStore = () => renderHook(useAdFormChangeVariables).result.current;

const stored = () => userStorage(AD_FORM_VARIABLES).read();

test.each<[string, FeatureEntry[], (store: Store) => void, FeatureEntry[]]>([
  [
    'a new town clears what lies in it',
    [{ 7: 1 }, { 8: 2 }, { 10: 'a' }, { 11: 'b' }, { 3: {} }],
    ({ changeFeatures }) => changeFeatures(8, { id: 120 }),
    [{ 7: 1 }, { 8: 120 }],
  ],
  [
    'each value has an entry',
    [{ 20: 9 }],
    ({ changeFeatures }) => changeFeatures('20', [1, 2, 3]),
    [{ 20: 1 }, { 20: 2 }, { 20: 3 }],
  ],
  [
    'values can be added',
    [{ 20: 9 }],
    ({ changeFeatures }) => changeFeatures(20, 1, false),
    [{ 20: 9 }, { 20: 1 }],
  ],
  ['photos stay together', [], ({ changeFeatures }) => changeFeatures(14, ['a', 'b']), [{ 14: ['a', 'b'] }]],
  [
    'one value is deleted',
    [{ 20: 301 }, { 20: 302 }],
    ({ deleteFeature }) => deleteFeature('20', 301),
    [{ 20: 302 }],
  ],
  [
    'a feature is deleted',
    [{ 20: 301 }, { 20: 302 }, { 21: 1 }],
    ({ deleteFeature }) => deleteFeature(20),
    [{ 21: 1 }],
  ],
  [
    'what the form itself sets is kept',
    [{ '2_unit': 'eur' }, { 5: 1 }, { 16: 1 }, { package_name: 'x' }, { 12: 'y' }],
    ({ clearFeatures }) => clearFeatures(),
    [{ '2_unit': 'eur' }, { 5: 1 }, { 16: 1 }, { package_name: 'x' }],
  ],
])('%s', async (_, features, act, expected) => {
  // The state lives outside of the hook, so each row replaces it as a whole and nothing is left of
  // the row before.
  setAdFormVariables({ ...initialCreationVariables, features });
  act(openStore());
  expect(setAdFormVariables().features).toEqual(expected);
  expect(await stored()).toHaveProperty('features', JSON.parse(JSON.stringify(expected)));
});

test('only operations of the form itself store anything, and the first filled feature is reported', async () => {
  const store = openStore();
  // Rows above also change features and may have reported a first field, so the analytics data
  // starts empty here.
  analyticsPersistData({});
  store.clearVariables();
  expect(await stored()).toEqual(initialCreationVariables);
  store.changeVariables({ offerType: '5' });
  // The offer type is in the state by now, but storage still holds the initial values, because
  // `changeVariables` doesn't write.
  expect(await stored()).toEqual(initialCreationVariables);

  store.changeFeatures(5, 1);
  // Feature 5 is one of the form's own keys, so the list holds no user input yet.
  expect(analyticsPersistData()).toEqual({});
  store.changeFeatures(12, 'Casă');
  expect(analyticsPersistData()).toMatchObject({ action: 'field', field: '12' });
  store.changeFeatures(13, 'Mare');
  // With 12 and 13 filled there are two user entries, so the report of 12 stands.
  expect(analyticsPersistData()).toMatchObject({ field: '12' });
});
