import { Image, type ImageProps } from 'expo-image';
import { useState } from 'react';
import { waitForRetry } from './waitForRetry';

type Props = Omit<ImageProps, 'source'> & { source?: string | null };

/**
 * A picture from a server. One that got lost on the way is asked for again: its place would stay empty for good. A row
 * that is used again for something else doesn't show the former picture.
 */
export function RemoteImage({ source, onError, ...image }: Props) {
  const [lost, setLost] = useState({ source, tries: 0 });
  // a row that is reused for another picture begins anew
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
