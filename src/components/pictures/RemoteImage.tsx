import { Image, type ImageProps } from 'expo-image';
import { useEffect, useState } from 'react';
import { useIsConnected } from '@/platform/reachability';
import { useEffectEvent } from '@/platform/useEffectEvent';

/** Milliseconds before each further try. */
export const PAUSES = [1000, 4000, 16_000];

type Props = Omit<ImageProps, 'source'> & { source?: string | null };

/**
 * A picture from a server. One that got lost on the way is asked for again: its place would stay empty for good. A row that
 * is used again for something else doesn't show the former picture.
 */
export function RemoteImage({ source, onError, ...image }: Props) {
  // a row that is reused for another picture begins anew
  const [latest, setLatest] = useState({ source, tries: 0, hasFailed: false });
  const { tries, hasFailed } = latest.source === source ? latest : { tries: 0, hasFailed: false };
  const pause = hasFailed ? PAUSES[tries] : undefined;

  return (
    <>
      <Image
        key={tries}
        recyclingKey={source}
        // what it shows is told beside it
        accessibilityLabel=""
        {...image}
        source={source}
        onError={(event) => {
          onError?.(event);
          setLatest({ source, tries, hasFailed: true });
        }}
      />
      {pause !== undefined && (
        <Wait milliseconds={pause} onEnd={() => setLatest({ source, tries: tries + 1, hasFailed: false })} />
      )}
    </>
  );
}

/** Begins when there is a network. */
function Wait({ milliseconds, onEnd }: { milliseconds: number; onEnd: () => void }) {
  const isConnected = useIsConnected();
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    if (!isConnected) return;
    const timer = setTimeout(end, milliseconds);
    return () => clearTimeout(timer);
  }, [isConnected, milliseconds]);

  return null;
}
