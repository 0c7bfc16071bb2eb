import { useEffect, useRef } from 'react';
import { Dimensions, type TextInput } from 'react-native';
import { IS_IOS } from '@/config/device';
import { keyboardHeight, onKeyboardToggle } from '@/platform/keyboard';
import type { FormScroll } from '../types';

const SPACE_ABOVE_KEYBOARD = 50;
const SPACE_UNDER_HEADER = 120;

/** The ref of an input that scrolls above the opening keyboard, and loses the focus when it closes. */
export function useInputAboveKeyboard(scroll?: FormScroll) {
  const input = useRef<TextInput>(null);

  useEffect(
    () =>
      onKeyboardToggle((isVisible) => {
        if (!input.current?.isFocused()) return;
        if (!isVisible) input.current.blur();
        // on Android the list's container does this
        else if (IS_IOS && scroll) scrollIntoView(input.current, scroll);
      }),
    [scroll],
  );

  return input;
}

function scrollIntoView(input: TextInput, { view, offset }: FormScroll) {
  input.measureInWindow((_x, top, _width, height) => {
    const visibleHeight = Dimensions.get('window').height - keyboardHeight();
    if (top + SPACE_ABOVE_KEYBOARD > visibleHeight)
      view.current?.scrollTo({ y: offset.current + height + top - visibleHeight });
    else if (top < SPACE_UNDER_HEADER) view.current?.scrollTo({ y: offset.current - height });
  });
}
