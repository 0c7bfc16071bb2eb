import { afterSignIn } from '@/account/requireSignIn';
import { isSitePage, navigationContainerLinking, stateFromLink } from '@/config/linking';
import { whenNavigationReady } from '@/routes/navigationRef';
import { openExternal } from '@/routes/openExternal';
import { openPath } from '@/routes/openRoute';
import { screenOfState } from '@/routes/screenOfState';
import { provideSignInGate } from '@/routes/signInGate';
import { leadsToSignedIn } from './routes';

/** For links and pushes: until the screens exist it isn't known who is signed in. */
export const openAfterSignIn = (open: () => void) => whenNavigationReady(() => afterSignIn(open));

const openBehindSignIn = (path: readonly string[], open: () => void) => {
  if (leadsToSignedIn(path)) openAfterSignIn(open);
  else open();
};

/** Opens the screen for an address of the site or the app. If there is none, opens the site's page. */
function openLink(url: string) {
  const screen = screenOfState(stateFromLink(url));
  if (screen) openBehindSignIn(screen.path, () => openPath(screen.path, screen.params, screen.linkPath));
  else if (isSitePage(url)) openExternal(url);
}

/**
 * Links don't go through the container's own linking: it drops those that arrive before the screens exist, and in the
 * browser it would write all parameters into the page's address. The system reports each link only once, so call this at
 * the start.
 */
export function listenToLinks() {
  // links in the app's own contents use the same check
  provideSignInGate(openBehindSignIn);
  return navigationContainerLinking.subscribe(openLink);
}

/** The link that started the app. */
export const openFirstLink = () =>
  navigationContainerLinking.getInitialURL().then((url) => {
    if (url) openLink(url);
  });
