import { whenSignedIn } from '@/account/whenSignedIn';
import { stateFromLink } from '@/config/linking';
import { ScreenNamesEnum } from '@/config/screenNames';
import { whenNavigationReady } from '@/routes/navigationRef';
import { openPath } from '@/routes/openRoute';
import { screenOfState } from '@/routes/screenOfState';

/** Opens the chat from outside the app, where it isn't known who is signed in before the screens exist. */
export const openChatWhenSignedIn = (open: () => void) => whenNavigationReady(() => whenSignedIn(open));

/** Opens the screen that the site's or the app's own address stands for, if there is one. */
export function openLink(url: string) {
  const screen = screenOfState(stateFromLink(url));
  if (!screen) return;
  const open = () => openPath(screen.path, screen.params, screen.linkPath);
  if (screen.path.includes(ScreenNamesEnum.MESSAGES_TAB)) openChatWhenSignedIn(open);
  else open();
}
