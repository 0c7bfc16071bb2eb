export const DEFAULT_PAGE_SIZE = 20;
export const NOTIFICATIONS_PAGE_SIZE = 10;
export const COUNTERS_FETCH_INTERVAL = 30_000;
export const MAX_MESSAGE_LENGTH_CHARACTERS = 1000;
export const IMAGE_UPLOAD_LIBRARY_LIMIT = 10;
/** Pictures shown if the seller has no business plan. The others are blurred or left out. */
export const MAX_FREE_IMAGES = 10;
export const DEFAULT_BLUR_RADIUS = 10;
export const ONE_DAY_IN_MINUTES = 1440;
/** The option "agency" of the author in real-estate adverts. */
export const REAL_ESTATE_AUTHOR_AGENCY_ID = 18894;
/** Unix seconds, shown for a chat message without a time. */
export const defaultTime = 11555222;
/** The cache appends further chunks of promoted adverts only when their `index` contains this. */
export const BOOSTER_CACHEABLE_INDEX = 'cacheable_sufix+';
