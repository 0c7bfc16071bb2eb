/*
 * Matches a link against three patterns in turn and opens the screen of the first that fits, with
 * the captured part as its parameter.
 */
import { ScreenNamesEnum } from '@/config/screenNames';
import { settings } from '@/platform/settings';
import { openRoute } from '@/routes/openRoute';

/**
 * The dots of the host are escaped, since an unescaped one would match any character.
 */
const site = `https://${settings.SITE_HOST.replaceAll('.', '\\.')}`;
/**
 * The language is optional and the match ends with the digits: /ru/812abc and /812 both give 812.
 */
const advertLink = new RegExp(`${site}/(?:r[uo]/)?(\\d+)`);
const sellerLink = new RegExp(`${site}/ru/profile/([A-Za-z0-9_-]+)`);
const articleLink = new RegExp(`${site}/ru/blog/(\\d+)`);

/** Opens adverts, sellers and articles above the list of notifications. All other links go to `navigateToHref`. */
export function parseUrlAndNavigate(link: string, navigateToHref: (url: string) => void) {
  // exec returns null without a match; the empty array then leaves id undefined and the next
  // pattern is tried.
  const [, id] = advertLink.exec(link) ?? [];
  if (id) return openRoute(ScreenNamesEnum.SUBCATEGORY_AD, { id });
  const [, userLogin] = sellerLink.exec(link) ?? [];
  if (userLogin) return openRoute(ScreenNamesEnum.SELLER_PROFILE, { userLogin });
  const [, itemId] = articleLink.exec(link) ?? [];
  if (itemId) return openRoute(ScreenNamesEnum.BLOG_ELEMENT, { itemId });
  return navigateToHref(link);
}
