import type { AdvertSmallFragmentFragment } from '@/graphql/generated';

/** An advert as cards draw it. Only the id is required, since queries ask for different fields. */
export type CardAdvert = Pick<AdvertSmallFragmentFragment, 'id'> & Partial<AdvertSmallFragmentFragment>;
