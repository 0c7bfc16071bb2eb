import { startTransition, useEffect, useState } from 'react';

/** False until the first drawing is on the screen: what lies below the fold, or draws nothing, can wait for that. */
export function useIsDrawn() {
  const [isDrawn, setIsDrawn] = useState(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => startTransition(() => setIsDrawn(true)));
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, []);

  return isDrawn;
}
