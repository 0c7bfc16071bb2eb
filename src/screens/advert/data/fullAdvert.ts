import type { AdvertQuery } from '@/graphql/generated';

/** An advert as its page asks for it. */
export type FullAdvert = NonNullable<AdvertQuery['advert']>;
