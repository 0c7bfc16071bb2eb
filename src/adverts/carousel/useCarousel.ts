/*
 * Keeps the reported positions in a ref, so that recording one causes no render, and empties it
 * when loading turns true.
 */
import { useEffect, useRef } from 'react';

/** Reports each position once, and again after other adverts were loaded. */
export function useCarousel(sendImpressionAction?: (position: number) => void, loading = false) {
  const reportedPositions = useRef(new Set<number>());
  useEffect(() => {
    if (loading) reportedPositions.current.clear();
  }, [loading]);

  const handleVisibleItems = (position: number) => {
    // Without a handler the position isn't recorded, so a handler that arrives later can still get
    // it.
    if (!sendImpressionAction || reportedPositions.current.has(position)) return;
    sendImpressionAction(position);
    reportedPositions.current.add(position);
  };

  return { handleVisibleItems };
}
