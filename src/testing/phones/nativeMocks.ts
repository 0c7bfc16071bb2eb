// Mocks of native code, which doesn't exist in tests. Everything that renders comes from the real libraries.

jest.mock('react-native/Libraries/TurboModule/TurboModuleRegistry', () => {
  const registry = jest.requireActual('react-native/Libraries/TurboModule/TurboModuleRegistry');
  const answerOf = (member: string | symbol) => {
    // an awaited module must not look like a promise
    if (typeof member === 'symbol' || member === 'then') return undefined;
    if (member === 'getConstants') return () => ({});
    return member.startsWith('on') ? () => ({ remove() {} }) : async () => null;
  };
  const silentModule = new Proxy({}, { get: (_, member) => answerOf(member) });
  return { ...registry, getEnforcing: (name: string) => registry.get(name) ?? silentModule };
});

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));

jest.mock('@/platform/initialMetrics', () => ({
  initialMetrics: {
    frame: { x: 0, y: 0, width: 390, height: 844 },
    insets: { top: 47, bottom: 34, left: 0, right: 0 },
  },
}));

// lists only render the rows that fit their measured size
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: () => ({ x: 0, y: 0, width: 390, height: 844 }),
  measureFirstChildLayout: () => ({ x: 0, y: 0, width: 390, height: 844 }),
  measureItemLayout: () => ({ x: 0, y: 0, width: 390, height: 100 }),
}));

const mockListener = () => ({ remove() {} });

jest.mock('expo-network', () => ({
  NetworkStateType: {},
  getNetworkStateAsync: async () => ({ isConnected: true }),
  addNetworkStateListener: mockListener,
}));

jest.mock('expo-quick-actions', () => ({ setItems: async () => {}, addListener: mockListener }));

jest.mock('expo-navigation-bar', () => ({ NavigationBar: { setStyle() {}, setHidden() {} } }));

jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  IosAuthorizationStatus: {},
  setNotificationChannelAsync: async () => null,
  requestPermissionsAsync: async () => ({ granted: true }),
  getPermissionsAsync: async () => ({ granted: true }),
  addPushTokenListener: mockListener,
  getLastNotificationResponse: () => null,
  addNotificationResponseReceivedListener: mockListener,
  setBadgeCountAsync: async () => true,
  dismissAllNotificationsAsync: async () => {},
}));

globalThis.requestIdleCallback = (work) => Number(setTimeout(work));

globalThis.WebSocket = class {
  send() {}
  close() {}
} as unknown as typeof WebSocket;

// the preset's own mock answers in a format that React Native no longer uses
jest.mock('react-native/Libraries/Image/NativeImageLoaderAndroid', () => ({
  __esModule: true,
  default: { prefetchImage: async () => true, getSize: async () => ({ width: 320, height: 240 }) },
}));
jest.mock('react-native/Libraries/Image/NativeImageLoaderIOS', () => ({
  __esModule: true,
  default: { prefetchImage: async () => true, getSize: async () => [320, 240] },
}));

// the app renders by itself, as on a phone: the test doesn't wrap its updates in `act`
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
