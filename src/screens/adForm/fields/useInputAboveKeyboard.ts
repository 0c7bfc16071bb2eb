import { useEffect, useRef } from 'react';
import { Dimensions, type TextInput } from 'react-native';
import { IS_IOS } from '@/config/device';
import { keyboardHeight, onKeyboardToggle } from '@/platform/keyboard';
import type { FormScroll } from '../types';

const SPACE_ABOVE_KEYBOARD = 50;
const SPACE_UNDER_HEADER = 120;

/** A field's input leaves the focus with the keyboard, and comes into view above it. */
export function useInputAboveKeyboard(scroll?: FormScroll) {
  const input = useRef<TextInput>(null);

  useEffect(
    () =>
      onKeyboardToggle((isVisible) => {
        if (!input.current?.isFocused()) return;
        if (!isVisible) input.current.blur();
        // elsewhere the list's container keeps the field in view
        else if (IS_IOS && scroll) bringIntoView(input.current, scroll);
      }),
    [scroll],
  );

  return input;
}

function bringIntoView(input: TextInput, { view, offset }: FormScroll) {
  input.measureInWindow((_x, top, _width, height) => {
    const visibleHeight = Dimensions.get('window').height - keyboardHeight();
    if (top + SPACE_ABOVE_KEYBOARD > visibleHeight)
      view.current?.scrollTo({ y: offset.current + height + top - visibleHeight });
    else if (top < SPACE_UNDER_HEADER) view.current?.scrollTo({ y: offset.current - height });
  });
}
