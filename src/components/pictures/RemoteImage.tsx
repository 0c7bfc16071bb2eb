import { Image, type ImageProps } from 'expo-image';
import { useState } from 'react';
import { waitForRetry } from './waitForRetry';

type Props = Omit<ImageProps, 'source'> & { source?: string | null };

/**
 * A picture from a server. If it fails to load it is retried, since its place would stay empty. In a reused list cell
 * the previous picture is hidden while the next one loads.
 */
export function RemoteImage({ source, onError, ...image }: Props) {
  const [lost, setLost] = useState({ source, tries: 0 });
  // another picture in a reused list cell gets its own retries
  const tries = lost.source === source ? lost.tries : 0;

  return (
    <Image
      key={tries}
      recyclingKey={source}
      // the text beside it describes it
      accessibilityLabel=""
      {...image}
      source={source}
      onError={async (event) => {
        onError?.(event);
        if (await waitForRetry(tries)) setLost({ source, tries: tries + 1 });
      }}
    />
  );
}
