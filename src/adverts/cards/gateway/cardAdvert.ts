import type { AdvertSmallFragmentFragment } from '@/graphql/generated';

/** What a card can show of an advert, however much of it was asked for. */
export type CardAdvert = Pick<AdvertSmallFragmentFragment, 'id'> & Partial<AdvertSmallFragmentFragment>;
