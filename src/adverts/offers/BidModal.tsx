import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import Button from '@/components/buttons/Button';
import StyledTextInput from '@/components/forms/StyledTextInput';
import CustomModal from '@/components/windows/CustomModal';
import { type OfferCurrency, PriceUnitSwitcher } from './PriceUnitSwitcher';
import { UNITS, useBidModalContent } from './useBidModalContent';

export type SuggestedPrice = { amount: string; currency: OfferCurrency };

export type BidModalProps = {
  modalVisibility: boolean;
  setModalVisibility: (isVisible: boolean) => void;
  /** Closes the window as well. An offer that comes to `false` has failed, and its amount returns to the field. */
  onSubmitPrice: (price: SuggestedPrice) => unknown;
  defaultCurrency?: OfferCurrency;
};

/** Takes a price to offer. What was typed and chosen stays when the window closes without an offer. */
export function BidModal({ modalVisibility, setModalVisibility, ...offer }: BidModalProps) {
  const { t } = useTranslation();
  const { selectedUnit, selectUnit, suggestedPrice, priceField, sendSuggestion } = useBidModalContent(offer);

  return (
    <CustomModal
      name={t('suggest_price')}
      withCloseButton
      modalVisibility={modalVisibility}
      setModalVisibility={setModalVisibility}
    >
      <Content>
        <Row>
          <StyledTextInput placeholder={t('suggest_price')} {...priceField} />
          <PriceUnitSwitcher onPressUnit={selectUnit} units={UNITS} selectedUnit={selectedUnit} />
        </Row>
        <Button text={t('send_suggestion')} isActive={!!suggestedPrice} onPress={sendSuggestion} />
      </Content>
    </CustomModal>
  );
}

const Content = styled.View`
  gap: 16px;
  padding: 8px 16px 0;
`;

const Row = styled.View`
  flex-direction: row;
  gap: 8px;
`;
