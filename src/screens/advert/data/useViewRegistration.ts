import { useContext, useEffect, useRef, useState } from 'react';
import { analyticsForCurrentUser } from '@/analytics/analytics';
import { AnalyticsEventsEnum, AnalyticsItemListNameEnum } from '@/analytics/events';
import { Unit } from '@/config/schemaTypes';
import type { ScreenNamesEnum } from '@/config/screenNames';
import type { ScreenParams } from '@/config/screenParams';
import { getCategoriesInfo } from '@/config/utils/getCategoriesInfo';
import { api } from '@/graphql/api';
import { readOption, readPrice } from '@/graphql/featureValues';
import type { UpsertViewMutation } from '@/graphql/generated';
import { useAuth } from '@/platform/account/auth';
import { IsFromPreviousSession } from '@/platform/account/sessionScope';
import { readUserTrackingId } from '@/state/trackingId';
import type { FullAdvert } from './fullAdvert';

export type AdvertParams = ScreenParams[ScreenNamesEnum.SUBCATEGORY_AD];

// these requests may fail silently, and the page shouldn't re-render for their results
const ignoringOutcome = { ignoreResults: true, onError: () => {} };

/**
 * Returns a function that counts this opening of the advert as one view, and adds it to the user's history. A page
 * that was opened in a previous session doesn't count for the current user.
 */
export function useViewRegistration(pageId: string, { externalId, index, analyticsLocation }: AdvertParams) {
  const { isLogined } = useAuth();
  const isFromPreviousSession = useContext(IsFromPreviousSession);
  const [userTrackingId, setUserTrackingId] = useState('');
  const isCounted = useRef(false);
  const { mutate: upsertView } = api.ad_page.UpsertView(ignoringOutcome);
  const { mutate: addToHistory } = api.ad_page.ViewedAd(ignoringOutcome);

  useEffect(() => {
    if (isLogined) return;
    readUserTrackingId().then(
      (id) => id && setUserTrackingId(id),
      () => {},
    );
  }, [isLogined]);

  const viewOf = ({ subCategory }: FullAdvert) => {
    const { categoryId, subcategoryId } = getCategoriesInfo(subCategory);
    const isFromOutside = externalId !== undefined;
    return {
      category: categoryId,
      subcategory: subcategoryId,
      ad_id: pageId,
      ...(!isFromOutside && index !== undefined && { index: index + 1 }),
      location: isFromOutside ? AnalyticsItemListNameEnum.EXTERNAL_LINK : analyticsLocation,
    };
  };

  const countView = (ad: FullAdvert) => {
    // after a sign-in on this page the advert is loaded again: that adds it to the new user's history, but is the
    // same view
    if (isCounted.current) return;
    isCounted.current = true;
    const report = analyticsForCurrentUser();
    upsertView({
      variables: { input: { adId: ad.id } },
      // the answer may be empty
      onCompleted: (answer?: UpsertViewMutation | null) => {
        if (answer?.upsertView) report(AnalyticsEventsEnum.VIEW_AD_PAGE, viewOf(ad));
      },
    });
  };

  return (ad: FullAdvert) => {
    if (isFromPreviousSession) return;
    countView(ad);
    if (!isLogined && !userTrackingId) return;

    const price = readPrice(ad.price?.value);
    const { categoryId = 0, subcategoryId = 0 } = getCategoriesInfo(ad.subCategory);
    addToHistory({
      variables: {
        input: {
          adId: ad.id,
          userTrackingId,
          price: price.value ?? 0,
          currency: price.unit ?? Unit.UnitUnspecified,
          offerType: readOption(ad.offerType?.value).optionId,
          title: ad.title ?? '',
          categoryId,
          subcategoryId,
        },
      },
    });
  };
}
