/*
 * Shows the chosen street or house number in a box that looks like an input but can't be typed
 * into. Pressing it mounts the search, which writes its result straight into the form, so this
 * field only reads the value and its error. Which of the two is searched follows from the
 * feature's id.
 */
import { useId, useRef, useState } from 'react';
import type { View } from 'react-native';
import styled from 'styled-components/native';
import { FieldError, FieldLabel, InputBox, PlainInput } from '@/components/forms/FieldParts';
import { FeatureTypeId } from '@/config/adForm';
import { actionLabel } from '@/i18n/actionLabel';
import { describedBy } from '@/platform/fieldError';
import type { FieldProps } from '../../types';
import { useFieldController } from '../useFieldController';
import { AdressSearch } from './AdressSearch';

/** Street or house number. Pressing it opens a search. */
export function AddressField({ field, form, setValue }: FieldProps) {
  const { title, feature, validator } = field;
  const { value, formError } = useFieldController<string>(form, `${feature.id}.value`);
  // The search is mounted only while this is true, so each opening starts with an empty query.
  const [isOpen, setIsOpen] = useState(false);
  // Lives here because the search is unmounted on closing. As a ref it keeps the height without
  // rendering the field again; 0 is the lowest height.
  const snapIndex = useRef(0);
  const box = useRef<View>(null);
  const error = formError?.message;
  // Ties the error text to the box for assistive technology.
  const errorId = useId();
  const open = () => setIsOpen(true);

  return (
    <Field>
      <FieldLabel title={title} isRequired={validator.required} hasError={!!error} testID="textArea-title" />
      <InputBox
        ref={box}
        aria-label={actionLabel(title, value)}
        {...describedBy(errorId, error)}
        onPress={open}
        $hasError={!!error}
      >
        <Shown
          editable={false}
          tabIndex={-1}
          aria-hidden
          // on phones the box doesn't get the presses on its input
          onPress={open}
          testID={`${title}-input`}
          value={value ?? ''}
        />
      </InputBox>
      {!!error && (
        <FieldError id={errorId} testID="textarea-error">
          {error}
        </FieldError>
      )}
      {isOpen && (
        <AdressSearch
          form={form}
          setValue={setValue}
          isAdressNumberInput={feature.id === FeatureTypeId.NUMBER_STREET}
          snapIndex={snapIndex}
          opener={box}
          onClose={() => setIsOpen(false)}
        />
      )}
    </Field>
  );
}

const Field = styled.View`
  margin-bottom: 8px;
`;

const Shown = styled(PlainInput)`
  height: 38px;
  padding: 0 12px;
  cursor: pointer;
`;
