/*
 * Lists the chosen adverts with their prices and lets the user pay for republishing them.
 * useRepublication supplies the adverts, the total, the balance and the actions; PaidScreen gets
 * the loading, error and empty states, the cards and the footer. The adverts that can be paid for
 * make up the total, while the others stay in the list as unavailable. If the balance is too
 * small, the main button leads to the saved cards instead of starting the payment.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { ButtonRow } from '@/components/buttons/MainButtons';
import SimpleButton from '@/components/buttons/SimpleButton';
import { InfoRowAmount } from '@/components/rows/InfoRowAmount';
import NotificationCard from '@/components/rows/NotificationCard';
import { useOpenRow } from '@/components/rows/SwipedRow';
import { UniqTestIdEnum } from '@/components/testIds';
import { Ad_State } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { getCategories } from '@/config/utils/getCategories';
import { listedSince } from '@/config/utils/listedSince';
import useDateFormat from '@/hooks/useDateFormat';
import { ConfirmAdCard } from '@/paidServices/ConfirmAdCard';
import { leiText } from '@/paidServices/money';
import { NotEnoughMoneyWarning } from '@/paidServices/NotEnoughMoneyWarning';
import { PaidScreen } from '@/paidServices/PaidScreen';
import { openRoute } from '@/routes/openRoute';
import { RefreshIndicator } from './RefreshIndicator';
import { useRepublication } from './useRepublication';

const { COST_DEPENDENCY, CANCEL_BUTTON, CONFIRM_BUTTON } = UniqTestIdEnum.REPUBLISH;

/** Republishes the chosen adverts once, which moves them to the top of their lists. */
export function Republication() {
  const { t } = useTranslation();
  const [formatDate, formatDateToNow] = useDateFormat();
  const openRow = useOpenRow();
  const {
    ads,
    paidAds,
    totalCount,
    cash,
    debt,
    loading,
    error,
    refetch,
    isBusy,
    isLate,
    republish,
    close,
    deleteCardItem,
  } = useRepublication();
  // Counts all chosen adverts, also those that can't be paid for: with two chosen and one payable,
  // the texts for several still show.
  const isSingle = ads.length === 1;

  // The debt decides both the label and the action of the second button. With a debt of 10 it says
  // "replenish_account" and opens the cards, with 0 it says "activate" and republishes. The button
  // is off while the total is 0, and isBusy turns off both buttons.
  const footer = (
    <>
      <InfoRowAmount title={t('total_sum')} amount={leiText(t, totalCount)} />
      <InfoRowAmount title={t('account_current')} amount={leiText(t, cash)} />
      {debt > 0 && <NotEnoughMoneyWarning debt={debt} mt={16} />}
      {isSingle ? (
        <NotificationCard mt={16} text={t('second_payment_ad')} testID="second_payment_ad" />
      ) : (
        <NotificationCard
          mt={16}
          text={t('publication_cost_dependency')}
          testID={COST_DEPENDENCY}
          link={{
            text: t('detailed'),
            onPress: () => openRoute(ScreenNamesEnum.PROJECT_POLICY_PAGE, { path: 'ad', title: 'ad' }),
          }}
        />
      )}
      <ButtonRow>
        <SimpleButton
          type="light"
          text={t('cancel')}
          isActive={!isBusy}
          onPress={close}
          testID={CANCEL_BUTTON}
        />
        <SimpleButton
          type="primary"
          text={t(debt > 0 ? 'replenish_account' : 'activate')}
          isActive={totalCount > 0 && !isBusy}
          loading={isBusy}
          onPress={debt > 0 ? () => openRoute(ScreenNamesEnum.MY_CREDIT_CARDS) : republish}
          testID={CONFIRM_BUTTON}
        />
      </ButtonRow>
    </>
  );

  // While there is an error, loading is passed as false, so PaidScreen doesn't get both at once.
  return (
    <PaidScreen
      title="republication"
      loading={loading && !error}
      error={error}
      isEmpty={ads.length === 0}
      refetch={refetch}
      footer={footer}
      footerHeight={120}
      isLate={isLate}
    >
      {isSingle && (
        <Picture>
          <RefreshIndicator />
        </Picture>
      )}
      {ads.map(({ id, title, state, subCategory, reseted, posted, expire }) => {
        // Undefined for an advert without a price or in a state that rules out republication. Its
        // card then shows a price of 0 and is unavailable, with a text that tells a draft from
        // other states.
        const paid = paidAds.find((advert) => advert.id === id);
        // expire is in seconds and is turned into milliseconds: 1700000000 becomes 1700000000000.
        // An empty result drops the row for the remaining time.
        const timeLeft = formatDateToNow(Number(expire) * 1000);
        return (
          <ConfirmAdCard
            key={id}
            title={title ?? ''}
            date={formatDate(listedSince({ reseted, posted }), 'dd MMMM')}
            rows={[
              { title: t('category'), value: getCategories(subCategory).category.title ?? '' },
              { title: t('publication_price'), value: leiText(t, paid?.price ?? 0) },
              ...(timeLeft ? [{ title: t('remain'), value: timeLeft }] : []),
            ]}
            isAvailable={!!paid}
            blockedText={t(state === Ad_State.AdStateDraft ? 'not_completed' : 'not_active')}
            openRow={openRow}
            onPressDelete={() => deleteCardItem(id)}
          />
        );
      })}
    </PaidScreen>
  );
}

const Picture = styled.View`
  align-items: center;
  margin: 50px 0;
`;
