/*
 * Draws a text input between a search glyph and a clear button, with the text held by the caller
 * through `value` and `onChangeText`. Clearing reports an empty text first, then either calls
 * `onCleared` or focuses the field again.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextInput, TextInputProps } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import StyledTextInput from './StyledTextInput';

/**
 * Both are optional in `TextInputProps`, but clearing and the length check need them.
 */
type Props = Omit<TextInputProps, 'onChangeText' | 'value'> & {
  value: string;
  onChangeText: (text: string) => void;
  /** Called after the clear button. Without it the field gets the focus again. */
  onCleared?: () => void;
  clearTestID?: string;
  /** The text length from which the clear button is shown. */
  clearedFrom?: number;
  ref?: Ref<TextInput>;
};

/** Filters the list on its screen. */
export function SearchField({ onCleared, clearTestID, clearedFrom = 1, ref, ...input }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const field = useRef<TextInput>(null);
  // The caller's ref gets the same input that `clear` focuses through `field`.
  useImperativeHandle(ref, () => field.current as TextInput);

  const clear = () => {
    input.onChangeText('');
    if (onCleared) onCleared();
    else field.current?.focus();
  };

  return (
    <Box>
      <Glyph>
        <Icon name="search" size={24} color={colors.labelColor2} />
      </Glyph>
      <Input returnKeyType="search" autoCorrect={false} {...input} ref={field} />
      {input.value.length >= clearedFrom && (
        <Clear testID={clearTestID} aria-label={t('clear_field')} hitSlop={12} onPress={clear}>
          <Icon name="close_2p" size={18} color={colors.labelColor2} />
        </Clear>
      )}
    </Box>
  );
}

const Box = styled.View`
  flex-direction: row;
  align-items: center;
  height: 40px;
`;

/**
 * It precedes the input, which would otherwise paint over it. Taps pass through to the field.
 */
const Glyph = styled.View`
  position: absolute;
  z-index: 1;
  left: 8px;
  pointer-events: none;
`;

/**
 * Left 40 is 8 of offset, 24 of glyph and 8 of gap; right 36 is 10, 18 and 8.
 */
const Input = styled(StyledTextInput)`
  padding: 0 36px 0 40px;
`;

const Clear = styled(Pressable)`
  position: absolute;
  right: 10px;
`;
