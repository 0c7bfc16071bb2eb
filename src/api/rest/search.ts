import { gql, type TypedDocumentNode } from '@apollo/client';
import { BOOSTER_SELECTION, type BoosterItem } from './boosters';
import { type AdPromotion, PROMOTION_SELECTION } from './promotion';

export type CategoryHit = {
  categoryId: string;
  categoryTitle: string;
  subcategoryId: string;
  groupId: string | null;
  title: string;
  url: string;
};

/**
 * The fields typed `unknown` have to be narrowed before use, as the compiler accepts no arithmetic
 * or property access on them.
 */
type MarketplaceAd = {
  id: string;
  body: string | null;
  currency: string | null;
  image: string | null;
  images: string[] | null;
  price: unknown;
  reseted: unknown;
  title: string | null;
  type: string | null;
  userId: string | null;
  firstPayment: unknown;
  highlight: unknown;
  features: unknown;
  label: unknown;
  token: string | null;
  isBooster: boolean | null;
  categoryId: string | null;
  marketplace: unknown;
  delivery: unknown;
  promotion: AdPromotion | null;
};

type AutocompleteResults = {
  inSubcategories: CategoryHit[] | null;
  subcategories: CategoryHit[] | null;
  mostPopular: string | null;
  suggestions: string[] | null;
  users: string[] | null;
  phoneNumbers: { countryCode: string; login: string; nationalNumber: string; title: string }[] | null;
  totalCount: number | null;
  marketplace: MarketplaceAd[] | null;
  /**
   * Reading `isFavorite` from one of these boosters doesn't compile, so a heart needs that state
   * from elsewhere.
   */
  boosters: Omit<BoosterItem, 'isFavorite'>[] | null;
};

/**
 * Plain text without outer braces, pasted into both category lists so that each fits
 * `CategoryHit`.
 */
const CATEGORY_HIT_SELECTION = `
  categoryId: category_id
  categoryTitle: category_title
  subcategoryId: subcategory_id
  groupId: group_id
  title
  url
`;

/**
 * The fixed parameter comes first and the arguments follow: query "bmw" with lang "ro" adds
 * `query=bmw&lang=ro` after `extended_result=1&`.
 */
export const GET_AUTOCOMPLETE: TypedDocumentNode<
  { autocomplete: { results: AutocompleteResults | null } },
  { query: string; lang: string; source: string }
> = gql`
  query GetAutocomplete($query: String, $lang: String, $source: String) {
    autocomplete(query: $query, lang: $lang, source: $source)
      @rest(endpoint: "v3", type: "Ad", path: "/ads/autocomplete?extended_result=1&{args}") {
      results {
        inSubcategories: in_subcategories {
          ${CATEGORY_HIT_SELECTION}
        }
        subcategories {
          ${CATEGORY_HIT_SELECTION}
        }
        mostPopular: most_popular
        suggestions
        users
        phoneNumbers: phone_numbers {
          countryCode: country_code
          login
          nationalNumber: national_number
          title
        }
        totalCount: total_count
        marketplace {
          id: ad_id
          body
          currency
          image
          images
          price
          reseted
          title
          type
          userId: user_id
          firstPayment: down_payment
          highlight
          features
          label
          token
          isBooster: is_booster
          categoryId: category_id
          marketplace
          delivery
          ${PROMOTION_SELECTION}
        }
        boosters {
          id: ad_id
          ${BOOSTER_SELECTION}
        }
      }
    }
  }
`;

/**
 * Argument names become parameter names, hence `page_size` rather than `pageSize`. Leaving out
 * `pageSize` asks for `page_size=20`; the `Int!` rules out null.
 */
export const GET_USER_HISTORY_SEARCH: TypedDocumentNode<
  { userHistorySearch: { searchQueries: { searchQuery: string | null; date: unknown }[] | null } },
  { pageSize?: number; lang?: string }
> = gql`
  query GetUserHistorySearch($pageSize: Int! = 20, $lang: String) {
    userHistorySearch(page_size: $pageSize, lang: $lang)
      @rest(endpoint: "v3", type: "HistorySearch", path: "/user/search_queries?{args}") {
      searchQueries: search_queries {
        searchQuery: search_query
        date
      }
    }
  }
`;
