import { memo, startTransition, useEffect, useMemo, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import styled from 'styled-components/native';
import { columnStyle } from '@/components/screen/Column';
import { ErrorText } from '@/components/states/ErrorText';
import type { AdFormControl, AdFormGroup } from '@/config/adFormTypes';
import { IS_IOS, KEYBOARD_BEHAVIOR } from '@/config/device';
import { focusInvalidField } from '@/platform/fieldError';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { setAdFormVars } from '@/state/adForm';
import { CreationPackages } from './CreationPackages';
import { isShown } from './controlTypes';
import { FormRow, type FormViews } from './FormRow';
import { CreationRulesVerification } from './fields/CreationRulesVerification';
import type { FormErrors, FormListProps } from './types';

const FIRST_ROWS = 3;
const SPACE_ABOVE = 25;
const KEYBOARD_OFFSET = IS_IOS ? 110 : -200;

/** The body of the form. Rows stay mounted while they are off-screen, since fields have state of their own. */
export const FormList = memo(function FormList({
  groups,
  form,
  packageForm,
  errors,
  packages,
  isSaving = false,
  multiLangFieldRef,
}: FormListProps) {
  const view = useRef<ScrollView>(null);
  const offset = useRef(0);
  const [isLocked, lock] = useState(false);
  const scroll = useMemo(() => ({ view, offset, lock }), []);
  const views = useRef<FormViews>(new Map());
  const footer = useRef<View>(null);
  const height = useRef(0);
  const [isWhole, setIsWhole] = useState(false);
  const rows = groups.filter(({ controls }) =>
    controls.some((control) => isShown(control, setAdFormVars().subcategory.id)),
  );

  useEffect(() => startTransition(() => setIsWhole(true)), []);

  const scrollToFirstError = useEffectEvent((found: FormErrors) => {
    const invalid = rows.find((group) => firstInvalidField(group, found));
    if (invalid) scrollToError(invalid);
    else if (isAboutFooter(found)) {
      view.current?.scrollToEnd();
      // an error of the whole form has the role "alert", so the focus can stay on the button for a retry
      if (!found.root) focusInvalidField(footer.current, messageOf(found.agreement));
    }
  });
  // only once for each submit, which sets new errors
  useEffect(() => scrollToFirstError(errors), [errors]);

  const scrollToError = async (group: AdFormGroup) => {
    const viewOf = (part?: AdFormGroup | AdFormControl) => views.current.get(part);
    const field = firstInvalidField(group, errors);
    const [start, top, fieldTop] = await Promise.all([
      topOf(viewOf(rows[0])),
      topOf(viewOf(group)),
      topOf(viewOf(field)),
    ]);
    // scrolling to the top of a long group may leave the field off-screen
    const target = fieldTop - top > height.current / 2 ? fieldTop : top;
    view.current?.scrollTo({ y: SPACE_ABOVE + target - start });
    // the fields of a group with its own page have no views here
    focusInvalidField(viewOf(field) ?? viewOf(group), field && messageOf(errors[field.feature.id]));
  };

  return (
    <AboveKeyboard behavior={KEYBOARD_BEHAVIOR} keyboardVerticalOffset={KEYBOARD_OFFSET}>
      <Scroll
        ref={view}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        scrollEnabled={!isLocked}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => {
          height.current = nativeEvent.layout.height;
        }}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
        }}
      >
        {/* changes made during the save would be lost */}
        <View pointerEvents={isSaving ? 'none' : 'auto'}>
          {(isWhole ? rows : rows.slice(0, FIRST_ROWS)).map((group) => (
            <Row
              key={group.title}
              ref={(row) => {
                views.current.set(group, row);
              }}
            >
              <FormRow
                group={group}
                form={form}
                scroll={scroll}
                views={views.current}
                multiLangFieldRef={multiLangFieldRef}
              />
            </Row>
          ))}
          {isWhole && (
            <View ref={footer}>
              <CreationPackages packages={packages} packageForm={packageForm} />
              <CreationRulesVerification form={packageForm} />
              {!!errors.root?.message && <ErrorText>{errors.root.message}</ErrorText>}
            </View>
          )}
        </View>
      </Scroll>
    </AboveKeyboard>
  );
});

const firstInvalidField = ({ controls }: AdFormGroup, errors: FormErrors) =>
  controls.find(({ feature }) => errors[feature.id]);

/** The form's own errors belong to a feature's value, the server's to the feature. */
const messageOf = (error: unknown) => {
  const { value, message } = (error ?? {}) as { value?: { message?: string }; message?: string };
  return value?.message ?? message;
};

const topOf = (view?: View | null) =>
  new Promise<number>((resolve) => {
    if (view) view.measureInWindow((_x, top) => resolve(top));
    else resolve(0);
  });

/** The footer has the packages, the consent and the error of the whole form. */
function isAboutFooter(errors: FormErrors) {
  const places = Object.keys(errors);
  return places.length > 0 && places.every((place) => ['package', 'agreement', 'root'].includes(place));
}

const AboveKeyboard = styled.KeyboardAvoidingView`
  flex: 1;
`;

const Scroll = styled.ScrollView.attrs({
  contentContainerStyle: {
    ...columnStyle,
    paddingTop: SPACE_ABOVE,
    paddingHorizontal: 16,
    paddingBottom: 150,
  },
})`
  flex: 1;
`;

const Row = styled.View`
  margin-bottom: 8px;
`;
