/*
 * Edits the advert in the shared state and copies the whole state to the user's storage. Feature
 * operations read the current list, derive a new one with the helpers from `features`, set it and
 * then store. `changeVariables` touches the state alone, so its values reach storage with the next
 * operation that stores.
 */
import { AD_FORM_VARIABLES, initialCreationVariables } from '@/config/adForm';
import { userStorage } from '@/platform/account/userScope';
import { type AdFormVariables, setAdFormVariables } from '@/state/adForm';
import { patch } from '@/state/change';
import {
  type FeatureEntry,
  isUserInput,
  listOf,
  withFeature,
  withoutDependentAddress,
  withoutFeature,
  withoutUserInput,
} from './features';
import { useAdFormAnalytics } from './useAdFormAnalytics';

export const changeVariables = (members: Partial<AdFormVariables>) => {
  patch(setAdFormVariables, members);
};

const draftStorage = userStorage(AD_FORM_VARIABLES);

const store = () => {
  // The write isn't awaited and a failure is ignored; the form goes on with the state in memory.
  draftStorage.write(setAdFormVariables()).catch(() => {});
};

const clearVariables = () => {
  setAdFormVariables({ ...initialCreationVariables });
  store();
};

const change = (next: (features: FeatureEntry[]) => FeatureEntry[]) => {
  changeVariables({ features: next(listOf(setAdFormVariables().features)) });
  store();
};

/** The unfinished advert as the older form keeps it: its features are a list. */
export function useAdFormChangeVariables() {
  const { sendFirstField } = useAdFormAnalytics();

  return {
    changeVariables,
    clearVariables,
    clearFeatures: () => change(withoutUserInput),
    deleteFeature: (key: string | number, value?: unknown) =>
      change((features) => withoutFeature(features, String(key), value)),
    changeFeatures: (featureId: string | number, value: unknown, replaces = true) => {
      const id = String(featureId);
      // The count below needs this list too, still with the address parts that the next step
      // drops.
      const features = withFeature(listOf(setAdFormVariables().features), id, value, replaces);
      change(() => withoutDependentAddress(features, id));

      const [first, ...others] = features.filter(isUserInput);
      // Reports only while the list has exactly one user entry: after 12 is filled it runs, after
      // 13 joins it doesn't.
      if (first && others.length === 0) sendFirstField(first);
    },
  };
}
