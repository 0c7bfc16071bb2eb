import { type RefObject, useEffect, useRef } from 'react';
import type { TextInput, View } from 'react-native';
import { IS_IOS } from '@/config/device';
import { useSoftInputMode } from '@/hooks/useSoftInputMode';
import { onKeyboardToggle } from '@/platform/keyboard';

/** The list that scrolls the page. */
export type PageScroll = {
  getAbsoluteLastScrollOffset: () => number;
  scrollToOffset: (target: { offset: number; animated: boolean }) => void;
};

const ROOM = 16;

/** The scroll offset that shows a field above the keyboard; `undefined` if it is visible already. */
export function offsetFor(top: number, height: number, keyboardTop: number, offset: number) {
  const isTooHigh = IS_IOS ? top < 0 : top - height <= 0;
  if (isTooHigh) return offset - ROOM + (IS_IOS ? top : 0);
  const hidden = top + height - keyboardTop;
  return hidden >= 0 ? offset + hidden + ROOM : undefined;
}

/** Keeps the review's field visible above the keyboard, without Android's own resizing. */
export function useKeyboardBehaviour(scrollViewRef: RefObject<PageScroll | null>) {
  const reviewInputRef = useRef<TextInput>(null);
  const reviewInputWrapperRef = useRef<View>(null);

  useSoftInputMode('nothing');

  useEffect(
    () =>
      onKeyboardToggle((isVisible, keyboardTop) => {
        if (!isVisible) {
          // otherwise the next tap wouldn't open the keyboard again
          reviewInputRef.current?.blur();
          return;
        }
        const page = scrollViewRef.current;
        if (!page || !reviewInputRef.current?.isFocused()) return;
        reviewInputWrapperRef.current?.measureInWindow((_x, top, _width, height) => {
          const offset = offsetFor(top, height, keyboardTop, page.getAbsoluteLastScrollOffset());
          if (offset !== undefined) page.scrollToOffset({ offset, animated: true });
        });
      }),
    [scrollViewRef],
  );

  return { reviewInputRef, reviewInputWrapperRef };
}
