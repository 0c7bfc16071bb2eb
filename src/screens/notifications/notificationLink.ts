import { ScreenNamesEnum } from '@/config/screenNames';
import { settings } from '@/platform/settings';
import { openRoute } from '@/routes/openRoute';

const site = `https://${settings.SITE_HOST.replaceAll('.', '\\.')}`;
const advertLink = new RegExp(`${site}/(?:r[uo]/)?(\\d+)`);
const sellerLink = new RegExp(`${site}/ru/profile/([A-Za-z0-9_-]+)`);
const articleLink = new RegExp(`${site}/ru/blog/(\\d+)`);

/** Opens what a notification's link points to in the stack of the list; all other links go to `navigateToHref`. */
export function parseUrlAndNavigate(link: string, navigateToHref: (url: string) => void) {
  const [, id] = advertLink.exec(link) ?? [];
  if (id) return openRoute(ScreenNamesEnum.SUBCATEGORY_AD, { id });
  const [, userLogin] = sellerLink.exec(link) ?? [];
  if (userLogin) return openRoute(ScreenNamesEnum.SELLER_PROFILE, { userLogin });
  const [, itemId] = articleLink.exec(link) ?? [];
  if (itemId) return openRoute(ScreenNamesEnum.BLOG_ELEMENT, { itemId });
  return navigateToHref(link);
}
