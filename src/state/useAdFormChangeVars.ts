import { type AdFormVars, initialCreationVars } from '@/config/adForm';
import { setAdFormVars } from './adForm';
import { patch } from './change';

/** Replaces the given members. They aren't merged: a new `edit` has to be complete. */
const changeVariables = (members: Partial<AdFormVars>) => {
  patch(setAdFormVars, members);
};

const clearVariables = () => {
  setAdFormVars({ ...initialCreationVars });
};

/** Changes or clears the advert that is being created. */
export const useAdFormChangeVars = () => ({ changeVariables, clearVariables });
