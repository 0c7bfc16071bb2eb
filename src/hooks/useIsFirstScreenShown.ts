import { startTransition, useEffect, useState } from 'react';
import { firstScreenShown } from '@/platform/firstScreen';

/** False until the first drawing is on the screen: what lies below the fold, or draws nothing, can wait for that. */
export function useIsFirstScreenShown() {
  const [isFirstScreenShown, setIsFirstScreenShown] = useState(false);

  useEffect(() => {
    firstScreenShown.then(() => startTransition(() => setIsFirstScreenShown(true)));
  }, []);

  return isFirstScreenShown;
}
