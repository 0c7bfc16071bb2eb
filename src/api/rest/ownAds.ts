/*
 * Loads the signed-in user's adverts page by page, together with counters for boosted, draft and
 * public ones. The selection of an advert is put together from three parts: the AdDetails
 * fragment, the package selection shared with the advert queries, and the fields written out in
 * the query. The types follow the same split, with UserOwnAd extending the type that belongs to
 * the fragment.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import {
  type AdditionalProduct,
  CURRENT_PACKAGE_SELECTION,
  type CurrentPackage,
  type ProductTime,
} from './ads';

/**
 * Must be kept in step with the AdDetails fragment by hand. The compiler does not compare a
 * selection with the type given to TypedDocumentNode, so a field added in one place alone goes
 * unnoticed.
 */
export type MyAd = {
  id: string;
  image: string | null;
  title: string | null;
  price: unknown;
  state: string | null;
  label: unknown;
  additionalProducts: AdditionalProduct[] | null;
  booster: {
    isConfigured: boolean | null;
    isAuction: boolean | null;
    settings: { state: string | null } | null;
  } | null;
  autorepublish: { enabled: boolean | null; businessSettings: unknown } | null;
  widecardData: ProductTime;
  highlight: ProductTime;
};

type UserOwnAd = MyAd & {
  canAuction: boolean | null;
  isDraft: boolean | null;
  viewsCounter: number | null;
  /**
   * Comes from days_until_expire_text, so it is wording to show and not a number to calculate
   * with.
   */
  daysUntilExpire: string | null;
  hasSubcategoryActivePackages: boolean | null;
  currentPackage: CurrentPackage;
  posted: unknown;
  reseted: unknown;
  visible: boolean | null;
  moderation: unknown;
  updated: unknown;
  business: unknown;
  features: unknown;
  expire: unknown;
  categories: unknown;
  marketplace: unknown;
};

/**
 * A document that spreads AdDetails also has to include this definition, as the query below does
 * after its closing brace. Without it the spread would refer to an unknown fragment.
 */
const MY_AD_FRAGMENT: TypedDocumentNode<MyAd> = gql`
  fragment AdDetails on MyAd {
    id: _id
    image
    title
    price
    state
    label
    additionalProducts: additional_products {
      name
      productId
      isAvailable: is_available
      isAvailableCategory: is_available_category
      price
    }
    booster {
      isConfigured: is_configured
      isAuction: is_auction
      settings {
        state
      }
    }
    autorepublish {
      enabled
      businessSettings: business_settings
    }
    widecardData: widecard {
      product
      remainingMinutes: remaining_minutes
    }
    highlight {
      product
      remainingMinutes: remaining_minutes
    }
  }
`;

/**
 * The string in args stands in the path without a parameter name, so it has to be a piece of a
 * query string by itself, such as 'all'. Without variables the request asks for page 1 with 10
 * adverts.
 */
export const GET_USER_OWN_ADS: TypedDocumentNode<
  {
    userOwnAdsResponse: {
      ads: UserOwnAd[] | null;
      page: number | null;
      pageSize: number | null;
      totalCounter: number | null;
      boosterAdsCounter: number | null;
      draftAdsCounter: number | null;
      publicAdsCounter: number | null;
      business: unknown;
    };
  },
  { pageSize?: number; page?: number; lang?: string; args?: string }
> = gql`
  query GetUserOwnAds($pageSize: Int = 10, $args: String, $page: Int = 1, $lang: String) {
    userOwnAdsResponse(page_size: $pageSize, args: $args, page: $page, lang: $lang)
      @rest(
        endpoint: "v3"
        type: "OwnAd"
        path: "/user/ads?lang={args.lang}&page_size={args.page_size}&page={args.page}&{args.args}"
      ) {
      totalCounter: total_counter
      pageSize: page_size
      boosterAdsCounter: booster_ads_counter
      draftAdsCounter: draft_ads_counter
      publicAdsCounter: public_ads_counter
      business
      page
      ads {
        ...AdDetails
        canAuction: can_auction
        isDraft: is_draft
        viewsCounter: views_counter
        daysUntilExpire: days_until_expire_text
        hasSubcategoryActivePackages: subcategory_active_packages
        ${CURRENT_PACKAGE_SELECTION}
        posted
        reseted
        visible
        moderation
        updated
        business
        features
        expire
        categories
        marketplace
      }
    }
  }
  ${MY_AD_FRAGMENT}
`;
