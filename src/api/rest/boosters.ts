/*
 * Loads promoted adverts from the v3 service and reports clicks on them. The feed arrives in
 * chunks, and its rows combine the shared BOOSTER_SELECTION with some fields that only the feed
 * asks for. The tokens that come with the rows and chunks are what a later click or impression is
 * reported with. The types are written by hand and aren't checked against the query texts, so a
 * changed selection needs the same change in its type.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { AD_FAVORITE_FRAGMENT } from './ads';

/** The fields of a promoted advert that both the booster feed and the autocomplete return. */
export type BoosterItem = {
  id: string;
  isFavorite: boolean | null;
  ad: { userInfo: { userId: string | null } | null; type: string | null; title: string | null } | null;
  title: string | null;
  body: string | null;
  carBody: unknown;
  carDrive: unknown;
  carFuel: unknown;
  categoryId: string | null;
  subcategoryId: string | null;
  company: unknown;
  currency: string | null;
  price: unknown;
  reseted: unknown;
  /**
   * Read from `down_payment`, so this alias changes the word and not just its case.
   */
  firstPayment: unknown;
  isBooster: boolean | null;
  image: string | null;
  images: string[] | null;
  mileage: { unit: string | null; value: number | null } | null;
  offerType: unknown;
  phoneNumbers: unknown;
  /** Registers a click on it. */
  token: string | null;
  transmission: unknown;
  version: unknown;
  label: unknown;
  highlight: unknown;
  marketplace: unknown;
  delivery: unknown;
  transportYear: unknown;
};

/**
 * The feed's own query selects these three fields beside the shared ones, so code that handles a
 * plain BoosterItem can't count on them.
 */
export type BoosterAd = BoosterItem & {
  account: { avatar: string | null; login: string | null } | null;
  impressionToken: string | null;
  userId: string | null;
};

/**
 * A chunk has its own pair of tokens, apart from the pair in each of its boosters. Don't mix them
 * up when an impression is registered.
 */
type BoosterChunk = {
  boosters: BoosterAd[] | null;
  token: string | null;
  /** Registers that the chunk was shown. */
  impressionToken: string | null;
};

/**
 * This is a plain string and not a gql document, so that it can be inserted inside the selection
 * set of a query. It has no `id`, although BoosterItem requires one: a query that uses it must
 * select that itself, as GET_BOOSTERS_ADS does with `id: _id`.
 */
export const BOOSTER_SELECTION = `
  ad {
    userInfo: user_info {
      userId: user_id
    }
    type
    title
  }
  title
  body
  carBody: car_body
  carDrive: car_drive
  carFuel: car_fuel
  categoryId: category_id
  subcategoryId: subcategory_id
  company
  currency
  price
  reseted
  firstPayment: down_payment
  isBooster: is_booster
  image
  images
  mileage {
    unit
    value
  }
  offerType: offer_type
  phoneNumbers: phone_numbers
  token
  transmission
  version
  label
  highlight
  marketplace
  delivery
  transportYear: transport_year
`;

export type BoostersRequest = {
  source: string;
  lang?: string;
  placement: string;
  advertisingIdentifier?: string;
  size: number;
  chunkSize: number;
  adId?: string;
  searchText?: string;
  categoryId?: string;
  categoryUrl?: string;
  subcategoryId?: string;
  subcategoryUrl?: string;
  index?: string;
  boosterTypes?: string;
};

/**
 * `{args}` builds the query string from the argument names, not from the variable names: a
 * `chunkSize` of 5 goes out as `chunk_size=5`. The fragment is appended after the operation
 * because the `...AdFavorite` spread needs its definition in the same document.
 */
export const GET_BOOSTERS_ADS: TypedDocumentNode<
  { boostersResponse: { chunks: BoosterChunk[] | null } },
  BoostersRequest
> = gql`
  query getBoosters(
    $source: String!
    $lang: String
    $placement: String!
    $advertisingIdentifier: String
    $size: Int!
    $chunkSize: Int!
    $adId: String
    $searchText: String
    $categoryId: String
    $categoryUrl: String
    $subcategoryId: String
    $subcategoryUrl: String
    $index: String
    $boosterTypes: String
  ) {
    boostersResponse(
      source: $source
      lang: $lang
      placement: $placement
      advertising_identifier: $advertisingIdentifier
      size: $size
      chunk_size: $chunkSize
      ad_id: $adId
      search_text: $searchText
      category_id: $categoryId
      category_url: $categoryUrl
      subcategory_id: $subcategoryId
      subcategory_url: $subcategoryUrl
      index: $index
      booster_types: $boosterTypes
    ) @rest(endpoint: "v3", type: "Booster", path: "/boosters?{args}") {
      chunks {
        boosters {
          id: _id
          ...AdFavorite
          account {
            avatar
            login
          }
          impressionToken: impression_token
          userId: user_id
          ${BOOSTER_SELECTION}
        }
        token
        impressionToken: impression_token
      }
    }
  }
  ${AD_FAVORITE_FRAGMENT}
`;

/** For cards: the answer is cached, so that each token is registered once. */
export const BOOSTER_REGISTER_CLICK: TypedDocumentNode<
  { registerBoosterClick: { success: boolean | null } },
  { boosterToken: string }
> = gql`
  query registerBoosterClick($boosterToken: String!) {
    registerBoosterClick(booster_token: $boosterToken)
      @rest(endpoint: "v3", type: "BoosterRegisterClick", path: "/booster/link?{args}") {
      success
    }
  }
`;

/**
 * As a query it also falls under the cache: with Apollo's default fetch policy, a second run with
 * the same `click_token` sends no request.
 */
export const RECOMMENDATIONS_REGISTER_CLICK: TypedDocumentNode<
  { recommendationsBoosterClick: { success: boolean | null } },
  { clickToken: string }
> = gql`
  query recommendationsBoosterClick($clickToken: String!) {
    recommendationsBoosterClick(click_token: $clickToken)
      @rest(endpoint: "v3", type: "BoosterRegisterClick", path: "/recommendations/link?{args}") {
      success
    }
  }
`;
