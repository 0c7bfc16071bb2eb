/*
 * Reads, buys and cancels the ad-free subscription through one REST path, where the HTTP method
 * makes the difference. Reading and buying share a selection and so return the same shape, which
 * lets a caller treat the answer to a purchase like a freshly read state. Cancelling returns a
 * smaller answer in the server's own spelling.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';

/** Amounts are in lei. */
export type AdFreeState = {
  success: boolean | null;
  /**
   * Selected without subfields, so the object arrives with whatever keys the server sends. Only
   * the price is typed.
   */
  productInfo: { price: number; [other: string]: unknown } | null;
  subscription: {
    activatedAtFmt: string | null;
    activeUntilFmt: string | null;
    daysUntilExpire: number | null;
    daysUntilExpireText: string | null;
    isActive: boolean | null;
    isCanceled: boolean | null;
  } | null;
  dateEnd: string | null;
  dateFrom: string | null;
  cash: number | null;
};

/**
 * Plain text that is put into both documents before gql parses them. A field added here has to be
 * added to AdFreeState too.
 */
const STATE_SELECTION = `
  success
  productInfo: product_info
  subscription {
    activatedAtFmt: activated_at_fmt
    activeUntilFmt: active_until_fmt
    daysUntilExpire: days_until_expire
    daysUntilExpireText: days_until_expire_text
    isActive: is_active
    isCanceled: is_canceled
  }
  dateEnd: date_end
  dateFrom: date_from
  cash
`;

export const GET_BLOCK_ADS_INFO: TypedDocumentNode<{ blockAdsInfo: AdFreeState | null }, { lang: string }> =
  gql`
    query GetBlockAdsInfo($lang: String) {
      blockAdsInfo(lang: $lang)
        @rest(endpoint: "v3", type: "BlockAdsInfo", path: "/user/third-party-adv?lang={args.lang}") {
        ${STATE_SELECTION}
      }
    }
  `;

/**
 * The empty input is needed: the REST link throws on a POST that has no body.
 */
export const BUY_BLOCK_ADS_STATUS: TypedDocumentNode<
  { buyBlockAdsStatus: AdFreeState },
  Record<string, never>
> = gql`
  mutation BuyBlockAdsStatus {
    buyBlockAdsStatus(input: {})
      @rest(endpoint: "v3", type: "buyBlockAdsStatus", path: "/user/third-party-adv", method: "POST") {
      ${STATE_SELECTION}
    }
  }
`;

/**
 * Its answer doesn't fit AdFreeState: product_info keeps its name, the subscription's inner keys
 * aren't renamed, and the dates and cash are absent.
 */
export const REMOVE_BLOCK_ADS_STATUS: TypedDocumentNode<
  { removeBlockAdsStatus: { success: boolean | null; product_info: unknown; subscription: unknown } },
  Record<string, never>
> = gql`
  mutation removeBlockAdsStatus {
    removeBlockAdsStatus
      @rest(endpoint: "v3", type: "removeBlockAdsStatus", path: "/user/third-party-adv", method: "DELETE") {
      success
      product_info
      subscription
    }
  }
`;
