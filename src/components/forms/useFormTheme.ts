import { useScreensTheme } from '@/platform/account/AuthProvider';
import type { AuthClientTheme } from '@/theme/createAuthClientTheme';

/** The styles of the sign-in and account forms, as passed to `AuthProvider`. */
export const useFormTheme = () => useScreensTheme() as AuthClientTheme;
