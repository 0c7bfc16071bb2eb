/*
 * Names the screens that a test can open one by one, and the parameters with which they have
 * something to show. `everyRoute` is what remains of the enum after the exclusions, so a route
 * added there is visited without a change here. If it needs parameters, it also needs an entry in
 * `paramsOf`: a route without one is opened with undefined. `ownId` has to belong to the account
 * that the phone test signs in with, 'ana'.
 */
import { ScreenNamesEnum as Route } from '../config/screenNames';

/**
 * The phone test doesn't need these in the list to see the home screen: it starts there, and
 * returns to `Route.HOME` after each screen it visits.
 */
const homes = [Route.MAIN_TABS, Route.HOME_TAB, Route.HOME, Route.MAINTENANCE_WORKS];
/** They show nothing themselves: they open the page of their link, or the home screen. */
const redirects = [Route.NOT_FOUND_BY_LINKS, Route.DEEPLINK_NAVIGATION];

/** All screens that open above the home screen. */
export const everyRoute = Object.values(Route).filter((name) => ![...homes, ...redirects].includes(name));

/** One of Ana's adverts, without any paid service. */
export const ownId = '90100097';
/**
 * For the booster's confirmation, which takes a list of ids where the other screens of an own
 * advert take a single one.
 */
const adIds = [ownId];

/** The parameters with which screens show content. */
export const paramsOf: Partial<Record<Route, { [name: string]: unknown }>> = {
  [Route.MESSAGE_USER]: { contactUserId: 'casa-noua', title: 'casa-noua' },
  [Route.HISTORY_EVENT_DETAILS]: { eventTitle: 'event_details', date: 1_768_464_000 },
  [Route.HISTORY_EVENT]: { eventTitle: 'event_details', date: '01/15/2026, 10:00:00' },
  [Route.SUBCATEGORY_AD]: { id: '90100145' },
  [Route.SUBCATEGORY_AD_PHOTO]: { imageItems: ['a.jpg', 'b.jpg'], sliderIndex: 1 },
  [Route.PHONES_TO_CALL_MODAL]: { phones: ['37369555447'] },
  [Route.MAP_AD_VIEW]: { centerCoordinates: [28.841, 47.023], tooltipText: 'str. Mihai Eminescu 12' },
  [Route.SELLER_PROFILE]: { userLogin: 'casa-noua', screen: 'reviews' },
  [Route.COMPANY_PAGE]: { companyId: 'c0a70000-0000-4000-8000-000000000003' },
  [Route.SELECT_SUBCATEGORY]: { categoryUrl: 'transport' },
  [Route.SUPER_APPS_SCREEN]: { appName: 'quenta' },
  [Route.BUSINESS_TARIFFS]: { appName: 'business-tariffs' },
  [Route.WEB_VIEW]: { url: 'about:blank', title: 'rules' },
  [Route.BLOG_ELEMENT]: { itemId: '23' },
  [Route.PROJECT_POLICY_PAGE]: { path: 'rules', title: 'rules' },
  [Route.CADASTRAL_BUY]: { id: '90100179' },
  [Route.WIDE_CARD]: { id: ownId },
  [Route.EDIT_PACKAGES]: { id: ownId },
  [Route.HIGHLIGHT_AD]: { id: ownId },
  [Route.BLOCK_ADS]: { id: ownId },
  [Route.PREVIEW_FINAL]: { adId: ownId },
  [Route.BOOSTER_PREVIEW]: { adId: ownId },
  [Route.MY_AD_BOOSTER_CONFIRM]: { adIds, dailyLimit: 10, clickPrice: 1, period: 7, republish: false },
  [Route.AD_STATISTIC]: { id: ownId },
  [Route.AD_STATISTIC_SIMPLE]: { id: ownId },
  [Route.AD_STATISTIC_BOOSTER]: { id: ownId },
  [Route.AD_STATISTIC_DAY]: { id: ownId, date: '2026-01-15' },
  [Route.AD_EVENT_HISTORY]: { id: ownId },
  [Route.SUCCESS_PAGE]: {
    headerTitle: 'confirm',
    type: 'success',
    pageTitle: 'thanks',
    pageDescription: 'auto_republication_deactivate',
    buttonText: 'my_ads',
  },
};
