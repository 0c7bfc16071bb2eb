import { startTransition, useEffect, useState } from 'react';
import { firstDrawing } from '@/platform/firstDrawing';

/** False until the first drawing is on the screen: what lies below the fold, or draws nothing, can wait for that. */
export function useIsDrawn() {
  const [isDrawn, setIsDrawn] = useState(false);

  useEffect(() => {
    firstDrawing.then(() => startTransition(() => setIsDrawn(true)));
  }, []);

  return isDrawn;
}
