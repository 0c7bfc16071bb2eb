import { ScreenNamesEnum as Route } from '@/config/screenNames';
import type { ScreenParams } from '@/config/screenParams';

const ownId = '90100097';
const adIds = [ownId];

/** What screens need to show more than that they were opened with nothing. */
export const paramsOf: { [Name in keyof ScreenParams]?: ScreenParams[Name] } = {
  [Route.SUBCATEGORY_AD]: { id: '90100145' },
  [Route.SUBCATEGORY_AD_PHOTO]: { imageItems: ['a.jpg', 'b.jpg'], sliderIndex: 1 },
  [Route.PHONES_TO_CALL_MODAL]: { phones: ['37369555447'] },
  [Route.MAP_AD_VIEW]: { centerCoordinates: [28.841, 47.023], tooltipText: 'str. Mihai Eminescu 12' },
  [Route.SELLER_PROFILE]: { userLogin: 'casa-noua', screen: 'reviews' },
  [Route.COMPANY_PAGE]: { companyId: 'c0a70000-0000-4000-8000-000000000003' },
  [Route.SELECT_SUBCATEGORY]: { categoryUrl: 'transport' },
  [Route.SUPER_APPS_SCREEN]: { appName: 'quenta' },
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
};

/** They edit a form that is open below them, and are nothing without it. */
export const partsOfForms = [
  Route.MAP,
  Route.FILTERS_MODAL_OPTIONS,
  Route.FILTERS_MODAL_AND,
  Route.FILTERS_MODAL_OR,
  Route.CREATION_DROP_DOWN_PAGE,
  Route.CREATION_FEATURES_PAGE,
];
