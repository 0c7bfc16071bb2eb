// biome-ignore lint/style/noRestrictedImports: this is where it is read
import { Platform } from 'react-native';

// The browser stands in for an Android phone, or for an iPhone with `?os=ios` in the address.
const browserSystem = () =>
  new URLSearchParams(globalThis.location?.search ?? '').get('os') === 'ios' ? 'ios' : 'android';

export const isWeb = Platform.OS === 'web';

export const OS: 'ios' | 'android' =
  Platform.OS === 'ios' || Platform.OS === 'android' ? Platform.OS : browserSystem();
