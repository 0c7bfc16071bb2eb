import { categoryByUrl, topCategoryOf } from '../../catalogue/catalogue.ts';
import type { Category } from '../../catalogue/types.ts';

/** Here a subcategory is addressed below its category, sometimes with filters behind. */
export const pathOf = (category: Category) => {
  const top = topCategoryOf(category);
  return top === category ? category.url : `${top.url}/${category.url}`;
};

export const categoryByPath = (path: string | null | undefined) =>
  categoryByUrl(path?.split('?')[0]?.split('/').at(-1) ?? '');
