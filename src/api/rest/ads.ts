/*
 * Loads one advert with all that its page shows, and defines the fragment for the favourite state
 * of list items. The REST answer has the advert itself under ad, and beside it what concerns the
 * viewer or the page: view counts, subscriptions and similar adverts. The selection renames the
 * server's keys, and the hand-written types describe the renamed result, so every change has to be
 * made in both. Fields typed unknown have no promised shape and must be narrowed by their reader.
 * The package selection is exported as text, for other documents that need the same fields.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { Languages } from '@/i18n/i18n';

export type AdditionalProduct = {
  name: string;
  /**
   * The query selects this key as productId, without an alias, although its neighbours are in
   * snake case. Giving it a product_id source like the others would break it.
   */
  productId: string;
  isAvailable: boolean | null;
  isAvailableCategory: boolean | null;
  price: number | null;
};

/**
 * Null is part of the type itself, so the fields that use it may be null without saying so.
 */
export type ProductTime = { product: string | null; remainingMinutes: number | null } | null;

/**
 * Mirrors CURRENT_PACKAGE_SELECTION and includes null. Since enabled may be false, an existing
 * object doesn't yet mean an active package.
 */
export type CurrentPackage = {
  autoRepublish: { count: number | null; enabled: boolean | null; weekdays: unknown } | null;
  booster: { enabled: boolean | null } | null;
  label: unknown;
  enabled: boolean | null;
  duration: number | null;
  daysUntilExpire: number | null;
} | null;

/**
 * Text to be placed inside the selection of an advert, before gql parses the document. It brings
 * its own currentPackage field, so it must not be wrapped in another one.
 */
export const CURRENT_PACKAGE_SELECTION = `
  currentPackage: current_package {
    autoRepublish: auto_republish {
      count
      enabled
      weekdays
    }
    booster {
      enabled
    }
    label
    enabled
    duration
    daysUntilExpire: days_until_expire
  }
`;

/**
 * Null is included here too, so an advert can have a category but no subcategory.
 */
type CategoryLink = { id: string; url: string; title: string } | null;

/**
 * The advert as its own page gets it. List items come in another shape: here the title is a record
 * by language and the images sit under value, while WatchingAlsoAd has a plain title and a plain
 * array.
 */
type RestAd = {
  id: string;
  /**
   * Even when the record exists, it has to be read by language, as in title.ro.
   */
  title: Record<Languages, string> | null;
  body: unknown;
  /**
   * The server's key is value. The alias htmlValue keeps it apart from the value of images, videos
   * and contacts, which have other types.
   */
  html: { htmlValue: string | null } | null;
  features: unknown;
  groups: unknown;
  price: unknown;
  offerType: unknown;
  /**
   * Comes from the server's down_payment.
   */
  firstPayment: unknown;
  pricePerMeter: { value: number | null; priceUnit: string | null; areaUnit: string | null } | null;
  marketplace: unknown;
  delivery: unknown;
  image: string | null;
  images: { value: string[] | null } | null;
  extendedImages: unknown;
  videos: { value: unknown[] | null } | null;
  /**
   * The inner id is renamed to cadastralId, so it can't be mistaken for the id of an object.
   */
  cadastralNumber: { cadastralId: string | null } | null;
  locationCoordinates: unknown;
  locationLocation: unknown;
  locationStreet: unknown;
  locationBuilding: unknown;
  locationPolygon: unknown;
  userId: string | null;
  login: string | null;
  avatar: string | null;
  firstName: string | null;
  lastName: string | null;
  ownerCreatedDate: unknown;
  ownerBusiness: unknown;
  /**
   * There are three levels to pass before a number: contacts, its value and the entries. The first
   * two may be null.
   */
  contacts: { value: { phoneNumber: string }[] | null } | null;
  hiddenContacts: boolean | null;
  contactsOnlyChat: boolean | null;
  /**
   * Has its own id, userId, ownerId and login, which are separate from the advert's userId and
   * login.
   */
  companyData: {
    id: string | null;
    userId: string | null;
    ownerLogin: string | null;
    ownerId: string | null;
    status: unknown;
    users: unknown;
    login: string | null;
    description: string | null;
    cover: string | null;
    site: string | null;
    name: string | null;
    logo: string | null;
  } | null;
  state: string | null;
  removed: boolean | null;
  visible: boolean | null;
  isDraft: boolean | null;
  isBooster: boolean | null;
  /**
   * The answer has a second isFavorite beside the advert. They come from different places in the
   * response, so a change to one doesn't reach the other.
   */
  isFavorite: boolean | null;
  posted: unknown;
  reseted: unknown;
  /**
   * Selected without subfields, so the whole object arrives as sent. The same goes for
   * autorepublish, label and the booster's settings, and their optional keys have to be checked.
   */
  moderation: { status?: string } | null;
  infoMessage: unknown;
  business: unknown;
  categories: { category: CategoryLink; subcategory: CategoryLink } | null;
  currentPackage: CurrentPackage;
  hasSubcategoryActivePackages: boolean | null;
  canAuction: boolean | null;
  /**
   * A different field from currentPackage.autoRepublish: this one is spelled in lower case and
   * belongs to the advert, not to its package.
   */
  autorepublish: { enabled?: boolean } | null;
  booster: {
    isAuction: boolean | null;
    isAvailable: boolean | null;
    isConfigured: boolean | null;
    isDatePending: boolean | null;
    isDeprecated: boolean | null;
    settings: { state?: string } | null;
  } | null;
  label: { state?: string } | null;
  highlight: ProductTime;
  /**
   * Comes from the server's widecard and has the same shape as highlight.
   */
  widecardData: ProductTime;
  additionalProducts: AdditionalProduct[] | null;
};

