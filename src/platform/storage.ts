import AsyncStorage from '@react-native-async-storage/async-storage';

type KeyValueStorage = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
};

export const storage: KeyValueStorage = AsyncStorage;

/** A stored value, or nothing when there is none or it can't be read. */
export async function readStored(key: string) {
  try {
    return JSON.parse((await storage.getItem(key)) ?? 'null');
  } catch {
    return null;
  }
}
