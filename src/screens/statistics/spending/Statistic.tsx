/*
 * Assembles the statistics screen, where the header stays in place while the content below it
 * loads, fails or shows figures. One hook supplies the loading state, the data and the handlers;
 * the account selector and the period picker report changes back through those handlers. The
 * content is keyed by the user's id, so another user gets a newly mounted copy with fresh state.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { usePageViewAnalytics } from '@/analytics/usePageViewAnalytics';
import Header from '@/components/screen/Header';
import { PageBackgroundScrollView } from '@/components/screen/PageBackgroundScrollView';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Subtitle2 } from '@/components/text/Typography';
import { SelectOption } from '@/components/windows/SelectOption';
import { useAuth } from '@/platform/account/auth';
import { DateRangePicker } from '../period/DateRangePicker';
import { ChartPie } from './ChartPie';
import { useStatisticsProps } from './useStatisticsProps';

/** The user's spending on paid services. */
export function Statistic() {
  const { currentUser } = useAuth();
  usePageViewAnalytics(AnalyticsLocationsEnum.STATISTICS);

  return (
    <SafeAreaViewContainer>
      <Header pageTitle="statistic" />
      {/* the next user of this phone must not see these figures */}
      <Spending key={currentUser?.id} />
    </SafeAreaViewContainer>
  );
}

function Spending() {
  const { t } = useTranslation();
  // The account selector is drawn only if `isBusiness` is set, and the picker then needs its own
  // space above. The picker gets no `minDate`, so only days after `maxDate` are disabled.
  const { loading, error, refetch, isBusiness, period, ...props } = useStatisticsProps();

  // Loading is checked before the error, and either one replaces the whole content. That unmounts
  // the picker too, so a tapped but unsaved day is lost.
  if (loading) return <LoadingIndicator size="small" />;
  if (error) return <ErrorPage error={error} refetch={refetch} />;
  return (
    <Page>
      <Title weight="bold">{t('spends_services')}</Title>
      {isBusiness && (
        <SelectOption
          name={t('choose_another_account')}
          options={props.accountsItems}
          selectedOption={props.accountId}
          onChange={props.changeBusinessAccount}
        />
      )}
      <DateRangePicker
        values={period}
        onChange={props.changePeriod}
        maxDate={props.maxDate}
        mt={isBusiness ? 16 : 0}
      />
      <ChartPie
        categories={props.categories}
        totalAmount={props.totalAmount}
        remainMoney={props.remainMoney}
      />
    </Page>
  );
}

/**
 * The padding belongs to the scrolled content, so the bottom space appears after the last item
 * instead of shrinking the scroll view.
 */
const Page = styled(PageBackgroundScrollView).attrs({
  contentContainerStyle: { paddingHorizontal: 16, paddingBottom: 12 },
})``;

const Title = styled(Subtitle2)`
  margin: 16px 0;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
