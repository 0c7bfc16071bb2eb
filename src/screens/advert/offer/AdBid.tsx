/*
 * Renders the bargain button, its price dialog and the state of the user's offer. The state and
 * the handlers come from `useAdBid`: the button leads to the dialog, submitting a price closes it
 * and sends the offer, and the line below then shows the offer that has arrived.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { BidModal } from '@/adverts/offers/BidModal';
import { formatPrice } from '@/adverts/prices';
import Button from '@/components/buttons/Button';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Body2 } from '@/components/text/Typography';
import { ButtonBox } from '../ButtonBox';
import { type BidAdvert, useAdBid } from './useAdBid';

/** Lets the buyer offer a price. */
export function AdBid({ advert }: { advert: BidAdvert }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The rest, `modalVisibility` and its setter, is spread into `BidModal`. A field added to the
  // hook's result reaches the dialog too, unless it is named here.
  const { adCurrency, sentOffer, isSending, onPressBurgain, onPressSubmit, ...visibility } = useAdBid(advert);

  // The spinner replaces the text of an earlier offer. If the new one fails, the earlier text
  // returns, because `sentOffer` changes only on arrival.
  return (
    <>
      <ButtonBox>
        <Button
          icon="discount"
          text={t('burgain')}
          textWeight="medium"
          textColor={colors.blue}
          backgroundColor={colors.cardBackground}
          onPress={onPressBurgain}
          testID="ad-bargain"
        />
        <BidModal
          name={advert.id}
          {...visibility}
          defaultCurrency={adCurrency}
          onSubmitPrice={onPressSubmit}
        />
      </ButtonBox>
      {isSending && <LoadingIndicator size="small" style={{ marginBottom: 16 }} />}
      {sentOffer && !isSending && (
        <Sent role="status">
          {`${t('YOU_SUGGESTED_BUY')} ${t('buy_for')} ${formatPrice({ price: sentOffer.amount, currency: sentOffer.currency, t })}`}
        </Sent>
      )}
    </>
  );
}

const Sent = styled(Body2)`
  margin: -4px 16px 16px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor2};
`;
