import { useNetworkState } from 'expo-network';

/** True until the phone says otherwise. */
export const useIsConnected = () => useNetworkState().isConnected !== false;
