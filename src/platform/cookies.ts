import * as ReactNative from 'react-native';

// part of the toolkit, but missing from its public types
const { Networking } = ReactNative as unknown as {
  Networking: { clearCookies(callback: (cleared: boolean) => void): void };
};

export const clearCookies = () => new Promise<void>((resolve) => Networking.clearCookies(() => resolve()));
