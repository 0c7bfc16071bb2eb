import { useEffectEvent } from '@/platform/useEffectEvent';
import { useFolded } from './useFolded';
import { useRefetchOnScreenFocus } from './useRefetchOnScreenFocus';

/**
 * Asks anew each time the user comes back, and again when that fails: who has just topped up the wallet would read that
 * it is still empty, and pay a second time.
 */
export function useFreshOnReturn(ask: () => Promise<unknown>, { skip = false } = {}) {
  const askUntilAnswered = useFolded(ask);

  useRefetchOnScreenFocus(
    useEffectEvent(() => {
      if (!skip) askUntilAnswered();
    }),
  );
}
