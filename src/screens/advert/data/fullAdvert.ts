import type { AdvertQuery } from '@/graphql/generated';

/** An advert with all fields of its page. */
export type FullAdvert = NonNullable<AdvertQuery['advert']>;
