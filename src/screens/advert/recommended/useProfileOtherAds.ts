/*
 * Builds the list of other adverts for an advert's page and reports impressions of the promoted
 * ones in it. Two independent requests feed it: boosters, filtered by the contact's user id and
 * the advert's characteristics, and up to ten of the seller's adverts, found by login. adsMixer
 * joins both into renderAds. The positions given to registerImpression refer to that list, so a
 * caller must keep its order.
 */
import { useMemo, useRef } from 'react';
import { type PromotedAd, promotedAds } from '@/adverts/promoted/promotedAds';
import { useBoosters } from '@/adverts/promoted/useBoosters';
import { RECOMMENDATIONS_SOURCE } from '@/config/device';
import { Ad_State, Ads_Sort, Booster_Placement, Booster_PromotedEntityType } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import type { AdvertSmallFragmentFragment } from '@/graphql/generated';
import { useRetry } from '@/hooks/useRetry';
import { openRoute } from '@/routes/openRoute';
import type { DisplayGroup } from '../characteristics/displayGroups';
import type { AdvertPageData } from '../data/useAdViewData';
import { useBoostersFeatures } from './useBoostersFeatures';

export type OtherAdsOptions = {
  advert: Pick<AdvertPageData, 'id' | 'login' | 'contactUserId' | 'categoryId'>;
  groupFeatures: DisplayGroup[];
};

/** With fewer adverts, the profile would show nothing more. */
const MIN_ADS_FOR_PROFILE = 5;

const byAge = (one: AdvertSmallFragmentFragment, other: AdvertSmallFragmentFragment) =>
  Number(one.id) - Number(other.id);

/** Puts the promoted adverts before the seller's others. They are left out if the seller has no others. */
function adsMixer(promoted: PromotedAd[], profileAds: AdvertSmallFragmentFragment[]) {
  // filter makes a new array, so the sort below doesn't reorder the fetched list.
  const others = profileAds.filter(({ state }) => state !== Ad_State.AdStateHidden);
  if (!promoted.length || !profileAds.length) return others;
  // Only a mixed list is sorted, lower ids first; without promoted adverts the server's order
  // stays. Ids are compared as numbers: 9 comes before 10, but as strings it would come after.
  return [...promoted, ...others.sort(byAge)];
}

export function useProfileOtherAds({ advert, groupFeatures }: OtherAdsOptions) {
  const { id, login, contactUserId, categoryId } = advert;
  const { boosterFilterFeatures } = useBoostersFeatures(groupFeatures);
  const { chunks, chunksLoading, handleTokenRegisterImpression } = useBoosters({
    variables: {
      placement: Booster_Placement.AdFooter,
      chunkSize: 1,
      limit: 3,
      source: RECOMMENDATIONS_SOURCE,
      filter: {
        userIdStrict: contactUserId,
        excludeIds: [{ id, type: Booster_PromotedEntityType.Ad_Tavlo }],
        features: boosterFilterFeatures,
      },
    },
    skip: !categoryId,
  });
  const { data, error, refetch } = api.account_profile.GetProfileAds({
    variables: {
      input: { login, sort: Ads_Sort.SortAdsRandom, pagination: { skip: 0, limit: 10 } },
    },
    skip: !login,
    fetchPolicy: 'no-cache',
  });
  // The empty catch keeps a failed retry from becoming an unhandled rejection; the failure still
  // shows in `error`.
  useRetry(!!error, () => refetch().catch(() => {}));
  const profileAds = data?.profileAds?.ads;
  const promoted = useMemo(() => promotedAds(chunks), [chunks]);
  const renderAds = useMemo(() => adsMixer(promoted, profileAds ?? []), [promoted, profileAds]);

  const handleNavigateToAds = () => {
    // Promoted adverts count too: two of them and three others are enough to open the profile.
    if (renderAds.length >= MIN_ADS_FOR_PROFILE)
      openRoute(ScreenNamesEnum.SELLER_PROFILE, { userLogin: login });
  };

  // A ref keeps the tokens between renders, and adding one causes no new render.
  const reportedTokens = useRef(new Set<string>());
  /** An advert may be listed twice, as promoted and as one of the seller's others; its impression counts once. */
  const registerImpression = (position: number) => {
    // A position outside the list gives no item, so no token is found and nothing is reported.
    // Promoted entries hold their advert under `ad`, the seller's others are the advert itself.
    const item = renderAds[position];
    const shownId = item && ('ad' in item ? item.ad.id : item.id);
    const token = promoted.find(({ ad }) => ad.id === shownId)?.impressionToken;
    if (!token || reportedTokens.current.has(token)) return;
    reportedTokens.current.add(token);
    handleTokenRegisterImpression(token);
  };

  return { renderAds, chunksLoading, handleNavigateToAds, registerImpression };
}
