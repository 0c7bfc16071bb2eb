import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { useEffect, useState } from 'react';

/** True until the phone says otherwise. Draws the caller again only when that changes. */
export function useIsConnected() {
  const [isConnected, setIsConnected] = useState(true);

  useEffect(() => {
    const take = (state: NetworkState) => setIsConnected(state.isConnected !== false);
    getNetworkStateAsync().then(take, () => {});
    const listener = addNetworkStateListener(take);
    return () => listener.remove();
  }, []);

  return isConnected;
}
