import { useTranslation } from 'react-i18next';
import { useTheme } from 'styled-components/native';
import { BidModal } from '@/adverts/offers/BidModal';
import Button from '@/components/buttons/Button';
import { ButtonBox } from '../ButtonBox';
import { type BidAdvert, useAdBid } from './useAdBid';

/** Lets a buyer bargain. */
export function AdBid({ advert }: { advert: BidAdvert }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { adCurrency, onPressBurgain, onPressSubmit, ...visibility } = useAdBid(advert);

  return (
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
      <BidModal name={advert.id} {...visibility} defaultCurrency={adCurrency} onSubmitPrice={onPressSubmit} />
    </ButtonBox>
  );
}
