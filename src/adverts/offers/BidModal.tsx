/*
 * Shows a window with a price field, a choice of currency and a button that sends the offer. The
 * component only connects the parts: `useBidModalContent` supplies the field's props, the selected
 * currency and the action of the button.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import Button from '@/components/buttons/Button';
import StyledTextInput from '@/components/forms/StyledTextInput';
import CustomModal from '@/components/windows/CustomModal';
import { PriceUnitSwitcher } from './PriceUnitSwitcher';
import { type Offer, UNITS, useBidModalContent } from './useBidModalContent';

type Props = Offer & { modalVisibility: boolean; setModalVisibility: (isVisible: boolean) => void };

/**
 * Asks for the price that the user wants to offer. The typed price stays if the window is closed without sending it.
 */
export function BidModal({ modalVisibility, setModalVisibility, ...offer }: Props) {
  const { t } = useTranslation();
  // Called outside `CustomModal`, so what the hook holds lasts as long as `BidModal` is mounted,
  // whatever the window does with its children. Without a `suggestedPrice` the button is inactive.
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
          <StyledTextInput placeholder={t('suggest_price')} {...priceField} style={{ flexBasis: 110 }} />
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

/**
 * The switcher moves below the field when the two don't fit side by side.
 */
const Row = styled.View`
  flex-flow: row wrap;
  gap: 8px;
`;
