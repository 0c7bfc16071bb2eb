import {
  addNetworkStateListener,
  getNetworkStateAsync,
  type NetworkState,
  NetworkStateType,
} from 'expo-network';
import { useEffect, useState } from 'react';
// biome-ignore lint/style/noRestrictedImports: for Android's version
import { Platform } from 'react-native';

/** Android 10. Before it, a phone without a network reports the type "unknown" too. */
const TELLS_UNKNOWN_FROM_NONE = 29;

/** If the phone can't tell, it counts as connected: a request finds out. */
const isConnectedIn = ({ isConnected, isInternetReachable, type }: NetworkState) =>
  isConnected !== false ||
  !!isInternetReachable ||
  (type === NetworkStateType.UNKNOWN && Number(Platform.Version) >= TELLS_UNKNOWN_FROM_NONE);

/** Told whenever the phone has found a network, or another one. */
export const onConnected = (listener: () => void) => {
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
  return isConnectedIn(await getNetworkStateAsync().catch((): NetworkState => ({})));
};

/** Settles as soon as a request could leave the phone. */
export const untilConnected = async () => {
  if (await isConnected()) return;
  await new Promise<void>((resolve) => {
    const stop = onConnected(() => {
      stop();
      resolve();
    });
  });
};
