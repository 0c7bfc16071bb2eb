import { changeVariables } from '@/adverts/olderForm/useAdFormChangeVariables';
import { initialCreationVariables, initialCreationVars } from '@/config/adForm';
import { AdStates } from '@/config/adverts';
import { Ad_State } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { currentLanguage } from '@/i18n/i18n';
import { openRoute } from '@/routes/openRoute';
import { setAdFormVars } from '@/state/adForm';
import type { ListItem, ListItemCategory } from './listItem';

/** The advert's form uses the gateway's states. */
const gatewayStates: Record<string, Ad_State | undefined> = {
  [AdStates.PUBLIC]: Ad_State.AdStatePublic,
  [AdStates.NEED_PAY]: Ad_State.AdStateNeedPay,
  [AdStates.HIDDEN]: Ad_State.AdStateHidden,
  [AdStates.BLOCKED]: Ad_State.AdStateBlocked,
  [AdStates.PREMODERATION]: Ad_State.AdStatePreModeration,
  [AdStates.REMOVED]: Ad_State.AdStateRemoved,
};

const choiceOf = ({ id, title, url }: ListItemCategory) => ({
  id: id ?? '',
  title: title ?? '',
  url: url ?? '',
});

/** Continues a draft in the advert's form, which needs a category and a subcategory. */
export function openDraft({ id, state, categories }: ListItem) {
  const { category, subcategory } = categories ?? {};
  if (!category || !subcategory) return;

  const editAdId = id ?? '';
  const chosen = { category: choiceOf(category), subcategory: choiceOf(subcategory) };
  changeVariables({
    ...initialCreationVariables,
    ...chosen,
    edit: { editAdId, isEdit: true, formId: '', adState: state ?? '' },
  });
  // the current form reads only these; it publishes a draft as a new advert, not as an edit
  setAdFormVars({
    ...initialCreationVars,
    ...chosen,
    lang: currentLanguage(),
    edit: { editAdId, isEdit: false, adState: gatewayStates[state ?? ''] ?? Ad_State.AdStateDraft },
  });
  openRoute(ScreenNamesEnum.AD_FORM_ALL_STEPS);
}
