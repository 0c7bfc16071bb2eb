import type { EventFragmentFragment } from '@/graphql/generated';

/** Events have no ids: saved searches that were removed together differ by their titles alone. */
export const idOfEvent = ({ type, date, adId, title }: EventFragmentFragment) =>
  [type, date, adId, title?.ro, title?.ru].join();
