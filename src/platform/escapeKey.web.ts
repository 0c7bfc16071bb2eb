import { useEffect } from 'react';
import { openWindows } from './browserBack.web';
import { useEffectEvent } from './useEffectEvent';

/** For a screen that looks like a window: the Escape key closes it. */
export function useEscapeKey(close: () => void) {
  const onEscape = useEffectEvent(close);

  useEffect(() => {
    const listen = ({ key }: KeyboardEvent) => {
      if (key === 'Escape' && !openWindows().length) onEscape();
    };
    document.addEventListener('keyup', listen);
    return () => document.removeEventListener('keyup', listen);
  }, []);
}
