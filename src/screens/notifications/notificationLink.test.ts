/*
 * Runs parseUrlAndNavigate over a table of links, with openRoute replaced by a mock and a new
 * navigateToHref for each case. A case names the route that is expected, or undefined if the link
 * must reach navigateToHref unchanged.
 */
import { ScreenNamesEnum } from '@/config/screenNames';
import { settings } from '@/platform/settings';
import { openRoute } from '@/routes/openRoute';
import { parseUrlAndNavigate } from './notificationLink';

jest.mock('@/routes/openRoute', () => ({ openRoute: jest.fn() }));

const { SUBCATEGORY_AD, SELLER_PROFILE, BLOG_ELEMENT } = ScreenNamesEnum;
const site = `https://${settings.SITE_HOST}`;

it.each([
  [`${site}/ro/812`, [SUBCATEGORY_AD, { id: '812' }]],
  [`${site}/812`, [SUBCATEGORY_AD, { id: '812' }]],
  [`${site}/ru/812abc`, [SUBCATEGORY_AD, { id: '812' }]],
  [`https://other.example/?next=${site}/ru/812`, [SUBCATEGORY_AD, { id: '812' }]],
  [`${site}/ru/profile/ana-maria_7`, [SELLER_PROFILE, { userLogin: 'ana-maria_7' }]],
  [`${site}/ru/blog/55`, [BLOG_ELEMENT, { itemId: '55' }]],
  [`${site}/ro/profile/ana`, undefined],
  [`http://${settings.SITE_HOST}/ru/812`, undefined],
  [`https://m.${settings.SITE_HOST}/ru/812`, undefined],
  [`https://${settings.SITE_HOST.replaceAll('.', 'x')}/ru/812`, undefined],
])('%s', (link, route) => {
  // The mock belongs to the module and outlives a case, so the calls of earlier links would
  // otherwise be counted here.
  jest.mocked(openRoute).mockClear();
  const navigateToHref = jest.fn();
  parseUrlAndNavigate(link, navigateToHref);
  // Comparing the complete list of calls also catches a link that is opened twice or in both ways.
  expect(jest.mocked(openRoute).mock.calls).toEqual(route ? [route] : []);
  expect(navigateToHref.mock.calls).toEqual(route ? [] : [[link]]);
});
