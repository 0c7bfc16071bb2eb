import { type AdFormVars, initialCreationVars } from '@/config/adForm';
import { setAdFormVars } from './adForm';
import { patch } from './change';

/** Only the named members change, each as a whole: an `edit` replaces all of the former one. */
const changeVariables = (members: Partial<AdFormVars>) => {
  patch(setAdFormVars, members);
};

const clearVariables = () => {
  setAdFormVars({ ...initialCreationVars });
};

/** How the screens of ad creation change the advert that is being made. */
export const useAdFormChangeVars = () => ({ changeVariables, clearVariables });
