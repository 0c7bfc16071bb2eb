import type { ApolloClient } from '@apollo/client';
import { captureException } from '@/platform/errorReporter';
import { firstScreenShown } from '@/platform/firstScreen';
import { loadFonts } from '@/platform/fonts';
import { prefetchHome } from '@/screens/home/requests';
import type { AppTheme } from '@/state/contexts';
import { getUserDefinedTheme } from '@/state/storedPreferences';
import { firstFonts, laterFonts } from '@/theme/fontFaces';
import { runFirstScreen } from './firstScreen';

/** Milliseconds that the first drawing waits for its contents; slower ones are drawn when they come. */
const PATIENCE = 100;

export type Start = { theme: AppTheme };

async function prepareHome(client: ApolloClient<object>) {
  const { answered } = await prefetchHome(client);
  // the requests go first, and the screen's code runs while they are on their way
  setTimeout(runFirstScreen);
  await answered;
}

/** Asks for all that the first screen shows, so that it can be drawn once and whole. Never fails. */
export async function prepareStart(client: ApolloClient<object>): Promise<Start> {
  const contents = prepareHome(client).catch(() => {});
  firstScreenShown.then(() => loadFonts(laterFonts)).catch(captureException);
  const [theme] = await Promise.all([
    getUserDefinedTheme().catch(() => undefined),
    // the system's fonts will do when the app's own can't be loaded
    loadFonts(firstFonts).catch(captureException),
    Promise.race([contents, new Promise((resolve) => setTimeout(resolve, PATIENCE))]),
  ]);
  return { theme: theme ?? 'system' };
}
