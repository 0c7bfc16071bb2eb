/*
 * Shows a company and its adverts in one paged list, with the company's details as the list's
 * header. `useCompany` supplies the pages, the first response and the two ways to load again:
 * `pull` for the gesture and `reload` for changes made in the header. `Contents` settles loading,
 * failure and absence before it draws the list.
 */
import { AdListItem } from '@/adverts/cards/rest/AdListItem';
import type { ListItem } from '@/adverts/cards/rest/listItem';
import type { CompanyAd } from '@/api/rest/companies';
import { PagedList } from '@/components/list/PagedList';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import EmptyPage from '@/components/states/EmptyPage';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useScreenParams } from '@/routes/useScreenParams';
import { CompanyInfo } from './CompanyInfo';
import { useCompany } from './useCompany';

// the list adds the space between the cards
const cardStyle = { marginBottom: 0 };
const drawAdvert = (ad: CompanyAd) => (
  <AdListItem item={ad as ListItem} type="horizontal" style={cardStyle} />
);
const keyOf = ({ id }: CompanyAd) => id;
const testIdOf = (_: CompanyAd, index: number) => `company-ad-${index}`;

export function CompanyPage() {
  const { companyId } = useScreenParams(ScreenNamesEnum.COMPANY_PAGE);

  // The key gives each company its own `Contents`. Without it the `isFound` flag in `useCompany`
  // would outlive a change of `companyId`, and an unknown second company would be treated as a
  // failed request.
  return (
    <SafeAreaViewContainer>
      <Header pageTitle="company_page" />
      <Contents key={companyId} companyId={companyId} />
    </SafeAreaViewContainer>
  );
}

function Contents({ companyId }: { companyId: string }) {
  const { list, response, isPulled, pull, reload } = useCompany(companyId);
  const company = response?.company;

  if (list.isLoading) return <LoadingIndicator size="large" />;
  // The error page is only for a company that has never been loaded. Once there is a response, a
  // failed request leaves the list in place.
  if (!response && list.error)
    return <ErrorPage error={list.error} refetch={list.refresh} loading={list.isRefreshing} />;
  // An unknown company arrives as a response whose `company` is null, so it ends here, without a
  // retry.
  if (!response || !company) return <EmptyPage text="error_no_ads" />;

  return (
    <PagedList
      list={list}
      renderRow={drawAdvert}
      keyOf={keyOf}
      testIdOf={testIdOf}
      emptyText="empty_list"
      header={<CompanyInfo company={company} response={response} reload={reload} />}
      refreshing={isPulled}
      onRefresh={pull}
    />
  );
}
