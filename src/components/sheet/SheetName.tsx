import { type RefObject, useEffect, useRef } from 'react';
import { AccessibilityInfo, type Text, type View } from 'react-native';
import { focusPart } from '@/platform/fieldError';
import { Unseen } from '../text/Unseen';

export type SheetNameProps = { isOpen: boolean; name?: string; opener?: RefObject<View | null> };

/** Milliseconds after which a sheet has come up, or gone. */
const MOVING = 500;

/** Leads a phone's screen reader into a sheet inside its screen, and back to what has opened it. */
export function SheetName({ isOpen, name, opener }: SheetNameProps) {
  const text = useRef<Text>(null);

  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => {
      if (text.current) AccessibilityInfo.sendAccessibilityEvent(text.current, 'focus');
    }, MOVING);
    return () => {
      clearTimeout(timer);
      if (opener) setTimeout(() => focusPart(opener.current), MOVING);
    };
  }, [isOpen, opener]);

  return <Unseen ref={text}>{name}</Unseen>;
}
