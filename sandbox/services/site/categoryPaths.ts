import { categoryByUrl, topCategoryOf } from '../../catalogue/catalogue.ts';
import type { Category } from '../../catalogue/types.ts';

/** In this API a subcategory's path begins with its category. Some paths end with filters. */
export const pathOf = (category: Category) => {
  const top = topCategoryOf(category);
  return top === category ? category.url : `${top.url}/${category.url}`;
};

export const categoryByPath = (path: string | null | undefined) =>
  categoryByUrl(path?.split('?')[0]?.split('/').at(-1) ?? '');
