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
import { isDrawn } from './controlTypes';
import { type FormPlaces, FormRow } from './FormRow';
import { CreationRulesVerification } from './fields/CreationRulesVerification';
import type { FormErrors, FormListProps } from './types';

const FIRST_ROWS = 3;
const SPACE_ABOVE = 25;
const KEYBOARD_OFFSET = IS_IOS ? 110 : -200;

/** The body of the form. Its rows are drawn once and stay: each field keeps what is going on in it. */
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
  const places = useRef<FormPlaces>(new Map());
  const footer = useRef<View>(null);
  const height = useRef(0);
  const [isWhole, setIsWhole] = useState(false);
  const rows = groups.filter(({ controls }) =>
    controls.some((control) => isDrawn(control, setAdFormVars().subcategory.id)),
  );

  useEffect(() => startTransition(() => setIsWhole(true)), []);

  const leadToFirst = useEffectEvent((found: FormErrors) => {
    const wrong = rows.find((group) => wrongFieldOf(group, found));
    if (wrong) leadTo(wrong);
    else if (isAboutFooter(found)) {
      view.current?.scrollToEnd();
      // a failure of the whole form is told by itself, and the button keeps the focus for another try
      if (!found.root) focusInvalidField(footer.current, reasonOf(found.agreement));
    }
  });
  // once for each submit, whatever else has changed since
  useEffect(() => leadToFirst(errors), [errors]);

  const leadTo = async (group: AdFormGroup) => {
    const placeOf = (part?: AdFormGroup | AdFormControl) => places.current.get(part);
    const field = wrongFieldOf(group, errors);
    const [start, top, fieldTop] = await Promise.all([
      topOf(placeOf(rows[0])),
      topOf(placeOf(group)),
      topOf(placeOf(field)),
    ]);
    // in a long group the field itself could lie out of sight
    const target = fieldTop - top > height.current / 2 ? fieldTop : top;
    view.current?.scrollTo({ y: SPACE_ABOVE + target - start });
    // a group with a page of its own has no fields here
    focusInvalidField(placeOf(field) ?? placeOf(group), field && reasonOf(errors[field.feature.id]));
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
        {/* what was typed after the sending would be lost */}
        <View pointerEvents={isSaving ? 'none' : 'auto'}>
          {(isWhole ? rows : rows.slice(0, FIRST_ROWS)).map((group) => (
            <Row
              key={group.title}
              ref={(row) => {
                places.current.set(group, row);
              }}
            >
              <FormRow
                group={group}
                form={form}
                scroll={scroll}
                places={places.current}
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

const wrongFieldOf = ({ controls }: AdFormGroup, errors: FormErrors) =>
  controls.find(({ feature }) => errors[feature.id]);

/** The form's own errors stand at a feature's value, the server's at the feature. */
const reasonOf = (error: unknown) => {
  const { value, message } = (error ?? {}) as { value?: { message?: string }; message?: string };
  return value?.message ?? message;
};

const topOf = (view?: View | null) =>
  new Promise<number>((resolve) => {
    if (view) view.measureInWindow((_x, top) => resolve(top));
    else resolve(0);
  });

/** The packages, the consent and the message for the whole form stand at its end. */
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
