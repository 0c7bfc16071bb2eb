/*
 * Loads the tree below one category in two levels: groups, and the subcategories in each group.
 * Both levels share the same node fields, and the lower one adds `categoryUrl`.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';

type TreeNode = {
  id: string;
  title: string;
  type: string | null;
  /** May end with "?" and pairs of filters. */
  url: string;
  /**
   * The same service field is selected under two names, so this and `adsCounter` hold the same
   * number.
   */
  ads_counter: number | null;
  adsCounter: number | null;
  additionalPath: string | null;
  mobileIcon: string | null;
  mobileWhiteIcon: string | null;
};

export type GroupSubcategory = TreeNode & { categoryUrl: string | null };
export type SubcategoryGroup = TreeNode & { subcategories: GroupSubcategory[] | null };

/**
 * Inserted at both levels of the tree, so a field added here reaches groups and subcategories
 * alike. Add it to TreeNode too.
 */
const NODE_SELECTION = `
  id
  title
  type
  url
  ads_counter
  adsCounter: ads_counter
  additionalPath: additional_path
  mobileIcon: mobile_icon
  mobileWhiteIcon: mobile_icon_white
`;

export const GET_GROUP_SUBCATEGORIES_TREE: TypedDocumentNode<
  { groupSubcategoriesResponse: { subcategoryGroups: SubcategoryGroup[] | null } },
  { categoryUrl: string; marketplace: 'yes' | 'no'; lang: string }
> = gql`
  query SubCategoriesTree($categoryUrl: String, $marketplace: String, $lang: String) {
    groupSubcategoriesResponse(categoryUrl: $categoryUrl, marketplace: $marketplace, lang: $lang)
      @rest(
        endpoint: "v3"
        type: "Subcategories"
        path: "/categories/{args.categoryUrl}?marketplace={args.marketplace}&lang={args.lang}"
      ) {
      subcategoryGroups: category {
        ${NODE_SELECTION}
        subcategories: children {
          ${NODE_SELECTION}
          categoryUrl: category_url
        }
      }
    }
  }
`;
