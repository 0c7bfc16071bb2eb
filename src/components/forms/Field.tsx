/*
 * Connects a text input to a form: typed text passes through `read` into the form's state, and the
 * stored value comes back as the input's text. A validation message colours the label and border
 * and takes the place of the hint below. For a password, one local flag drives both the masking
 * and the button that toggles it.
 */
import { useEffect, useId, useRef, useState } from 'react';
import {
  type Control,
  type FieldValues,
  type Path,
  type RegisterOptions,
  useController,
} from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import type { TextInput, TextInputProps } from 'react-native';
import styled from 'styled-components/native';
import { actionLabel } from '@/i18n/actionLabel';
import { announce } from '@/platform/announce';
import { describedBy } from '@/platform/fieldError';
import { keepFocusOnEnter } from '@/platform/keyboard';
import { keepScreenOutOfReports } from '@/platform/secretScreen';
import Icon from '../Icon';
import { Pressable } from '../Pressable';
import { Caption3 } from '../text/Typography';
import { FieldError, FieldLabel } from './FieldParts';
import StyledTextInput from './StyledTextInput';
import { useFormTheme } from './useFormTheme';

type Props<Values extends FieldValues> = Omit<TextInputProps, 'value' | 'onChangeText'> & {
  control: Control<Values>;
  name: Path<Values>;
  label: string;
  hint?: string;
  /**
   * Every field is required unless this holds `required: false`. Rules need a message: one that
   * fails with an empty text shows no error here.
   */
  rules?: RegisterOptions<Values>;
  /** What the field keeps of a typed or pasted text. `maxLength` would cut a pasted text before it is read. */
  read?: (text: string) => string;
};

/** A labelled text field of a form. Passwords have a button that shows them. */
export function Field<Values extends FieldValues>({
  control,
  name,
  label,
  hint,
  rules,
  read = (text) => text,
  secureTextEntry,
  ...input
}: Props<Values>) {
  const { t } = useTranslation();
  const theme = useFormTheme();
  // Only the first `secureTextEntry` sets this; later the button alone changes it. For other
  // fields it stays unset, and the text is visible.
  const [isHidden, setIsHidden] = useState(secureTextEntry);
  const { field, fieldState } = useController({
    control,
    name,
    // biome-ignore lint/suspicious/noExplicitAny: the form library can't tie the rule's type to this field's name
    rules: { required: t('sign_in_errors.empty'), ...rules } as any,
  });
  const error = fieldState.error?.message;
  // One id serves both error and hint, which works because they are never rendered together.
  const descriptionId = useId();
  const typedIn = useRef<TextInput>(null);
  // screen readers say an error when the field gets the focus, so it is announced if the field already has it
  useEffect(() => {
    // Runs when the message changes, so a second failed check with the same text isn't announced
    // again.
    if (error && typedIn.current?.isFocused()) announce(error);
  }, [error]);
  const errorColor = theme.requirementsErrorColor;
  const isSecretSeen = secureTextEntry && !isHidden;
  // The function that `keepScreenOutOfReports` returns serves as the effect's cleanup: it runs
  // when the password is hidden again or the field unmounts.
  useEffect(() => (isSecretSeen ? keepScreenOutOfReports() : undefined), [isSecretSeen]);
  // Both colours are needed, since a bottom colour in the theme's input style would win over
  // `borderColor`.
  const errorBorder = { borderColor: errorColor, borderBottomColor: errorColor };

  return (
    <Box>
      <FieldLabel title={label} hasError={!!error} />
      <Row>
        <Input
          aria-label={label}
          aria-required={rules?.required !== false}
          {...describedBy(descriptionId, error, hint)}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="next"
          {...keepFocusOnEnter}
          {...input}
          ref={(input) => {
            // The input has two users: this ref tells whether it has the focus, and the form
            // library's ref lets it focus the field after a failed submit.
            typedIn.current = input;
            field.ref(input);
          }}
          value={field.value}
          onChangeText={(text) => field.onChange(read(text))}
          onBlur={field.onBlur}
          secureTextEntry={isHidden}
          hasError={!!error}
          placeholderTextColor={theme.placeholderTextColor}
          selectionColor={theme.selectionColor}
          style={[theme.loginTextInput, !!error && errorBorder]}
        />
        {secureTextEntry && (
          <Eye
            aria-label={actionLabel(t(isHidden ? 'show_password' : 'hide_password'), label)}
            onPress={() => setIsHidden(!isHidden)}
          >
            <EyeIcon name={isHidden ? 'eye_hidden_visible' : 'eye_hidden'} size={22} />
          </Eye>
        )}
      </Row>
      {error ? (
        <FieldError id={descriptionId}>{error}</FieldError>
      ) : (
        !!hint && <Hint id={descriptionId}>{hint}</Hint>
      )}
    </Box>
  );
}

const Box = styled.View`
  margin-bottom: 16px;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
`;

const Input = styled(StyledTextInput)`
  height: 44px;
`;

/**
 * Lies over the right end of the input and takes no width from it; its height has to match that of
 * `Input`.
 */
const Eye = styled(Pressable)`
  position: absolute;
  right: 0;
  width: 44px;
  height: 44px;
  align-items: center;
  justify-content: center;
`;

const EyeIcon = styled(Icon)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const Hint = styled(Caption3)`
  margin-top: 4px;
  color: ${({ theme }) => theme.colors.labelColor2};
`;
