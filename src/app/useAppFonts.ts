import { loadAsync } from 'expo-font';
import { startTransition, useEffect, useState } from 'react';
import { captureException } from '@/platform/errorReporter';
import { fontFaces } from '@/theme/fontFaces';

export const loadFonts = () => loadAsync(fontFaces);

/** Whether the texts can be drawn: with the system's fonts when the app's own can't be loaded. */
export function useAppFonts(loading: Promise<void>) {
  const [isSettled, setIsSettled] = useState(false);

  useEffect(() => {
    // the first answers can come in while the screens are being built
    const settle = () => startTransition(() => setIsSettled(true));
    loading.catch(captureException).finally(settle);
  }, []);

  return isSettled;
}