/**
 * A similar advert, already flattened for a list.
 */
type WatchingAlsoAd = {
  id: string;
  /**
   * Comes from ad_id, while id above comes from _id. They are two fields of the server, so don't
   * use one in place of the other.
   */
  adId: string | null;
  title: string | null;
  type: string | null;
  image: string | null;
  images: string[] | null;
  price: unknown;
  currency: string | null;
  pricePerMeter: unknown;
  firstPayment: unknown;
  mileage: unknown;
  reseted: unknown;
  categories: { category: unknown; subcategory: unknown } | null;
  features: unknown;
  products: unknown;
  label: unknown;
  highlight: unknown;
  marketplace: unknown;
  delivery: unknown;
  /**
   * Comes from business_completed, not from a field called is_business.
   */
  isBusiness: boolean | null;
  isBooster: boolean | null;
};

/**
 * The whole answer. Everything beside ad can be there while ad itself is null, so check ad before
 * showing the page.
 */
type AdResponse = {
  ad: RestAd | null;
  isFavorite: boolean | null;
  adblockActive: boolean | null;
  viewsTotal: number | null;
  todayViewsCount: number | null;
  isSubscribedToOwner: boolean | null;
  /**
   * Comes from subscription_id, while the next field comes from subscription_to_owner_id. Only the
   * second one names the owner, so keep them apart.
   */
  subscriptionId: string | null;
  subscriptionToOwnerId: string | null;
  isInWishlist: boolean | null;
  admixerIos: unknown;
  admixerAndroid: unknown;
  /**
   * Needs no aliases, as the server spells these keys in camel case already.
   */
  deliveryOptions: { dateFrom: string | null; dateTo: string | null; price: number | null } | null;
  watchingAlsoAds: WatchingAlsoAd[] | null;
  /**
   * Nested twice, and null is possible at each step: reviewsProfile, reviewsStats and mean.
   */
  reviewsProfile: { reviewsStats: { mean: number | null } | null } | null;
  /**
   * The flag has the same name as the object around it. Test the inner one, since the object can
   * exist with the flag false.
   */
  contentOverLimit: { contentOverLimit: boolean | null; reactivationUrl: string | null } | null;
};

/** The favourite state of a list item. An advert can have two cache entries: a promoted copy and a plain one. */
export const AD_FAVORITE_FRAGMENT: TypedDocumentNode<{
  /**
   * The fragment doesn't select this itself, so it is optional.
   */
  __typename?: string;
  /**
   * The cache keeps fields under the server's names, so this one is stored as _id and the next as
   * is_favorite, whatever the aliases say.
   */
  id: string;
  isFavorite: boolean | null;
}> = gql`
  fragment AdFavorite on AdListItem {
    id: _id
    isFavorite: is_favorite
  }
`;

