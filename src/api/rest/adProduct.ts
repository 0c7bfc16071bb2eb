/*
 * Reads, sets and removes the paid product of a single advert, all through the same REST path
 * under the advert's id. The query returns the advert, its active product, the prices on offer and
 * the user's cash in one answer, renamed to camel case. The two mutations return little more than
 * a success flag, so the new settings have to come from another read.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';

/** Amounts are in lei. */
export type AdProductInfo = {
  success: boolean | null;
  settings: {
    ad: {
      id: string;
      /**
       * The advert's own features. The settings around it have a separate field of the same name,
       * so take care which one you read.
       */
      features: unknown;
      state: string | null;
      title: unknown;
      updated: unknown;
      posted: unknown;
      reseted: unknown;
      date: unknown;
      /**
       * Selected whole and left unknown, so its shape must be checked before use, unlike the
       * numeric price in the prices list.
       */
      price: unknown;
      currency: string | null;
    } | null;
    features: unknown;
    images: string[] | null;
    subcategory: string | null;
    /** The active product. */
    adProductSettings: {
      enabled: boolean | null;
      alias: string | null;
      duration: number | null;
      productId: string | null;
      remainingMinutes: number | null;
      remainingMinutesStr: string | null;
    } | null;
    /**
     * A productId from this list is what the mutations below send as product_id.
     */
    prices: { name: string; price: number; isAvailable: boolean | null; productId: string }[] | null;
    cash: number | null;
  } | null;
};

/**
 * The info argument exists only to group the query parameters: {args.info} writes out its keys,
 * while adId stays apart for the path. With productId 7 and lang ro, the query string holds
 * product_id=7 and lang=ro.
 */
export const GET_AD_PRODUCT_SETTINGS_INFO: TypedDocumentNode<
  { adProductInfo: AdProductInfo | null },
  { adId: string; productId?: string; lang?: string }
> = gql`
  query GetAdProductInfo($adId: String!, $productId: String, $lang: String) {
    adProductInfo(adId: $adId, info: { product_id: $productId, lang: $lang })
      @rest(endpoint: "v3", type: "AdProductInfo", path: "/user/ads/{args.adId}/product?{args.info}") {
      success
      settings {
        ad {
          id: _id
          features
          state
          title
          updated
          posted
          reseted
          date
          price
          currency
        }
        features
        images
        subcategory
        adProductSettings: ad_product_settings {
          enabled
          alias
          duration
          productId: product_id
          remainingMinutes: remaining_minutes
          remainingMinutesStr: remaining_minutes_str
        }
        prices {
          name
          price
          isAvailable: is_available
          productId: product_id
        }
        cash
      }
    }
  }
`;

/**
 * The argument is called ad_id although the variable is adId, and the path reads the argument.
 * Renaming one without the other would leave the path without an id. The keys of input go into the
 * body unchanged, so product_id must keep its spelling.
 */
export const UPDATE_AD_PRODUCT: TypedDocumentNode<
  { updateAdProduct: { success: boolean | null; transactionId: string | null } },
  { adId: string; input: { duration: number; product_id: string } }
> = gql`
  mutation updateAdProduct($adId: String, $input: Input) {
    updateAdProduct(ad_id: $adId, input: $input)
      @rest(
        endpoint: "v3"
        type: "Message"
        path: "/user/ads/{args.ad_id}/product"
        method: "POST"
        bodySerializer: "formSimpleSerializer"
      ) {
      success
      transactionId: transaction_id
    }
  }
`;

/**
 * The product is named in the query string here, not in a body as in the update.
 */
export const DELETE_AD_PRODUCT: TypedDocumentNode<
  { deleteAdProduct: { success: boolean | null } },
  { adId: string; productId: string }
> = gql`
  mutation deleteAdProduct($adId: String, $productId: String) {
    deleteAdProduct(ad_id: $adId, product_id: $productId)
      @rest(
        endpoint: "v3"
        type: "Message"
        path: "/user/ads/{args.ad_id}/product?product_id={args.product_id}"
        method: "DELETE"
      ) {
      success
    }
  }
`;
