import { ScreenNamesEnum } from '@/config/screenNames';

const categoryScreens: string[] = [
  ScreenNamesEnum.AD_CREATION_SELECT_CATEGORY,
  ScreenNamesEnum.AD_CREATION_SELECT_SUBCATEGORY,
];

/** How many screens close with the form: itself and the choice of category and subcategory below it. */
export function countScreensToClose(open: { name: string }[]) {
  const below = open.slice(0, -1).findLastIndex(({ name }) => !categoryScreens.includes(name));
  return open.length - 1 - below;
}
