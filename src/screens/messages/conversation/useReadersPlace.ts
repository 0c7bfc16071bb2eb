import { useRef, useState } from 'react';

/** Milliseconds that scrolling to the newest message takes at most. */
const WAY_TO_END = 1000;

/**
 * Where the reader stands among the held messages. These may be a window: around a found message, or after a long
 * absence, newer ones are known to be missing.
 */
export function useReadersPlace(opensInWindow: boolean) {
  const [isWhole, setIsWhole] = useState(!opensInWindow);
  const isWindow = useRef(opensInWindow);
  /** Sees the newest of the held messages, or is being brought there. Of a new window nobody knows before it moves. */
  const isAtEnd = useRef(opensInWindow ? undefined : true);
  const [isSeeingEnd, setIsSeeingEnd] = useState(!opensInWindow);
  const arrival = useRef(0);
  /** Has left the window: the newest messages replace it, whenever they come. */
  const isLeaving = useRef(false);

  const setIsWindow = (isNow: boolean) => {
    isWindow.current = isNow;
    setIsWhole(!isNow);
  };

  const setIsAtEnd = (isNow: boolean) => {
    isAtEnd.current = isNow;
    setIsSeeingEnd(isNow);
  };

  const isInWindow = () => isWindow.current && !isLeaving.current;

  return {
    /** Whether the newest of the held messages is the conversation's newest. */
    isWhole,
    setIsWindow,
    isAtEnd: () => !!isAtEnd.current,
    /** The same for what is drawn. */
    isSeeingEnd,
    isInWindow,
    /** Has newer messages to read before those that the window lacks. */
    isInsideWindow: () => isInWindow() && isAtEnd.current === false,
    /** Whether the reader is to see each new message. */
    isFollowing: () => isLeaving.current || (!!isAtEnd.current && !isWindow.current),
    /** Tells whether the reader has just arrived at the end. */
    noteScroll: (isNow: boolean) => {
      if (!isNow && Date.now() < arrival.current) return false;
      const hasArrived = isNow && !isAtEnd.current;
      setIsAtEnd(isNow);
      return hasArrived;
    },
    /** Tells whether the newest messages have to be asked for. */
    goToNewest: () => {
      setIsAtEnd(true);
      arrival.current = Date.now() + WAY_TO_END;
      isLeaving.current = isWindow.current;
      return isLeaving.current;
    },
    /** The held messages are the newest ones. */
    settle: () => {
      isLeaving.current = false;
      setIsWindow(false);
    },
  };
}
