/*
 * Joins the form's value, the offered options and the press on a drop-down's row. The value is
 * reduced to the chosen id, the options are looked up for it, and both decide the shown title, the
 * disabled and loading states and what the opened page receives.
 */
import { useTranslation } from 'react-i18next';
import { sameUserOfflineAlert } from '@/api/failures';
import { FeatureTypeId } from '@/config/adForm';
import type { AdFormOption, ChosenOption } from '@/config/adFormTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { unitName } from '@/i18n/textOf';
import { openRoute } from '@/routes/openRoute';
import type { FieldProps } from '../types';
import { useCreationDependentOptions } from './useCreationDependentOptions';
import { useDeferredPress } from './useDeferredPress';
import { useFieldController } from './useFieldController';

export type DropDownProps = Pick<FieldProps, 'field' | 'form' | 'setValue'> & {
  /** For a choice within a price: the form holds only the option's id there. */
  customFieldName?: `${number}.value.${string}`;
};

export function useDropdownActions({ field, form, setValue, customFieldName }: DropDownProps) {
  const { t } = useTranslation();
  const { value, formError, onFormFieldChange } = useFieldController<ChosenOption | string>(
    form,
    customFieldName ?? `${field.feature.id}.value`,
  );
  // An ordinary field stores an object with the id in its `value`, a choice within a price the
  // bare id. Nothing chosen becomes an empty string.
  const chosenId = (value && typeof value === 'object' ? value.value : value) || '';
  const { options, isParentChosen, loading, hasFailed, refetch } = useCreationDependentOptions(
    field,
    form,
    chosenId,
  );
  const hasOptions = options.length > 0;

  // The page gets the current options in place of the field's own, which may belong to another
  // choice of the parent. A press that comes before the options is remembered and opens the page
  // once they arrive, if that is soon enough.
  const pressRow = useDeferredPress(hasOptions, () =>
    openRoute(ScreenNamesEnum.CREATION_DROP_DOWN_PAGE, {
      field: { ...field, feature: { ...field.feature, options } },
      selectedValue: chosenId,
      lacksPlace: form.getValues(`${FeatureTypeId.MAP}.value`) === null,
      // An empty choice is passed on as it is, since it has no id to take.
      onFieldChange: (choice) => onFormFieldChange(customFieldName && choice ? String(choice.value) : choice),
      setValue,
    }),
  );

  return {
    selectedFeatureId: chosenId,
    selectedValue: customFieldName
      ? chosenId
        ? unitName(t, String(chosenId))
        : ''
      : titleOf(value, options),
    // other errors of a price are shown at its number
    validationError: customFieldName && formError?.type !== 'measurement' ? undefined : formError?.message,
    // after a failure a press loads the options again
    isDisabled: !isParentChosen || (!hasOptions && !loading && !hasFailed),
    isLoading: loading && !hasOptions,
    // The press is noted before the refetch, so that options arriving from it can still open the
    // page. While a request is running no second one is sent.
    handleExpand: () => {
      pressRow();
      if (!hasOptions && !loading) refetch().catch(sameUserOfflineAlert());
    },
  };
}

/**
 * Ids are compared as text, because 776 and "776" mean the same option. The title offered now
 * wins; the one stored with the value serves while the options are loading or no longer contain
 * it.
 */
const titleOf = (value: ChosenOption | string | null | undefined, options: AdFormOption[]) => {
  if (!value || typeof value !== 'object') return '';
  const offered = options.find(({ id }) => String(id) === String(value.value));
  return offered?.title?.translated || value.translated || '';
};
