import { startTransition, useEffect, useState } from 'react';

/** False until the component's first rendering is painted. The lower part of a long page can wait for it. */
export function useIsPainted() {
  const [isPainted, setIsPainted] = useState(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const frame = requestAnimationFrame(() => {
      // the frame is painted after this callback
      timer = setTimeout(() => startTransition(() => setIsPainted(true)));
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, []);

  return isPainted;
}
