import { initialCreationVars } from '@/config/adForm';
import { ScreenNamesEnum as Route } from '@/config/screenNames';
import { openByName } from '@/navigation/openByName';
import { setAdFormVars } from '@/state/adForm';
import { beginSearch } from '@/state/filters';

const choiceOf = (id: number) => ({ id, title: '', url: '' });

const openAdvertForm = (category: number, subcategory: number) => {
  setAdFormVars({
    ...initialCreationVars,
    category: choiceOf(category),
    subcategory: choiceOf(subcategory),
  });
  openByName(Route.AD_FORM_ALL_STEPS);
};

const openFilters = (category: number, subcategory: number) => {
  beginSearch({ category: { id: category }, subcategory: { id: subcategory } });
  openByName(Route.FILTERS);
};

const cars = [658, 659] as const;
const flats = [270, 1404] as const;

/** This test can't press the button that opens it. The journeys in the browser do. */
export const skipped = [Route.FILTERS_MODAL_OPTIONS];

type FormPage = { page: Route; openForm: () => void; button: string };

/** Pages that edit a part of the form below them. A button of the form opens them. */
export const formPages: FormPage[] = [
  { page: Route.CREATION_DROP_DOWN_PAGE, openForm: () => openAdvertForm(...cars), button: 'Marca' },
  { page: Route.CREATION_FEATURES_PAGE, openForm: () => openAdvertForm(...cars), button: 'Dotări' },
  { page: Route.MAP, openForm: () => openAdvertForm(...flats), button: 'Adaugă adresa' },
  { page: Route.FILTERS_MODAL_AND, openForm: () => openFilters(...cars), button: 'Dotări' },
  { page: Route.FILTERS_MODAL_OR, openForm: () => openFilters(...flats), button: 'Facilități' },
];

const story = { id: '90100006', title: 'BMW Seria 3', images: ['a.jpg'], userId: 'motors' };

/** Sheets that have no route of their own. A button of their screen opens them. */
export const sheetsInScreens = [
  { sheet: 'the search for a street', openScreen: () => openAdvertForm(...cars), button: 'Strada' },
  {
    sheet: 'the actions of a story',
    openScreen: () =>
      openByName(Route.STORIES_SLIDER, { boosterChunks: [{ boosters: [story] }], sliderIndex: 0 }),
    button: 'Acțiuni',
  },
];
