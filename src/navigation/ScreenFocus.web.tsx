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

/** Frames. */
const PATIENCE = 30;

const noBox: CSSProperties = { display: 'contents' };

let isStartOver = false;
firstScreenShown.then(() => {
  isStartOver = true;
});

const nameOf = (heading?: HTMLElement) => (heading ? `${heading.textContent}, Tavlo` : 'Tavlo');

/** The screen of the tabs holds others, which name the page. */
const holdsScreens = (area: HTMLElement | null) => !!area?.querySelector('[data-screen]');

const frontNow = () => navigationRef.current?.getCurrentRoute()?.key;

const isBefore = (one: HTMLElement, other: HTMLElement) =>
  !!(one.compareDocumentPosition(other) & Node.DOCUMENT_POSITION_FOLLOWING);

/**
 * Whether the keyboard is nowhere, on a page that was turned away or on another screen: not on this one, a window or a bar
 * round all screens.
 */
function isLeftBehind(screen: HTMLElement) {
  const focused = document.activeElement;
  if (!focused || focused === document.body || focused.closest('[inert]')) return true;
  const other = focused.closest('[data-screen]');
  return !!other && !other.contains(screen);
}

/**
 * What the keyboard comes to is in sight. A new screen begins with its heading, which also names the page, and whoever
 * returns to a screen goes on from what they left it by.
 */
export function ScreenFocus({ children }: { children: ReactNode }) {
  const area = useRef<HTMLDivElement>(null);
  const tracker = useRef<FocusTracker>(undefined);
  const heading = useRef<HTMLElement>(undefined);
  const isInFront = useRef(false);
  const frontAtFocus = useRef<string>(undefined);

  const begin = useCallback(() => {
    // the tab bar has the keyboard again only below the screen that it was left with: another one begins by itself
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
      // what was frozen is drawn a little later, and a window that has led here may still be closing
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

  // a press may have moved what it was on, as by more rows above it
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
