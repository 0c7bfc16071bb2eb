/*
 * Shows what is paid for, its price, the balance and any shortage, above one main button. The
 * outer component reads the route's parameters and picks the key; the inner one gets its values
 * and handlers from usePayAdActions and draws them. A shortage turns the button from paying into
 * replenishing the account.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { ButtonRow } from '@/components/buttons/MainButtons';
import SimpleButton from '@/components/buttons/SimpleButton';
import { InfoRowAmount } from '@/components/rows/InfoRowAmount';
import NotificationCard from '@/components/rows/NotificationCard';
import { Body2 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { PayAdIcon } from '@/illustrations/PayAdIcon';
import { leiText } from '@/paidServices/money';
import { NotEnoughMoneyWarning } from '@/paidServices/NotEnoughMoneyWarning';
import { PaidScreen } from '@/paidServices/PaidScreen';
import { useFlowAdverts } from '@/paidServices/useFlowAdverts';
import { useScreenParams } from '@/routes/useScreenParams';
import type { PaymentParams } from './paymentKind';
import { usePayAdActions } from './usePayAdActions';

/** The payment for one advert: its publication, a package, or a republication. */
export function PayAd() {
  const params = useScreenParams(ScreenNamesEnum.PAY_AD);
  // These three values make up the key, so a change of one of them remounts Payment.
  // usePayAdActions keeps the advert and the kind of payment in state, and without a remount they
  // would stay those of the former payment.
  const { adIds, selectedPackage, renew } = params;

  // a new payment begins when the open screen gets another package or advert
  return <Payment key={`${adIds} ${selectedPackage?.id} ${renew}`} params={params} />;
}

function Payment({ params }: { params: PaymentParams }) {
  // One advert is paid for here, so further ids are ignored. Without an id the hook looks up no
  // advert and reports isEmpty.
  const [adId = ''] = useFlowAdverts(params).ids;
  const { t } = useTranslation();
  const { isLow } = useDimensionScreen();
  // What remains in state is isEmpty, loading, isLate, error and refetch, which go to PaidScreen.
  // A price that isn't above zero counts as a failure: the alert takes the place of the price row
  // and the main button is inactive.
  const {
    title,
    note,
    price,
    cash,
    debt,
    allowPackageChange,
    handlePay,
    replenish,
    changePackage,
    ...state
  } = usePayAdActions(adId, params);

  return (
    <PaidScreen title="payment" {...state}>
      {!isLow && (
        <Picture>
          <PayAdIcon />
        </Picture>
      )}
      {price > 0 ? (
        <InfoRowAmount title={title} amount={leiText(t, price)} />
      ) : (
        <Failure role="alert">{t('error')}</Failure>
      )}
      {cash > 0 && <InfoRowAmount title={t('account_current')} amount={leiText(t, cash)} />}
      {!!note && <NotificationCard text={note} mt={16} />}
      {debt > 0 && <NotEnoughMoneyWarning debt={debt} mt={16} />}
      <Buttons>
        <Row>
          <SimpleButton
            type="primary"
            text={t(debt > 0 ? 'replenish_account' : 'pay')}
            isActive={price > 0}
            onPress={debt > 0 ? replenish : handlePay}
          />
        </Row>
        {allowPackageChange && (
          <Row>
            <SimpleButton type="tertiary" text={t('choose_another_package')} onPress={changePackage} />
          </Row>
        )}
      </Buttons>
    </PaidScreen>
  );
}

/**
 * Takes the height that the rows leave over, but at least 200px, which is why low screens do
 * without it.
 */
const Picture = styled.View`
  flex: 1;
  min-height: 200px;
  align-items: center;
  justify-content: center;
`;

const Failure = styled(Body2)`
  text-align: center;
  color: ${({ theme }) => theme.colors.red};
`;

const Buttons = styled.View`
  gap: 10px;
  margin-top: 24px;
`;

const Row = styled(ButtonRow)`
  margin: 0 -4px;
`;
