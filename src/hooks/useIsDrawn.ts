import { startTransition, useEffect, useState } from 'react';

/** Milliseconds that the first drawing, or the answer that completes it, has to itself. */
const HEAD_START = 200;

/** False until the first drawing is on the screen: what lies below the fold, or draws nothing, can wait for that. */
export function useIsDrawn() {
  const [isDrawn, setIsDrawn] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setIsDrawn(true)), HEAD_START);
    return () => clearTimeout(timer);
  }, []);

  return isDrawn;
}
