/*
 * Gives tests what they need to open screens with something to show. One table maps routes to
 * parameters; the other names, for pages that depend on a form, a function that opens the form and
 * the text of the button that leads on. The table only holds these functions, so no state changes
 * until one is called. Each then writes the advert's variables or the search first and opens its
 * screen by name.
 */
import { initialCreationVars } from '@/config/adForm';
import { ScreenNamesEnum as Route } from '@/config/screenNames';
import type { ScreenParams } from '@/config/screenParams';
import { openByName } from '@/navigation/openByName';
import { setAdFormVars } from '@/state/adForm';
import { beginSearch } from '@/state/filters';

/**
 * Shared by the screens about the user's own advert, so a new id here moves them all together.
 */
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

const choiceOf = (id: number) => ({ id, title: '', url: '' });

const openAdvertForm = (category: number, subcategory: number) => {
  // The initial variables are spread first, so the two choices replace the category and
  // subcategory in them.
  setAdFormVars({
    ...initialCreationVars,
    category: choiceOf(category),
    subcategory: choiceOf(subcategory),
  });
  // Opened after the variables are set, so that the form doesn't start from those of an earlier
  // entry.
  openByName(Route.AD_FORM_ALL_STEPS);
};

const openFilters = (category: number, subcategory: number) => {
  // The search gets bare ids, while the advert form gets choices with a title and a url.
  beginSearch({ category: { id: category }, subcategory: { id: subcategory } });
  openByName(Route.FILTERS);
};

/**
 * Category first, then subcategory: openAdvertForm(...cars) passes 658 and 659. Without `as const`
 * these would be arrays of unknown length, which TypeScript refuses to spread into two parameters.
 */
const cars = [658, 659] as const;
const flats = [270, 1404] as const;

/** The filters' button doesn't lead there in this test; browsers' journeys go there. */
export const leftOut = [Route.FILTERS_MODAL_OPTIONS];

type PartOfForm = { page: Route; openForm: () => void; button: string };

/** Pages that edit a form that is open below them, and are nothing without it; a button of the form opens each. */
export const partsOfForms: PartOfForm[] = [
  { page: Route.CREATION_DROP_DOWN_PAGE, openForm: () => openAdvertForm(...cars), button: 'Marca' },
  { page: Route.CREATION_FEATURES_PAGE, openForm: () => openAdvertForm(...cars), button: 'Dotări' },
  { page: Route.MAP, openForm: () => openAdvertForm(...flats), button: 'Adaugă adresa' },
  { page: Route.FILTERS_MODAL_AND, openForm: () => openFilters(...cars), button: 'Dotări' },
  { page: Route.FILTERS_MODAL_OR, openForm: () => openFilters(...flats), button: 'Facilități' },
];
