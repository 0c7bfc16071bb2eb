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

/** If the phone doesn't know, it counts as connected, and a request will show. */
const isConnectedIn = ({ isConnected, isInternetReachable, type }: NetworkState) =>
  isConnected !== false ||
  !!isInternetReachable ||
  (type === NetworkStateType.UNKNOWN && Number(Platform.Version) >= TELLS_UNKNOWN_FROM_NONE);

/** Calls the listener when the phone has connected to a network, also when it changes from one to another. */
export const onConnected = (listener: () => void) => {
  const subscription = addNetworkStateListener((state) => {
    if (isConnectedIn(state)) listener();
  });
  return () => subscription.remove();
};

/** True until the phone reports that it is offline. */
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

/** Whether the phone has a network now. */
export const isConnected = async () => {
  return isConnectedIn(await getNetworkStateAsync().catch((): NetworkState => ({})));
};

/** Resolves as soon as the phone has a network. */
export const untilConnected = async () => {
  if (await isConnected()) return;
  await new Promise<void>((resolve) => {
    const stop = onConnected(() => {
      stop();
      resolve();
    });
  });
};
