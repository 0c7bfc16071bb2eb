/*
 * Gives `isConnected` a made-up network state and Android version per row, and checks whether that
 * counts as connected.
 */
import { getNetworkStateAsync, type NetworkState, NetworkStateType } from 'expo-network';
// biome-ignore lint/style/noRestrictedImports: for Android's version
import { Platform } from 'react-native';
import { isConnected } from './reachability';

// Only the query is replaced: the rows and the tested code both need the real `NetworkStateType`.
jest.mock('expo-network', () => ({
  ...jest.requireActual('expo-network'),
  getNetworkStateAsync: jest.fn(),
}));

const { WIFI, NONE, UNKNOWN } = NetworkStateType;

// For the type "unknown" the version decides: 34 is at least 29 and counts as connected, 28
// doesn't, unless the internet is reachable as in the last row.
it.each<[string, number, NetworkState, boolean]>([
  ['a network', 34, { type: WIFI, isConnected: true, isInternetReachable: false }, true],
  ['none', 34, { type: NONE, isConnected: false, isInternetReachable: false }, false],
  ['a kind that Android can’t name', 34, { type: UNKNOWN, isConnected: false }, true],
  ['none on Android 9', 28, { type: UNKNOWN, isConnected: false, isInternetReachable: false }, false],
  ['a kind without a name there', 28, { type: UNKNOWN, isConnected: false, isInternetReachable: true }, true],
])('%s', async (_, version, state, expected) => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version as never);
  jest.mocked(getNetworkStateAsync).mockResolvedValue(state);
  expect(await isConnected()).toBe(expected);
});
