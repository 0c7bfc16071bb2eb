/*
 * Combines the preview, the days and the payment footer for a wide card, with state and actions
 * from useWideCard. An inactive card shows at most one notice above the total and a button that
 * calls activate. An active one locks the days and leaves only the button that opens the stop
 * dialog usable.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { AdListItem } from '@/adverts/cards/rest/AdListItem';
import { ButtonRow, MainButton } from '@/components/buttons/MainButtons';
import SimpleButton from '@/components/buttons/SimpleButton';
import { InfoRowAmount } from '@/components/rows/InfoRowAmount';
import NotificationCard from '@/components/rows/NotificationCard';
import { leiText } from '@/paidServices/money';
import { NotEnoughMoneyWarning } from '@/paidServices/NotEnoughMoneyWarning';
import { PaidScreen } from '@/paidServices/PaidScreen';
import { dayOptionsForEnableProducts } from './days';
import { StopDialog } from './StopDialog';
import { useWideCard } from './useWideCard';
import { Validity } from './Validity';

/** Buys a wide card for an advert in lists, without a separate confirmation. */
export function WideCard() {
  const { t } = useTranslation();
  const card = useWideCard();
  const { preview, isActive, notEnoughPhotos, debt, budget } = card;

  // Only the first matching reason is shown: debt comes before another active product, and that
  // before too few photos. If none applies, the result is false and nothing is rendered.
  const notice = () => {
    if (debt > 0) return <NotEnoughMoneyWarning debt={debt} />;
    if (card.isOtherActive)
      return <NotificationCard type="error" text={t('highlight_product_is_activated')} />;
    return notEnoughPhotos && <NotificationCard type="error" text={t('wide_card_not_enough_photos')} />;
  };
  // With debt the button is for topping up the account, so too few photos don't block it. With a
  // budget of 100, a debt of 50 and too few photos it is active; with the same budget and no debt
  // it is inactive until there are enough photos.
  const buttons = isActive ? (
    <ButtonRow>
      <SimpleButton big type="primary" text={t('save')} isActive={false} />
      <SimpleButton
        big
        type="secondary"
        text={t('disable')}
        isActive={!card.isBusy}
        onPress={card.openDialog}
      />
    </ButtonRow>
  ) : (
    <MainButton
      text={t(debt > 0 ? 'replenish_account' : 'activate')}
      loading={card.isBusy}
      isActive={budget !== 0 && !card.isBusy && (debt > 0 || !notEnoughPhotos)}
      onPress={card.activate}
    />
  );

  // The total stays in the footer in both states, but the notice is only worked out for an
  // inactive card, since its reasons concern a purchase.
  return (
    <PaidScreen
      title="wide_card"
      loading={card.loading}
      error={card.error}
      refetch={card.refetch}
      isEmpty={card.isEmpty}
      isLate={card.isLate}
      footerHeight={78}
      failure={card.failure}
      footer={
        <>
          {!isActive && notice()}
          <InfoRowAmount title={t('total')} amount={leiText(t, budget)} isCounted />
          {buttons}
        </>
      }
    >
      <Preview>{preview && <AdListItem item={preview} type="horizontal" preview />}</Preview>
      <Validity
        remaining={card.remaining}
        days={dayOptionsForEnableProducts}
        daySelected={card.days}
        setDaySelected={card.setDays}
        disabled={isActive}
      />
      <StopDialog
        {...card.dialog}
        title="widecard_remove_question"
        description="widecard_remove_description"
      />
    </PaidScreen>
  );
}

/**
 * The wrapper is rendered even without a preview, so its top margin stays while the advert is
 * absent.
 */
const Preview = styled.View`
  margin-top: 12px;
`;
