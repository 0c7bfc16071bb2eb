/*
 * Loads one advert and chooses between four views: loading, error, the advert's page and the page
 * for unavailable adverts. `pageRules` combines the loaded data with the current user's id, and
 * its result decides whether an existing advert may be shown. All hooks stand above the early
 * returns, so they run in the same order whichever view is drawn.
 */
import { useEffect } from 'react';
import { pageSizeAddress } from '@/adverts/gallery/mediaItems';
import { isMissingData } from '@/api/client/requiredDataLink';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { useAuth } from '@/platform/account/auth';
import { prefetchImages } from '@/platform/imageCache';
import { announceUnavailableAdvert } from '@/state/ownAdverts';
import { AdvertPage } from './AdvertPage';
import { useAdViewData } from './data/useAdViewData';
import type { AdvertParams } from './data/useViewRegistration';
import { pageRules } from './pageRules';
import { useGetCurrenciesRates } from './summary/useGetCurrenciesRates';
import { NotAvailablePage } from './unavailable/NotAvailablePage';

export function AdContent({ id, params }: { id: string; params: AdvertParams }) {
  const { currentUser } = useAuth();
  const advert = useAdViewData(id, params);
  // loaded together with the advert: a price line that grows later would push the page down
  const prices = useGetCurrenciesRates(advert.price, advert.currency);
  const { ad, isUnavailable, loading, error, refetch } = advert;
  const rules = pageRules(advert, currentUser?.id);
  // With an advert the rules decide. Without one only an answer with missing data counts, so a
  // failed connection doesn't announce the advert as gone.
  const isGone = ad ? rules.isAdNotForShow : isMissingData(error);
  useEffect(() => {
    if (isGone) announceUnavailableAdvert(id);
  }, [isGone, id]);

  // the card has passed the first picture's name, so load it together with the advert
  const firstImage = params.images?.[0];
  useEffect(() => {
    if (firstImage) prefetchImages([pageSizeAddress(firstImage)]);
  }, [firstImage]);

  // Only the first load shows the indicator; while an advert is being refetched its page stays.
  if (loading && !ad)
    return (
      <SafeAreaViewContainer>
        <Header />
        <LoadingIndicator size="small" />
      </SafeAreaViewContainer>
    );
  // An unavailable advert may come with an error too. It is let through to `NotAvailablePage`, as
  // trying again wouldn't help.
  if (!ad && error && !isUnavailable)
    return (
      <SafeAreaViewContainer>
        <Header />
        <ErrorPage error={error} refetch={refetch} mt={100} />
      </SafeAreaViewContainer>
    );
  return (
    <SafeAreaViewContainer>
      {ad && !rules.isAdNotForShow ? (
        <AdvertPage ad={ad} advert={advert} rules={rules} prices={prices} />
      ) : (
        <NotAvailablePage />
      )}
    </SafeAreaViewContainer>
  );
}
