import { startTransition, useEffect, useState } from 'react';

/** False until what the screen drew first is in sight: the rest of a long page can wait for that. */
export function useIsPainted() {
  const [isPainted, setIsPainted] = useState(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const frame = requestAnimationFrame(() => {
      // the frame itself comes after this callback
      timer = setTimeout(() => startTransition(() => setIsPainted(true)));
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, []);

  return isPainted;
}
