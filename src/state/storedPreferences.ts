/*
 * Keeps the theme and two view-type flags in `secureStorage`, as strings under one key each. A
 * stored value that isn't recognised counts as not chosen.
 */
import {
  LIST_VIEW_TYPE_STORAGE_KEY,
  THEME_STORAGE_KEY,
  WORK_VIEW_TYPE_STORAGE_KEY,
} from '@/config/storageKeys';
import { secureStorage } from '@/platform/secureStorage';
import type { AppTheme } from './contexts';

/**
 * Typed wider than its entries so that `includes` accepts whatever was stored, while `satisfies`
 * still checks the entries.
 */
const themes: (string | null)[] = ['system', 'light', 'dark'] satisfies AppTheme[];

/** Undefined if the user hasn't chosen a theme. */
export async function getUserDefinedTheme() {
  const stored = await secureStorage.getItem(THEME_STORAGE_KEY);
  return themes.includes(stored) ? (stored as AppTheme) : undefined;
}

export const setUserDefinedTheme = (theme: AppTheme) => secureStorage.setItem(THEME_STORAGE_KEY, theme);

const storedFlag = (key: string, byDefault: boolean) => ({
  read: async () => {
    // A failed read counts as nothing stored. With `byDefault` true, only 'false' then gives
    // false.
    const stored = await secureStorage.getItem(key).catch(() => null);
    return stored === 'true' || (stored !== 'false' && byDefault);
  },
  write: (value: boolean) => secureStorage.setItem(key, String(value)).catch(() => {}),
});

export const { read: getUserListViewType, write: setStoredUserListViewType } = storedFlag(
  LIST_VIEW_TYPE_STORAGE_KEY,
  true,
);
export const { read: getUserWorkViewType, write: setStoredUserWorkViewType } = storedFlag(
  WORK_VIEW_TYPE_STORAGE_KEY,
  false,
);
