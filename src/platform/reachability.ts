import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { useEffect, useState } from 'react';

const isConnectedIn = ({ isConnected }: NetworkState) => isConnected !== false;

/** Told whenever the phone has found a network, or another one. */
export const onNetwork = (listener: () => void) => {
  const subscription = addNetworkStateListener((state) => {
    if (isConnectedIn(state)) listener();
  });
  return () => subscription.remove();
};

/** True until the phone says otherwise. Draws the caller again only when that changes. */
export function useIsConnected() {
  const [isConnected, setIsConnected] = useState(true);

  useEffect(() => {
    const take = (state: NetworkState) => setIsConnected(isConnectedIn(state));
    getNetworkStateAsync().then(take, () => {});
    const listener = addNetworkStateListener(take);
    return () => listener.remove();
  }, []);

  return isConnected;
}

/** Whether a request could leave the phone now. */
export const isConnected = async () => {
  const { isConnected: isThere } = await getNetworkStateAsync().catch((): NetworkState => ({}));
  return isThere !== false;
};

/** Settles as soon as a request could leave the phone. */
export const untilConnected = async () => {
  if (await isConnected()) return;
  await new Promise<void>((resolve) => {
    const stop = onNetwork(() => {
      stop();
      resolve();
    });
  });
};
