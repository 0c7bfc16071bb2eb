/*
 * Wraps the native text input with the app's look and a height that follows the text.
 */
import { TextInput, type TextInputProps } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { growsWithText } from '@/platform/growingInput';

/** A field that grows with its text up to a few lines, and scrolls beyond. */
export function MessageInput(props: TextInputProps) {
  const { colors } = useTheme();

  // The caller's props come after the defaults and can replace them, but the style comes last, so
  // one passed in has no effect.
  return (
    <Input
      multiline
      allowFontScaling={false}
      placeholderTextColor={colors.inputPlaceholderColor}
      aria-label={props.placeholder}
      {...props}
      style={growsWithText}
    />
  );
}

/**
 * One line is 20 high plus 20 of padding, which gives the minimum of 40; the maximum of 100 fits
 * four lines.
 */
const Input = styled(TextInput)`
  flex: 1;
  min-height: 40px;
  max-height: 100px;
  padding: 10px 12px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  outline-style: solid;
  outline-width: 0;
  background-color: ${({ theme }) => theme.colors.systemFill3};
  font-family: 'Onest-regular';
  font-size: 14px;
  line-height: 20px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
