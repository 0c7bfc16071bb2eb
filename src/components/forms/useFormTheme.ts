import { useScreensTheme } from '@/platform/account/AuthProvider';
import type { AuthClientTheme } from '@/theme/createAuthClientTheme';

/** The styles that the app's shell gave to the account client. */
export const useFormTheme = () => useScreensTheme() as AuthClientTheme;
