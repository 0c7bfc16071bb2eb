import { useRef } from 'react';

/** Reports each position once for as long as the carousel is on the screen. */
export function useCarousel(sendImpressionAction?: (position: number) => void) {
  const reportedPositions = useRef(new Set<number>());

  const handleVisibleItems = (position: number) => {
    if (!sendImpressionAction || reportedPositions.current.has(position)) return;
    sendImpressionAction(position);
    reportedPositions.current.add(position);
  };

  return { handleVisibleItems };
}
