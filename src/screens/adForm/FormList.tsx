import { memo, startTransition, useEffect, useMemo, useRef, useState } from 'react';
import type { ScrollView, View } from 'react-native';
import styled from 'styled-components/native';
import { ErrorText } from '@/components/ErrorText';
import type { AdFormGroup } from '@/config/adFormTypes';
import { IS_IOS, KEYBOARD_BEHAVIOR } from '@/config/device';
import { setAdFormVars } from '@/state/adForm';
import { isDrawn } from './controlTypes';
import { FormRow } from './FormRow';
import { CreationRulesVerification } from './fields/CreationRulesVerification';
import { CreationPackages } from './packages/CreationPackages';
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
  multiLangFieldRef,
}: FormListProps) {
  const view = useRef<ScrollView>(null);
  const offset = useRef(0);
  const [isLocked, lock] = useState(false);
  const scroll = useMemo(() => ({ view, offset, lock }), []);
  const drawnRows = useRef(new Map<string, View | null>());
  const [isWhole, setIsWhole] = useState(false);
  const rows = groups.filter(({ controls }) =>
    controls.some((control) => isDrawn(control, setAdFormVars().subcategory.id)),
  );

  useEffect(() => startTransition(() => setIsWhole(true)), []);

  // once for each submit, whatever else has changed since
  useEffect(() => {
    const wrong = rows.find((group) => hasError(group, errors));
    if (wrong) scrollTo(wrong);
    else if (isAboutFooter(errors)) view.current?.scrollToEnd();
  }, [errors]);

  const scrollTo = ({ title }: AdFormGroup) => {
    const [first] = drawnRows.current.values();
    first?.measureInWindow((_x, top) =>
      drawnRows.current
        .get(title)
        ?.measureInWindow((_rowX, rowTop) => view.current?.scrollTo({ y: SPACE_ABOVE + rowTop - top })),
    );
  };

  return (
    <AboveKeyboard behavior={KEYBOARD_BEHAVIOR} keyboardVerticalOffset={KEYBOARD_OFFSET}>
      <Scroll
        ref={view}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        scrollEnabled={!isLocked}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
        }}
      >
        {(isWhole ? rows : rows.slice(0, FIRST_ROWS)).map((group) => (
          <Row
            key={group.title}
            ref={(row) => {
              drawnRows.current.set(group.title, row);
            }}
          >
            <FormRow group={group} form={form} scroll={scroll} multiLangFieldRef={multiLangFieldRef} />
          </Row>
        ))}
        {isWhole && (
          <>
            <CreationPackages packages={packages} packageForm={packageForm} />
            <CreationRulesVerification form={packageForm} />
            {!!errors.root?.message && <ErrorText>{errors.root.message}</ErrorText>}
          </>
        )}
      </Scroll>
    </AboveKeyboard>
  );
});

const hasError = ({ controls }: AdFormGroup, errors: FormErrors) =>
  controls.some(({ feature }) => errors[feature.id]);

/** The packages, the consent and the message for the whole form stand at its end. */
function isAboutFooter(errors: FormErrors) {
  const places = Object.keys(errors);
  return places.length > 0 && places.every((place) => ['package', 'agreement', 'root'].includes(place));
}

const AboveKeyboard = styled.KeyboardAvoidingView`
  flex: 1;
`;

const Scroll = styled.ScrollView.attrs({
  contentContainerStyle: { paddingTop: SPACE_ABOVE, paddingHorizontal: 16, paddingBottom: 150 },
})`
  flex: 1;
`;

const Row = styled.View`
  margin-bottom: 8px;
`;
