import { type RefObject, useEffect, useRef } from 'react';
import { AccessibilityInfo, type Text, type View } from 'react-native';
import { focusFirstControl } from '@/platform/fieldError';
import { VisuallyHidden } from '../text/VisuallyHidden';

export type SheetFocusProps = { isOpen: boolean; name?: string; opener?: RefObject<View | null> };

/** Milliseconds for a sheet to finish opening or closing. */
const MOVING = 500;

/** Moves a phone's screen reader into a sheet that is part of a screen, and back to its opener afterwards. */
export function SheetFocus({ isOpen, name, opener }: SheetFocusProps) {
  const text = useRef<Text>(null);

  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => {
      if (text.current) AccessibilityInfo.sendAccessibilityEvent(text.current, 'focus');
    }, MOVING);
    return () => {
      clearTimeout(timer);
      if (opener) setTimeout(() => focusFirstControl(opener.current), MOVING);
    };
  }, [isOpen, opener]);

  return <VisuallyHidden ref={text}>{name}</VisuallyHidden>;
}
