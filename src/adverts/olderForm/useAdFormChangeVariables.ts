import { AD_FORM_VARIABLES, initialCreationVariables } from '@/config/adForm';
import { userStorage } from '@/platform/account/userScope';
import { type AdFormVariables, setAdFormVariables } from '@/state/adForm';
import { patch } from '@/state/change';
import {
  type FeatureEntry,
  isFilledIn,
  listOf,
  withFeature,
  withoutDependentAddress,
  withoutFeature,
  withoutFilledIn,
} from './features';
import { useAdFormAnalytics } from './useAdFormAnalytics';

export const changeVariables = (members: Partial<AdFormVariables>) => {
  patch(setAdFormVariables, members);
};

const keptDraft = userStorage(AD_FORM_VARIABLES);

const store = () => {
  keptDraft.write(setAdFormVariables()).catch(() => {});
};

const clearVariables = () => {
  setAdFormVariables({ ...initialCreationVariables });
  store();
};

const change = (next: (features: FeatureEntry[]) => FeatureEntry[]) => {
  changeVariables({ features: next(listOf(setAdFormVariables().features)) });
  store();
};

/** The advert in the making as the form's older ways in keep it, with its features as a list. */
export function useAdFormChangeVariables() {
  const { sendFirstField } = useAdFormAnalytics();

  return {
    changeVariables,
    clearVariables,
    clearFeatures: () => change(withoutFilledIn),
    deleteFeature: (key: string | number, value?: unknown) =>
      change((features) => withoutFeature(features, String(key), value)),
    changeFeatures: (featureId: string | number, value: unknown, replaces = true) => {
      const id = String(featureId);
      const features = withFeature(listOf(setAdFormVariables().features), id, value, replaces);
      change(() => withoutDependentAddress(features, id));

      const [first, ...others] = features.filter(isFilledIn);
      if (first && others.length === 0) sendFirstField(first);
    },
  };
}
