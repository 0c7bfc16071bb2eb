import { FeatureTypeId, type SentAdvert } from '@/config/adForm';
import { listedSince } from '@/config/utils/listedSince';
import { readAmount, readMembers, readTexts } from '@/graphql/featureValues';
import type { CabinetAdvertFragmentFragment as OwnAdvert } from '@/graphql/generated';
import type { SentFeature } from './formatFeaturesNew';

/** What identifies a sent advert among the seller's others. */
export function describeSent(subcategoryId: number, features: SentFeature[]): SentAdvert {
  const sent = (id: FeatureTypeId) => features.find((feature) => feature.id === id)?.value;
  return {
    sentAt: Date.now(),
    subcategoryId,
    titles: Object.values(readMembers(sent(FeatureTypeId.TITLE))).filter(Boolean),
    price: readAmount(sent(FeatureTypeId.PRICE)).value || 0,
    photos: readTexts(sent(FeatureTypeId.PHOTO)),
  };
}

/** Added to a sent advert: the seller's adverts from before it. */
export const describeEarlier = (adverts: readonly OwnAdvert[]) => ({
  earlierIds: adverts.map(({ id }) => id),
  // the time by which adverts are listed: a renewed advert stands above others that were published later
  earlierPosted: Math.max(0, ...adverts.map((advert) => listedSince(advert) / 1000 || 0)),
});

/** Whether an advert, and so all that are listed after it, existed before this one was sent. */
export const isOlderThan = ({ earlierIds, earlierPosted = 0 }: SentAdvert, advert?: OwnAdvert) =>
  !earlierIds || !advert || listedSince(advert) / 1000 < earlierPosted;

/** Whether the server has created `advert` from the sent one. Only true if certain: the next save overwrites it. */
export const matchesSent = (
  { subcategoryId, titles, price, photos, earlierIds, earlierPosted = 0 }: SentAdvert,
  advert: OwnAdvert,
): boolean =>
  // without this list, an older similar advert could match
  !!earlierIds &&
  !earlierIds.includes(advert.id) &&
  Number(advert.subCategory?.id) === subcategoryId &&
  Number(advert.posted) >= earlierPosted &&
  (titles.length === 0 || titles.includes(advert.title)) &&
  (readAmount(advert.price?.value).value || 0) === price &&
  String(readTexts(advert.images?.value)) === String(photos);
