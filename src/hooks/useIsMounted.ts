import { useEffect, useRef } from 'react';

/** Tells answers that come late whether their component is still there. */
export function useIsMounted() {
  const isMounted = useRef(true);

  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  return isMounted;
}
