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
import { useRefetchOnScreenFocus } from '@/hooks/useRefetchOnScreenFocus';
import { useRetry } from '@/hooks/useRetry';
import { shareAddress } from '@/platform/share';
import { openRoute } from '@/routes/openRoute';
import { readAdvert } from './readAdvert';
import { type AdvertParams, useViewRegistration } from './useViewRegistration';

/** Whether the gateway has refused to show the advert. After a time-out or a server's failure we don't know. */
function saysUnavailable(error: ApolloError) {
  const outcome = outcomeOf(error);
  return (
    isMissingData(error) || outcome === 'refused' || (error.graphQLErrors.length > 0 && outcome !== 'lost')
  );
}

/** The page's advert in plain values, and the actions for its address and its place on the map. */
export function useAdViewData(id: string, params: AdvertParams) {
  const { language } = useTranslation().i18n;
  const client = useApolloClient();
  useEffect(() => trackOpenAdvert(client, id), [client, id]);
  const registerView = useViewRegistration(id, params);
  const { data, previousData, error, loading, refetch } = api.ad_page.Advert({
    variables: { input: { id } },
    skip: !id,
    fetchPolicy: 'cache-first',
    // a missing advert may be shown again later, so the cache must not keep a null
    context: { needs: 'advert' },
    // don't set `notifyOnNetworkStatusChange`: each return to the page would count as another view
    onCompleted: ({ advert }) => {
      if (advert?.id) registerView(advert);
    },
  });

  // `error` reports the failure
  const refresh = useCallback(() => {
    if (id) refetch().catch(() => {});
  }, [id, refetch]);
  useRefetchOnScreenFocus(refresh);

  const isUnavailable = !!error && saysUnavailable(error);
  // after a sign-in and on each return the advert is loaded again; until then a public one stays visible
  const isUnanswered = loading || (!!error && !isUnavailable);
  const previousAdvert =
    isUnanswered && previousData?.advert?.state === Ad_State.AdStatePublic ? previousData.advert : null;
  const ad = isMissingData(error) ? null : (data?.advert ?? previousAdvert);
  useRetry(!!ad && !!error, refresh);
  const view = useMemo(() => readAdvert(ad), [ad]);

  // lets the seller's profile, which loads the account by login, find it in the cache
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
