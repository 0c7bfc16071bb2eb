import { type Ads_FiltersValue, type Category, CategoryType } from '@/config/schemaTypes';

type Node = Partial<Category>;

/** The subcategory and filters to search for a chosen node of the category tree. Redirects and symlinks point to another node. */
export function resolveRedirect(node: Node): { subcategory: Node; filters: Ads_FiltersValue[] } {
  const pointsToAnother = node.type === CategoryType.Redirect || node.type === CategoryType.Symlink;
  return {
    subcategory: { ...((pointsToAnother && node.redirect?.category) || node) },
    filters: node.redirect?.filters ?? [],
  };
}
