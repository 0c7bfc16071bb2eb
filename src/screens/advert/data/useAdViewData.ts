import { type ApolloError, useApolloClient } from '@apollo/client';
import { useCallback, useEffect, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticsEventsEnum } from '@/analytics/events';
import { addPersistAnalyticsCreationAdData } from '@/analytics/funnels';
import { trackOpenAdvert } from '@/api/client/evictOldAdverts';
import { isMissingData } from '@/api/client/requiredDataLink';
import { outcomeOf } from '@/api/outcomeOf';
import { advertAddress } from '@/config/advertAddress';
import { Ad_State } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import { GetAccountByLoginDocument } from '@/graphql/generated';
import { useAskAgain } from '@/hooks/useAskAgain';
import { useRefetchOnScreenFocus } from '@/hooks/useRefetchOnScreenFocus';
import { shareAddress } from '@/platform/share';
import { openRoute } from '@/routes/openRoute';
import { readAdvert } from './readAdvert';
import { type AdvertParams, useViewRegistration } from './useViewRegistration';

/** The gateway has answered that it doesn't show this advert. A time-out or a broken server says nothing about it. */
function saysUnavailable(error: ApolloError) {
  const outcome = outcomeOf(error);
  return (
    isMissingData(error) || outcome === 'refused' || (error.graphQLErrors.length > 0 && outcome !== 'lost')
  );
}

/** The advert of the page in plain values, and what can be done with its address and its place. */
export function useAdViewData(id: string, params: AdvertParams) {
  const { language } = useTranslation().i18n;
  const client = useApolloClient();
  useEffect(() => trackOpenAdvert(client, id), [client, id]);
  const registerView = useViewRegistration(id, params);
  const { data, previousData, error, loading, refetch } = api.ad_page.Advert({
    variables: { input: { id } },
    skip: !id,
    fetchPolicy: 'cache-first',
    // an advert that wasn't there may be shown again: the cache must not remember that
    context: { needs: 'advert' },
    // with notices of its progress each return to the page would count as one more view
    onCompleted: ({ advert }) => {
      if (advert?.id) registerView(advert);
    },
  });

  // a failure arrives as `error`
  const refresh = useCallback(() => {
    if (id) refetch().catch(() => {});
  }, [id, refetch]);
  useRefetchOnScreenFocus(refresh);

  const isUnavailable = !!error && saysUnavailable(error);
  // a sign-in and each return to the page ask anew: until there is an answer, a public advert stays in sight
  const isUnanswered = loading || (!!error && !isUnavailable);
  const former =
    isUnanswered && previousData?.advert?.state === Ad_State.AdStatePublic ? previousData.advert : null;
  const ad = isMissingData(error) ? null : (data?.advert ?? former);
  useAskAgain(!!ad && !!error, refresh);
  const view = useMemo(() => readAdvert(ad), [ad]);

  // the seller's profile asks by login, and would wait for an account that is already here
  const seller = ad?.owner;
  useEffect(() => {
    if (!seller?.login) return;
    client.writeQuery({
      query: GetAccountByLoginDocument,
      variables: { input: seller.login },
      data: { getAccountByLogin: seller },
    });
  }, [client, seller]);

  const url = advertAddress(id, language);

  const onPressShare = () => {
    addPersistAnalyticsCreationAdData(
      AnalyticsEventsEnum.SHARE_CLICK,
      {
        ad_id: ad?.id,
        category: view.categoryId,
        subcategory: view.subcategoryId,
      },
      true,
    );
    return shareAddress(url, view.title);
  };

  const handleExpandMap = () =>
    openRoute(ScreenNamesEnum.MAP_AD_VIEW, {
      centerCoordinates: view.centerCoordinates,
      tooltipText: view.fullAddress,
    });

  return { ...view, id, ad, isUnavailable, url, error, loading, refetch, onPressShare, handleExpandMap };
}

export type AdvertPageData = ReturnType<typeof useAdViewData>;
