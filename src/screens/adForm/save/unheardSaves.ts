import { FeatureTypeId } from '@/config/adForm';
import { readAmount, readMembers, readTexts } from '@/graphql/featureValues';
import type { CabinetAdvertFragmentFragment as OwnAdvert } from '@/graphql/generated';
import type { SentFeature } from './formatFeaturesNew';

/** A new advert that was sent without hearing back: the server may have it all the same. */
export type UnheardSave = { sentAt: number; subcategoryId: number; features: SentFeature[] };

/** Seconds that the phone's clock may be ahead of the server's. */
const CLOCK_DIFFERENCE = 600;

/** Whether the advert came of that save. A doubtful one doesn't count: it would be overwritten. */
export function isMadeBy({ sentAt, subcategoryId, features }: UnheardSave, advert: OwnAdvert) {
  const sent = (id: FeatureTypeId) => features.find((feature) => feature.id === id)?.value;
  const titles = Object.values(readMembers(sent(FeatureTypeId.TITLE))).filter(Boolean);

  return (
    Number(advert.subCategory?.id) === subcategoryId &&
    Number(advert.posted) > sentAt / 1000 - CLOCK_DIFFERENCE &&
    (titles.length === 0 || titles.includes(advert.title)) &&
    (readAmount(advert.price?.value).value || 0) === (readAmount(sent(FeatureTypeId.PRICE)).value || 0) &&
    String(readTexts(advert.images?.value)) === String(readTexts(sent(FeatureTypeId.PHOTO)))
  );
}
