import AsyncStorage from '@react-native-async-storage/async-storage';

type KeyValueStorage = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
};

/** Shared by all users of this phone. One user's data goes to `userStorage` (`src/platform/account/userScope.ts`). */
export const phoneStorage: KeyValueStorage = AsyncStorage;

/** A stored value, or `null` if there is none or it can't be read. */
export async function readStored(key: string) {
  try {
    return JSON.parse((await phoneStorage.getItem(key)) ?? 'null');
  } catch {
    return null;
  }
}
