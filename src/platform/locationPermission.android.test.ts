// biome-ignore lint/correctness/useReactNativePlatformComponents: what is tested runs on Android only
import { PermissionsAndroid } from 'react-native';
import { askForLocation } from './locationPermission.android';

// what the test's transformer makes of `react-native`
jest.mock('react-native-web/dist/index', () => ({
  PermissionsAndroid: {
    PERMISSIONS: { ACCESS_COARSE_LOCATION: 'coarse', ACCESS_FINE_LOCATION: 'fine' },
    RESULTS: { DENIED: 'denied' },
    check: jest.fn(),
    requestMultiple: jest.fn(),
  },
}));

// A row holds the permissions already granted, the answers to the request and the expected result.
// Where the answers are undefined, no request may be made. A refusal of the precise position alone
// gives false, while 'never_ask_again' for both gives true, because only 'denied' counts as a
// refusal.
it.each([
  [['coarse', 'fine'], undefined, true],
  [['coarse'], { coarse: 'granted', fine: 'denied' }, false],
  [[], { coarse: 'granted', fine: 'granted' }, true],
  [[], { coarse: 'never_ask_again', fine: 'never_ask_again' }, true],
])('with %j granted and the answers %j says %s', async (granted, answers, isAllowed) => {
  jest
    .mocked(PermissionsAndroid.check)
    .mockImplementation(async (name) => (granted as string[]).includes(name));
  // The reset also clears the calls of earlier rows, otherwise the count expected below would be
  // wrong.
  jest
    .mocked(PermissionsAndroid.requestMultiple)
    .mockReset()
    .mockResolvedValue(answers as never);
  expect(await askForLocation()).toBe(isAllowed);
  expect(PermissionsAndroid.requestMultiple).toHaveBeenCalledTimes(answers ? 1 : 0);
});
