/*
 * Sends one of two kinds of analytics when a story's advert becomes a favourite. An ordinary
 * advert yields a single event through `addEvent`; a marketplace advert skips that and goes to
 * three e-commerce trackers instead.
 */
import {
  analyticsFirebase,
  type analyticsForCurrentUser,
  DEFAULT_CURRENCY_MARKET,
  logNative,
} from '@/analytics/analytics';
import { AppsFlyerLogEvent } from '@/analytics/attribution';
import {
  AnalyticsEventsEnum,
  AnalyticsItemListNameEnum,
  AnalyticsLocationsEnum,
  FirebaseEventsEnum,
} from '@/analytics/events';
import type { StoryAd } from './storyTypes';

/**
 * Accepts a number or an object with a `value`: 12 and `{ value: 12 }` both give 12, while null or
 * any other shape gives 0.
 */
const amountOf = (price: unknown): number => {
  if (typeof price === 'number') return price;
  return (price as { value?: number } | null)?.value ?? 0;
};

/** Adverts of the marketplace's shops are reported as e-commerce wishlist events. */
export function reportAddedToFavorites(ad: StoryAd, addEvent: ReturnType<typeof analyticsForCurrentUser>) {
  const { id, title, currency, categoryId, subcategoryId } = ad;
  if (!ad.marketplace) {
    addEvent(AnalyticsEventsEnum.ADD_TO_FAVORITES, {
      location: AnalyticsLocationsEnum.STORIES,
      ad_id: id,
      category: Number(categoryId),
      subcategory: Number(subcategoryId),
    });
    // Keeps an ordinary advert out of the wishlist events below.
    return;
  }

  // Worked out once, so all the wishlist reports carry the same amount.
  const price = amountOf(ad.price);
  const wishlistEvent = {
    currency: DEFAULT_CURRENCY_MARKET,
    value: price,
    items: [
      {
        item_id: id,
        item_name: title ?? undefined,
        item_category: String(categoryId),
        item_category2: String(subcategoryId),
        item_brand: ad.userId ?? undefined,
        item_list_name: AnalyticsItemListNameEnum.HOME_RECOMMENDED,
        price,
      },
    ],
  };
  logNative(FirebaseEventsEnum.ADD_TO_WISHLIST, wishlistEvent);
  analyticsFirebase.logAddToWishlist(wishlistEvent);
  AppsFlyerLogEvent.addToWishlist({ id, currency, price, type: subcategoryId });
}
