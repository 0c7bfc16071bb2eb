import { ScreenNamesEnum } from '@/config/screenNames';

const placeChoice: string[] = [
  ScreenNamesEnum.AD_CREATION_SELECT_CATEGORY,
  ScreenNamesEnum.AD_CREATION_SELECT_SUBCATEGORY,
];

/** How many screens go with a form that is left: itself, and under it the choice of category and subcategory. */
export function screensToLeave(open: { name: string }[]) {
  const below = open.slice(0, -1).findLastIndex(({ name }) => !placeChoice.includes(name));
  return open.length - 1 - below;
}
