import { useFocusEffect } from '@react-navigation/native';
import {
  type CSSProperties,
  type FocusEvent,
  type KeyboardEvent,
  type ReactNode,
  useCallback,
  useRef,
} from 'react';
import { uncover } from './uncover.web';

/** Frames. */
const PATIENCE = 30;

const noBox: CSSProperties = { display: 'contents' };

/** A field that gets the focus would open a phone's keyboard, or its suggestions. */
const isField = (element: HTMLElement) => element.matches('input, textarea');

/** What the keyboard comes to is in sight, and whoever returns to a screen goes on from what they left it by. */
export function ScreenFocus({ children }: { children: ReactNode }) {
  const focused = useRef<HTMLElement>(null);

  useFocusEffect(
    useCallback(() => {
      const element = focused.current;
      if (!element || isField(element)) return;
      let frame = 0;
      const giveBack = (framesLeft: number) => {
        if (document.activeElement !== document.body) return;
        element.focus({ preventScroll: true });
        // what was frozen is drawn a little later
        if (document.activeElement !== element && framesLeft)
          frame = requestAnimationFrame(() => giveBack(framesLeft - 1));
      };
      giveBack(PATIENCE);
      return () => cancelAnimationFrame(frame);
    }, []),
  );

  const note = ({ target }: FocusEvent<HTMLElement>) => {
    focused.current = target;
  };
  const reveal = ({ key, target }: KeyboardEvent) => {
    if (key === 'Tab') uncover(target as HTMLElement);
  };

  return (
    <div style={noBox} onFocus={note} onKeyUp={reveal}>
      {children}
    </div>
  );
}
