/*
 * Draws a text feature, either as an address search or as an input with a label, an error and, for
 * long texts, a counter. The text and its error come from useTextBoxActions, which gets each
 * change through write and the end of typing through finish. The maximum length of the feature
 * decides the layout and how the limit is enforced.
 */
import { memo, useId } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { FieldError, FieldLabel, InputBox, PlainInput } from '@/components/forms/FieldParts';
import { Caption2 } from '@/components/text/Typography';
import { FeatureTypeId } from '@/config/adForm';
import { IS_IOS } from '@/config/device';
import { fitText } from '@/config/utils/fitText';
import { describedBy } from '@/platform/fieldError';
import type { FieldProps } from '../types';
import { AddressField } from './address/AddressField';
import { useInputAboveKeyboard } from './useInputAboveKeyboard';
import { useTextBoxActions } from './useTextBoxActions';

/**
 * Both limits are exclusive: a maximum of exactly 100 still gives a single line, and 101 gives
 * several.
 */
const MULTILINE_FROM = 100;
const HUGE_FROM = 10_000;

/** A text of the advert. Street and house number are chosen in a search instead. */
export const CreationTextArea = memo(function CreationTextArea(props: FieldProps) {
  const { id } = props.field.feature;
  // The choice is made in a component of its own, so the hooks of TextField don't run for an
  // address.
  const isAddress = id === FeatureTypeId.STREET || id === FeatureTypeId.NUMBER_STREET;
  return isAddress ? <AddressField {...props} /> : <TextField {...props} />;
});

function TextField({ field, form, setError, scroll }: FieldProps) {
  const { t } = useTranslation();
  const { text, lang, maxLength, error, write, finish } = useTextBoxActions({ field, form, setError });
  const input = useInputAboveKeyboard(scroll);
  // Links the input to its error text for screen readers, so it must be unique among the fields on
  // the screen.
  const errorId = useId();
  const isMultiline = maxLength > MULTILINE_FROM;
  const height = heightFor(maxLength);
  // a stored text may be longer than today's limit: it can be shortened, but not extended
  const limit = Math.max(maxLength, text.length);
  // Only a text kept by language names the language in its title, and any language other than 'ru'
  // gets the Romanian label.
  const title = lang ? `${field.title} ${t(lang === 'ru' ? 'in_ru' : 'in_ro')}` : field.title;

  return (
    <Field>
      <FieldLabel
        title={title}
        isRequired={field.validator.required}
        hasError={!!error}
        testID="textArea-title"
      />
      <InputBox
        accessible={false}
        pressedOpacity={1}
        onPress={() => input.current?.focus()}
        $hasError={!!error}
        style={{ height: height.box }}
      >
        <Input
          ref={input}
          aria-label={title}
          aria-required={field.validator.required}
          {...describedBy(errorId, error)}
          testID={`${field.title}-input`}
          value={text}
          onChangeText={(typed) => write(isMultiline ? typed : fitText(typed, limit, text))}
          onBlur={finish}
          maxLength={isMultiline ? limit : undefined}
          multiline={isMultiline}
          textAlignVertical={isMultiline ? 'top' : 'center'}
          style={{ height: height.input }}
        />
        {isMultiline && <Counter>{`${text.length}/${maxLength}`}</Counter>}
      </InputBox>
      {!!error && (
        <FieldError id={errorId} testID="textarea-error">
          {error}
        </FieldError>
      )}
    </Field>
  );
}

/** A multi-line input leaves room for the counter. */
function heightFor(maxLength: number) {
  // The larger limit has to be tested first, since such a length also exceeds the smaller one.
  if (maxLength > HUGE_FROM) return { box: 350, input: IS_IOS ? 225 : 330 };
  // For a maximum of 500 the box is 110 high and the input 90, which leaves 20 for the counter at
  // the bottom.
  return maxLength > MULTILINE_FROM ? { box: 110, input: 90 } : { box: 40, input: 38 };
}

const Field = styled.View`
  margin-bottom: 8px;
`;

const Input = styled(PlainInput)`
  padding: 8px 12px;
`;

const Counter = styled(Caption2)`
  position: absolute;
  right: 12px;
  bottom: 4px;
  color: ${({ theme }) => theme.colors.labelColor2};
`;
