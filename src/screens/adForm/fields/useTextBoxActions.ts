import { useReactiveVar } from '@apollo/client';
import { FeatureTypeId } from '@/config/adForm';
import type { TextByLanguage } from '@/config/adFormTypes';
import { FeatureType } from '@/config/schemaTypes';
import { useAuth } from '@/platform/account/auth';
import { setAdFormVars } from '@/state/adForm';
import { inAcceptedCase, maxTextLength } from '../rules';
import type { FieldProps } from '../types';
import { useAdPremoderate } from './useAdPremoderate';
import { useFieldController } from './useFieldController';

const premoderatedTexts: Record<number, 'title' | 'body' | 'tags'> = {
  [FeatureTypeId.TITLE]: 'title',
  [FeatureTypeId.DESC]: 'body',
  [FeatureTypeId.TAGS]: 'tags',
};

/** The text of a field. Title and description have one for each language: the one of the form's language. */
export function useTextBoxActions({
  field,
  form,
  setError,
}: Pick<FieldProps, 'field' | 'form' | 'setError'>) {
  const { id, type } = field.feature;
  const isBusiness = !!useAuth().currentUser?.businessPlan;
  const formLang = useReactiveVar(setAdFormVars).lang as 'ro' | 'ru';
  const { premoderateAd } = useAdPremoderate(setError);
  const { value, formError, leave, onFormFieldChange } = useFieldController<string | TextByLanguage>(
    form,
    `${id}.value`,
  );
  const isMultilang = type === FeatureType.FeatureTitle || type === FeatureType.FeatureBody;
  const textOf = (stored: typeof value) =>
    (isMultilang ? (stored as TextByLanguage | null)?.[formLang] : (stored as string)) || '';
  const text = textOf(value);

  return {
    text,
    lang: isMultilang ? formLang : undefined,
    maxLength: maxTextLength(field, isBusiness),
    error: formError?.message,
    write: (typed: string) =>
      onFormFieldChange(isMultilang ? withText(value as TextByLanguage, formLang, typed) : typed),
    finish: () => {
      leave();
      // not during typing: the cursor would jump to the end
      const accepted = isMultilang ? text : inAcceptedCase(field, text);
      if (accepted !== text) onFormFieldChange(accepted);
      const key = premoderatedTexts[id];
      if (key && text) premoderateAd({ [key]: text }, () => textOf(form.getValues(`${id}.value`)) === text);
    },
  };
}

/** The form doesn't show the English text. It is removed with the last of the others, or it would replace them. */
function withText(texts: TextByLanguage | null | undefined, lang: 'ro' | 'ru', typed: string) {
  const changed = { ...texts, [lang]: typed };
  return changed.ro || changed.ru || !changed.en ? changed : { ...changed, en: '' };
}
