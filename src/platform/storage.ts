import AsyncStorage from '@react-native-async-storage/async-storage';

type KeyValueStorage = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
};

/** For what belongs to the phone, whoever uses it. One person's own goes to `keptOfPerson` (`src/platform/account/own.ts`). */
export const phoneStorage: KeyValueStorage = AsyncStorage;

/** A stored value, or nothing when there is none or it can't be read. */
export async function readStored(key: string) {
  try {
    return JSON.parse((await phoneStorage.getItem(key)) ?? 'null');
  } catch {
    return null;
  }
}