/**
 * A caller that leaves out lang gets the default: id 12 leads to /ads/12?lang=ru. The selection
 * has to follow the nesting of AdResponse, as the compiler doesn't compare them.
 */
export const GET_AD: TypedDocumentNode<{ adResponse: AdResponse | null }, { id: string; lang?: string }> =
  gql`
  query GetAd($id: String!, $lang: String = "ru") {
    adResponse(id: $id, lang: $lang)
      @rest(endpoint: "v3", type: "Ad", path: "/ads/{args.id}?lang={args.lang}") {
      ad {
        id: _id
        body
        html {
          htmlValue: value
        }
        ownerCreatedDate: owner_created_date
        cadastralNumber: cadastral_number {
          cadastralId: id
        }
        extendedImages: extended_images
        locationCoordinates: location_coordinates
        locationLocation: location_location
        locationStreet: location_street
        locationBuilding: location_building
        locationPolygon: location_polygon
        firstPayment: down_payment
        firstName: first_name
        lastName: last_name
        userId: user_id
        ${CURRENT_PACKAGE_SELECTION}
        hasSubcategoryActivePackages: subcategory_active_packages
        features
        groups
        price
        marketplace
        avatar
        delivery
        login
        contacts {
          value {
            phoneNumber: phone_number
          }
        }
        hiddenContacts: hidden_contacts
        contactsOnlyChat: contacts_only_chat
        offerType: offer_type
        removed
        visible
        posted
        reseted
        title
        autorepublish
        canAuction: can_auction
        isDraft: is_draft
        booster {
          isAuction: is_auction
          isAvailable: is_available
          isConfigured: is_configured
          isDatePending: is_date_pending
          isDeprecated: is_deprecated
          settings
        }
        image
        state
        images {
          value
        }
        videos {
          value
        }
        categories {
          category {
            url
            id
            title
          }
          subcategory {
            url
            id
            title
          }
        }
        moderation
        label
        highlight {
          product
          remainingMinutes: remaining_minutes
        }
        additionalProducts: additional_products {
          name
          productId
          isAvailable: is_available
          isAvailableCategory: is_available_category
          price
        }
        widecardData: widecard {
          product
          remainingMinutes: remaining_minutes
        }
        business
        ownerBusiness: owner_business
        companyData: company_data {
          id: _id
          userId: user_id
          ownerLogin: owner_login
          ownerId: owner_id
          status
          users
          login
          description
          cover
          site
          name
          logo
        }
        pricePerMeter: price_per_meter {
          value
          priceUnit: price_unit
          areaUnit: area_unit
        }
        infoMessage: info_message
        isFavorite: is_favorite
        isBooster: is_booster
      }
      deliveryOptions {
        dateFrom
        dateTo
        price
      }
      watchingAlsoAds: watching_also_ads {
        id: _id
        adId: ad_id
        isBusiness: business_completed
        firstPayment: down_payment
        pricePerMeter: price_per_meter
        isBooster: is_booster
        categories {
          category
          subcategory
        }
        currency
        delivery
        features
        highlight
        image
        images
        label
        marketplace
        mileage
        price
        products
        reseted
        title
        type
      }
      adblockActive: third_party_adblock_active
      viewsTotal: views_total
      todayViewsCount: today_views_count
      isFavorite: is_favorite
      reviewsProfile: reviews_profile {
        reviewsStats: reviews_stats {
          mean
        }
      }
      isSubscribedToOwner: is_subscribed_to_owner
      subscriptionId: subscription_id
      subscriptionToOwnerId: subscription_to_owner_id
      admixerIos: admixer_ios
      admixerAndroid: admixer_android
      isInWishlist: is_in_wishlist
      contentOverLimit: content_over_limit {
        contentOverLimit: content_over_limit
        reactivationUrl: reactivation_url
      }
    }
  }
`;
