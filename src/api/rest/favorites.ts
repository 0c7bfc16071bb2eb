/*
 * Adds an advert to the user's favourites, removes a list of them, and loads the favourites page
 * by page. Adding is a PUT with the advert's id in the path; removing is a POST whose body holds
 * the ids and the action. The list query renames the server's keys to the camelCase fields of its
 * type and takes the badge fields from the shared promotion selection.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { type AdPromotion, PROMOTION_SELECTION } from './promotion';

type UserFavorite = {
  /**
   * Filled from ad_id, so it names the advert itself and fits both mutations above the list query.
   */
  id: string;
  inWishlist: boolean | null;
  isBooster: boolean | null;
  userId: string | null;
  marketplace: unknown;
  delivery: unknown;
  title: string | null;
  state: string | null;
  date: unknown;
  price: { value: number | null } | null;
  currency: string | null;
  image: string | null;
  category: unknown;
  subcategory: unknown;
  promotion: AdPromotion | null;
};

/**
 * The id is needed twice: once for the path, and once inside input, which becomes the body of the
 * PUT. For advert 7 the variables are id '7' and an input whose id is also '7'.
 */
export const ADD_AD_TO_FAVORITES: TypedDocumentNode<
  { addAdToFavorites: { favorites_ads: unknown; success: boolean | null } },
  { id: string; input: { id: string } }
> = gql`
  mutation addAdToFavorites($id: String!, $input: Input) {
    addAdToFavorites(id: $id, input: $input)
      @rest(endpoint: "v3", type: "Ad", path: "/user/favorites_ads/{args.id}", method: "PUT") {
      favorites_ads
      success
    }
  }
`;

/**
 * Several adverts can go in one request. The type of action permits a single value, so a misspelt
 * action does not compile.
 */
export const REMOVE_ADS_FROM_FAVORITES: TypedDocumentNode<
  { deleteAdsFromFavorites: { resp: unknown } },
  { adsIds: string[]; action: 'delete' }
> = gql`
  mutation DeleteAdFromFavorites($adsIds: [String], $action: String) {
    deleteAdsFromFavorites(input: { ads_ids: $adsIds, action: $action })
      @rest(
        endpoint: "v3"
        type: "Ad"
        path: "/user/favorite_ads"
        method: "POST"
        bodySerializer: "formSimpleSerializer"
      ) {
      resp
    }
  }
`;

// The badge's fields are written out: these items have no `__typename`, and the cache ignores fragments on such items.
export const GET_USER_FAVORITES: TypedDocumentNode<
  {
    userFavoritesResponse: {
      favorites: UserFavorite[] | null;
      categories: unknown;
      page: number | null;
      total: number | null;
      query: string | null;
    };
  },
  { pageSize?: number; lang?: string; page?: number; query?: string; subcategoryId?: string }
> = gql`
  query GetUserFavorites(
    $pageSize: Int = 20
    $lang: String
    $page: Int = 1
    $query: String
    $subcategoryId: String
  ) {
    userFavoritesResponse(
      page_size: $pageSize
      lang: $lang
      page: $page
      query: $query
      subcategory_id: $subcategoryId
    ) @rest(endpoint: "v3", type: "FavoritesAds", path: "/user/favorite_ads?{args}") {
      favorites {
        id: ad_id
        inWishlist: in_wishlist
        isBooster: is_booster
        userId: user_id
        marketplace
        delivery
        title
        state
        date
        price {
          value
        }
        currency
        image
        category
        subcategory
        ${PROMOTION_SELECTION}
      }
      categories
      page
      total
      query
    }
  }
`;
