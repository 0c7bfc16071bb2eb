/*
 * Carries out what `linkTarget` decides about a pressed link, with one case for each kind; a new
 * kind needs its own case here, or its links would do nothing.
 */
import type { ChatMessage } from '@/api/rest/chat';
import { ScreenNamesEnum as Route } from '@/config/screenNames';
import { openExternal } from '@/routes/openExternal';
import { openRoute } from '@/routes/openRoute';
import { openRules } from '@/routes/openRules';
import { setSuspectUrlModalState } from '@/state/chat';
import { linkTarget } from './linkTarget';

export function openMessageLink(url: string, message: ChatMessage) {
  const target = linkTarget(url, message);
  switch (target.kind) {
    case 'warning':
      // Nothing opens yet: `SuspectUrlModal` reads this state and opens `url` only if the user
      // insists.
      return setSuspectUrlModalState({ visibility: true, url, domain: target.domain });
    case 'article':
      return openRoute(Route.BLOG_ELEMENT, { url: target.address, itemId: '' });
    case 'rules':
      return openRules();
    case 'reviews':
      return openRoute(Route.SELLER_PROFILE, { screen: 'reviews', userLogin: target.login });
    case 'advert':
      return openRoute(Route.SUBCATEGORY_AD, { id: target.id });
    case 'browser':
      return openExternal(url);
  }
}
