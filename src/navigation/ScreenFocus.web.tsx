import { useFocusEffect } from '@react-navigation/native';
import { type CSSProperties, type FocusEvent, type ReactNode, useCallback, useRef } from 'react';
import { uncover } from './uncover.web';

const noBox: CSSProperties = { display: 'contents' };

/** A field that gets the focus would open a phone's keyboard, or its suggestions. */
const isField = (element: HTMLElement) => element.matches('input, textarea');

/** What has the focus is in sight, and whoever comes back to a screen goes on from what they left it by. */
export function ScreenFocus({ children }: { children: ReactNode }) {
  const focused = useRef<HTMLElement>(null);

  useFocusEffect(
    useCallback(() => {
      const element = focused.current;
      // a covered screen loses the focus
      if (element && document.activeElement === document.body && !isField(element))
        element.focus({ preventScroll: true });
    }, []),
  );

  const note = ({ target }: FocusEvent<HTMLElement>) => {
    focused.current = target;
    // the browser scrolls first
    if (target.matches(':focus-visible')) requestAnimationFrame(() => uncover(target));
  };

  return (
    <div style={noBox} onFocus={note}>
      {children}
    </div>
  );
}
