import { useFocusEffect } from '@react-navigation/native';
import {
  type CSSProperties,
  type KeyboardEvent,
  type ReactNode,
  useCallback,
  useEffect,
  useRef,
} from 'react';
import type { Text } from 'react-native';
import { firstScreenShown } from '@/platform/firstScreen';
import { type FocusTracker, isField, moveFocusTo, trackFocus } from '@/platform/restoreFocus.web';
import { revealElement } from '@/platform/revealElement.web';
import { ScreenHeading } from '@/platform/screenHeading';
import { navigationRef } from '@/routes/navigationRef';

/** How many frames it tries to set the focus. */
const PATIENCE = 30;

const noBox: CSSProperties = { display: 'contents' };

let isStartOver = false;
firstScreenShown.then(() => {
  isStartOver = true;
});

const nameOf = (heading?: HTMLElement) => (heading ? `${heading.textContent}, Tavlo` : 'Tavlo');

/** The screen of the tabs contains other screens, which set the page's title. */
const holdsScreens = (area: HTMLElement | null) => !!area?.querySelector('[data-screen]');

const frontNow = () => navigationRef.current?.getCurrentRoute()?.key;

const isBefore = (one: HTMLElement, other: HTMLElement) =>
  !!(one.compareDocumentPosition(other) & Node.DOCUMENT_POSITION_FOLLOWING);

/** Whether nothing has the focus, or something on another screen or on an inert page. */
function isLeftBehind(screen: HTMLElement) {
  const focused = document.activeElement;
  if (!focused || focused === document.body || focused.closest('[inert]')) return true;
  const other = focused.closest('[data-screen]');
  return !!other && !other.contains(screen);
}

/**
 * Manages the keyboard focus. A new screen begins with its heading, which is also the page's title. On a return the focus
 * is where it was before. What has the focus is scrolled into view.
 */
export function ScreenFocus({ children }: { children: ReactNode }) {
  const area = useRef<HTMLDivElement>(null);
  const tracker = useRef<FocusTracker>(undefined);
  const heading = useRef<HTMLElement>(undefined);
  const isInFront = useRef(false);
  const frontAtFocus = useRef<string>(undefined);

  const begin = useCallback(() => {
    // the tab bar gets the focus back only if the same tab's screen is in front: a new one sets its own focus
    if (holdsScreens(area.current) && frontAtFocus.current !== frontNow()) return true;
    const start = tracker.current?.lastFocused() ?? heading.current;
    if (start && isStartOver && area.current && isLeftBehind(area.current)) moveFocusTo(start);
    return !!area.current?.contains(document.activeElement);
  }, []);

  useEffect(() => {
    if (!area.current) return;
    tracker.current = trackFocus(area.current);
    return tracker.current.stop;
  }, []);

  useFocusEffect(
    useCallback(() => {
      let frame = 0;
      // a frozen screen is rendered a little later, and a window that has led here may still be closing
      const arrive = (framesLeft: number) => {
        if (!begin() && framesLeft) frame = requestAnimationFrame(() => arrive(framesLeft - 1));
      };
      isInFront.current = true;
      tracker.current?.activate();
      if (!holdsScreens(area.current)) document.title = nameOf(heading.current);
      arrive(PATIENCE);
      return () => {
        isInFront.current = false;
        tracker.current?.deactivate();
        cancelAnimationFrame(frame);
      };
    }, [begin]),
  );

  const meet = useCallback(
    (met: Text) => {
      const element = met as unknown as HTMLElement;
      if (!heading.current?.isConnected || isBefore(element, heading.current)) heading.current = element;
      if (!isInFront.current) return;
      document.title = nameOf(heading.current);
      begin();
    },
    [begin],
  );

  // the press may have moved the focused element, for example by adding rows above it
  const reveal = ({ key, target }: KeyboardEvent) => {
    if (key === 'Tab' || (key === 'Enter' && !isField(target as HTMLElement)))
      revealElement(target as HTMLElement);
  };

  return (
    <div
      ref={area}
      data-screen=""
      style={noBox}
      onFocus={() => {
        frontAtFocus.current = frontNow();
      }}
      onKeyUp={reveal}
    >
      <ScreenHeading value={meet}>{children}</ScreenHeading>
    </div>
  );
}
