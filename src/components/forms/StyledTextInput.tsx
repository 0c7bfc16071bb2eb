import type { ComponentPropsWithRef, ComponentType } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { fitText } from '@/config/utils/fitText';
import { keepFocusOnEnter } from '@/platform/keyboard';

type Props = ComponentPropsWithRef<typeof TextInput> & {
  hasError?: boolean;
  /** Pass `SheetTextInput` inside of a sheet. */
  as?: ComponentType<TextInputProps>;
};

export default function StyledTextInput({ hasError = false, ...props }: Props) {
  const { colors } = useTheme();

  return (
    <Input
      allowFontScaling={false}
      placeholderTextColor={colors.inputPlaceholderColor}
      aria-label={props.placeholder}
      {...(!props.onSubmitEditing && keepFocusOnEnter)}
      {...props}
      {...(!props.multiline && fittedToLength(props))}
      $hasError={hasError}
    />
  );
}

const fittedToLength = ({ maxLength, value, onChangeText }: TextInputProps) =>
  maxLength && {
    maxLength: undefined,
    onChangeText: (text: string) => onChangeText?.(fitText(text, maxLength, value)),
  };

const Input = styled(TextInput)<{ $hasError: boolean }>`
  flex-grow: 1;
  flex-shrink: 1;
  min-width: 0;
  height: 40px;
  padding: 0 8px;
  border-width: 1px;
  border-color: ${({ theme, $hasError }) => ($hasError ? theme.colors.red : theme.colors.background4)};
  border-radius: ${({ theme }) => theme.borderRadius}px;
  outline-style: solid;
  outline-width: 0;
  background-color: ${({ theme }) => theme.colors.systemFill3};
  font-family: 'Onest-regular';
  font-size: 14px;
  color: ${({ theme, $hasError }) => ($hasError ? theme.colors.red : theme.colors.labelColor1)};
`;
