import type { ApolloClient } from '@apollo/client';
import { captureException } from '@/platform/errorReporter';
import { firstScreenShown } from '@/platform/firstScreen';
import { loadFonts } from '@/platform/fonts';
import { prefetchHome } from '@/screens/home/requests';
import type { AppTheme } from '@/state/contexts';
import { getUserDefinedTheme } from '@/state/storedPreferences';
import { firstFonts, laterFonts } from '@/theme/fontFaces';
import { runFirstScreen } from './firstScreen';

/** How many milliseconds the first rendering waits for its data. Later data is rendered when it arrives. */
const PATIENCE = 100;

export type Start = { theme: AppTheme };

async function prepareHome(client: ApolloClient<object>) {
  const { answered } = await prefetchHome(client);
  // the screen's code runs while the requests are pending
  setTimeout(runFirstScreen);
  await answered;
}

/** Loads the data of the first screen, so that it is rendered once and complete. Never rejects. */
export async function prepareStart(client: ApolloClient<object>): Promise<Start> {
  const contents = prepareHome(client).catch(() => {});
  firstScreenShown.then(() => loadFonts(laterFonts)).catch(captureException);
  const [theme] = await Promise.all([
    getUserDefinedTheme().catch(() => undefined),
    // if the app's fonts can't be loaded, the system's are used
    loadFonts(firstFonts).catch(captureException),
    Promise.race([contents, new Promise((resolve) => setTimeout(resolve, PATIENCE))]),
  ]);
  return { theme: theme ?? 'system' };
}
