import { RETRY_PAUSES } from '@/config/limits';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { useIsMounted } from './useIsMounted';
import { useRefetchOnScreenFocus } from './useRefetchOnScreenFocus';

/**
 * Asks anew each time the user comes back, and again when that fails: who has just topped up the wallet would read that
 * it is still empty, and pay a second time.
 */
export function useFreshOnReturn(ask: () => Promise<unknown>, { skip = false } = {}) {
  const isMounted = useIsMounted();

  const askUntilAnswered = async ([pause, ...pauses]: number[]) => {
    try {
      await ask();
    } catch {
      if (!pause) return;
      setTimeout(() => {
        if (isMounted.current) askUntilAnswered(pauses);
      }, pause);
    }
  };

  useRefetchOnScreenFocus(
    useEffectEvent(() => {
      if (!skip) askUntilAnswered(RETRY_PAUSES);
    }),
  );
}
