/*
 * Draws one group of the form in one of two ways. Usually the controls are rendered in place, and
 * their views are put into the Map that FormList reads when it scrolls to an error. With a check
 * box among the controls, a single button stands for the whole group and shows the group's error
 * itself, since its fields have no views here.
 */
import { memo, type Ref } from 'react';
import { useFormState } from 'react-hook-form';
import { View } from 'react-native';
import { FilterItemButton } from '@/components/buttons/FilterItemButton';
import { BlockBoundary } from '@/components/states/BlockBoundary';
import type { AdForm, AdFormControl, AdFormGroup } from '@/config/adFormTypes';
import { ControlGroupCollapseOption, ControlType } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import { FormItem } from './FormItem';
import { FieldsLangSwither } from './fields/FieldsLangSwither';
import type { FormScroll } from './types';

/** The views of the form's groups and fields, to scroll to. */
export type FormViews = Map<AdFormGroup | AdFormControl | undefined, View | null>;

type Props = {
  group: AdFormGroup;
  form: AdForm;
  scroll: FormScroll;
  /**
   * Filled in place while rows mount. FormList passes the same Map on each render, so it doesn't
   * defeat the memo.
   */
  views: FormViews;
  multiLangFieldRef?: Ref<View>;
};

/** A group of controls. A group with check boxes is a button that opens its own page. */
export const FormRow = memo(function FormRow({ group, form, scroll, views, multiLangFieldRef }: Props) {
  const { controls, collapsed } = group;

  // One check box is enough: the group's other controls move to the separate page with it.
  if (controls.some(({ type }) => type === ControlType.ControlTypeCheckBox))
    return <GroupButton group={group} form={form} />;
  return (
    <>
      {collapsed === ControlGroupCollapseOption.ControlGroupCollapseLanguageSwitcher && (
        <FieldsLangSwither multiLangFieldRef={multiLangFieldRef} />
      )}
      {controls.map((field) => (
        <View
          key={field.feature.id}
          ref={(view) => {
            // React calls this with null on unmount, so the key stays in the Map and readers must
            // accept a null view.
            views.set(field, view);
          }}
        >
          <BlockBoundary place={`advert's field ${field.feature.id}`}>
            <FormItem
              field={field}
              form={form}
              setValue={form.setValue}
              setError={form.setError}
              scroll={scroll}
            />
          </BlockBoundary>
        </View>
      ))}
    </>
  );
});

function GroupButton({ group, form }: { group: AdFormGroup; form: AdForm }) {
  // Error paths as the form names them: features 12 and 13 give "12.value" and "13.value".
  const paths = group.controls.map(({ feature }) => `${feature.id}.value`);
  const { errors } = useFormState({ control: form.control, name: paths });
  // Keeps the order of the controls, with undefined where there is no error, so [undefined, 'a',
  // 'b'] shows 'a' on the button.
  const messages = group.controls.map(({ feature }) => errors[feature.id]?.value?.message);

  return (
    <FilterItemButton
      expandable
      arrowSize={14}
      title={group.title}
      error={messages.find(Boolean) as string | undefined}
      action={() => openRoute(ScreenNamesEnum.CREATION_FEATURES_PAGE, { group, form })}
    />
  );
}
