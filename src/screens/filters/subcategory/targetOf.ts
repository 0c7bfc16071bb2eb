import { type Ads_FiltersValue, type Category, CategoryType } from '@/config/schemaTypes';

type Node = Partial<Category>;

/** What a pick of the category tree searches in: a redirect or a symlink stands for another category. */
export function targetOf(node: Node): { subcategory: Node; filters: Ads_FiltersValue[] } {
  const standsForAnother = node.type === CategoryType.Redirect || node.type === CategoryType.Symlink;
  return {
    subcategory: { ...((standsForAnother && node.redirect?.category) || node) },
    filters: node.redirect?.filters ?? [],
  };
}
