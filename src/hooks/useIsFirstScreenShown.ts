import { startTransition, useEffect, useState } from 'react';
import { firstScreenShown } from '@/platform/firstScreen';

/** False until the app's first screen is painted. Components that are off-screen or render nothing can wait for it. */
export function useIsFirstScreenShown() {
  const [isFirstScreenShown, setIsFirstScreenShown] = useState(false);

  useEffect(() => {
    firstScreenShown.then(() => startTransition(() => setIsFirstScreenShown(true)));
  }, []);

  return isFirstScreenShown;
}
