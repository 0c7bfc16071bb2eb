/*
 * Adds pull-to-refresh by touch and by mouse around a scroll view in a browser. Both kinds of
 * listener feed the same begin, move and end steps, which keep the pull in variables of the effect
 * and put into state only what the spinner shows. A release after a long enough pull calls
 * `onRefresh`, and from then on `refreshing` decides whether the spinner stays.
 */
import { type CSSProperties, type ReactNode, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, type RefreshControlProps } from 'react-native';
import { useTheme } from 'styled-components/native';
import { useEffectEvent } from '@/platform/useEffectEvent';

type Props = Pick<RefreshControlProps, 'refreshing' | 'onRefresh' | 'tintColor' | 'enabled'> & {
  children?: ReactNode;
};

const PULL_TO_REFRESH = 70;
/** Pixels that the mouse may move during a press. */
const MAX_PRESS_MOVE = 8;

const box: CSSProperties = {
  position: 'relative',
  display: 'flex',
  flexDirection: 'column',
  flex: 1,
  minHeight: 0,
};

// the spinner's background
const disc: CSSProperties = {
  width: 36,
  height: 36,
  margin: '0 auto',
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 18,
  boxShadow: '0 1px 6px rgba(0, 0, 0, 0.25)',
};

/** Browsers fire a click after a drag if the mouse is released on the same row: this stops it. */
const ignoreNextClick = () => {
  const stop = (event: Event) => event.stopPropagation();
  // Capturing at the window comes before the handlers of the elements below it, so the click does
  // not reach a row.
  window.addEventListener('click', stop, { capture: true, once: true });
  // A drag may end without a click. The listener must not outlive it, or it would swallow the next
  // real press.
  setTimeout(() => window.removeEventListener('click', stop, { capture: true }));
};

/** An inverted list is flipped by a transform: it is pulled up, at its lower end. */
const isInverted = (list: Element | null) => !!list && getComputedStyle(list).transform.includes('-1');

/** The web renderer's own `RefreshControl` does nothing. Scroll views render themselves as children of this one. */
export function RefreshControl({ refreshing, onRefresh, tintColor, enabled = true, children }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const boxRef = useRef<HTMLDivElement>(null);
  const [pulled, setPulled] = useState(0);
  const [edge, setEdge] = useState<'top' | 'bottom'>('top');
  const refresh = useEffectEvent(() => onRefresh?.());

  useEffect(() => {
    const element = boxRef.current;
    if (!element || !enabled) return;
    // Plain variables, as the listeners change them between renders. `start` is undefined while no
    // pull can count.
    let start: number | undefined;
    let distance = 0;
    let pressedAt: { x: number; y: number } | undefined;
    let isDragged = false;
    const direction = isInverted(element.firstElementChild) ? -1 : 1;
    setEdge(direction < 0 ? 'bottom' : 'top');

    const begin = (y: number) => {
      // A pull counts only if it begins with the list at its scroll origin. In an inverted list
      // that origin is at the lower end, so the same test serves both.
      const isAtTop = (element.firstElementChild?.scrollTop ?? 0) <= 0;
      start = isAtTop ? y : undefined;
      distance = 0;
    };
    const move = (y: number) => {
      if (start === undefined) return;
      // For an inverted list a move from 400 up to 320 gives -1 * -80 = 80, enough to refresh. A
      // move the other way is held at 0.
      distance = Math.max(0, direction * (y - start));
      // Capped for the spinner alone, whose opacity reaches 1 at 70.
      setPulled(Math.min(distance, PULL_TO_REFRESH));
    };
    const end = () => {
      // Judged at the release: whoever moves back below 70 before letting go refreshes nothing.
      if (start !== undefined && distance >= PULL_TO_REFRESH) refresh();
      start = undefined;
      setPulled(0);
    };

    // One signal removes all the listeners, those on the window too, when `enabled` changes or the
    // control unmounts.
    const aborter = new AbortController();
    const options = { signal: aborter.signal, passive: true };
    element.addEventListener('touchstart', (event) => begin(event.touches[0]?.clientY ?? 0), options);
    element.addEventListener('touchmove', (event) => move(event.touches[0]?.clientY ?? 0), options);
    element.addEventListener('touchend', end, options);
    element.addEventListener('touchcancel', end, options);
    element.addEventListener(
      'mousedown',
      ({ clientX, clientY }) => {
        pressedAt = { x: clientX, y: clientY };
        isDragged = false;
        begin(clientY);
      },
      options,
    );
    // On the window, so that a drag is followed, and its release noticed, outside of the list too.
    window.addEventListener(
      'mousemove',
      ({ buttons, clientX, clientY }) => {
        if (buttons !== 1) return;
        // Stays true until the next mousedown, so a drag that returns to its start is still no
        // press. A move by 5 and 6 pixels is about 7.8 long and remains a press.
        isDragged ||=
          !!pressedAt && Math.hypot(clientX - pressedAt.x, clientY - pressedAt.y) > MAX_PRESS_MOVE;
        move(clientY);
      },
      options,
    );
    window.addEventListener(
      'mouseup',
      () => {
        // Comes before `pressedAt` is cleared. The browser sends the click after the mouseup, so
        // the listener is there in time.
        if (pressedAt && isDragged) ignoreNextClick();
        pressedAt = undefined;
        end();
      },
      options,
    );
    return () => aborter.abort();
  }, [enabled]);

  const isShown = refreshing || pulled > 0;
  return (
    <div ref={boxRef} style={pulled > 0 ? { ...box, userSelect: 'none' } : box}>
      {children}
      {isShown && (
        <div
          style={{
            position: 'absolute',
            [edge]: refreshing ? 16 : pulled / 3,
            left: 0,
            right: 0,
            opacity: refreshing ? 1 : pulled / PULL_TO_REFRESH,
            pointerEvents: 'none',
          }}
        >
          <div style={{ ...disc, backgroundColor: colors.cardBackground }}>
            <ActivityIndicator aria-label={t('loading')} color={tintColor} />
          </div>
        </div>
      )}
    </div>
  );
}
