import { type AdFormVars, initialCreationVariables, initialCreationVars } from '@/config/adForm';
import { currentLanguage } from '@/i18n/i18n';
import { sessionVar } from './scopedVars';

/** The advert being created or edited. */
export const setAdFormVars = sessionVar<AdFormVars>({ ...initialCreationVars, lang: currentLanguage() });

export type AdFormVariables = Omit<typeof initialCreationVariables, 'features'> & {
  /** The older change hook keeps a list of records with one feature each. */
  features: Record<string, unknown> | Record<string, unknown>[];
};

/** The same for drafts of the older form. */
export const setAdFormVariables = sessionVar<AdFormVariables>(initialCreationVariables);

/** The form's help window. */
export const setFieldTooltipModal = sessionVar({ visibility: false, title: '', description: '' });
