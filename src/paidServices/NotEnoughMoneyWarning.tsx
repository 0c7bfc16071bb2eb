/*
 * Puts two translated phrases and the formatted sum into an error card; the caller works out the
 * debt and decides when the card appears.
 */
import { useTranslation } from 'react-i18next';
import NotificationCard, { InfoCardText } from '@/components/rows/NotificationCard';
import { UniqTestIdEnum } from '@/components/testIds';
import { Caption3 } from '@/components/text/Typography';
import { leiText } from './money';

type Props = {
  /** In lei. */
  debt: number;
  mt?: number;
  mb?: number;
};

/** Shows how much money is missing for a purchase. */
export function NotEnoughMoneyWarning({ debt, mt, mb }: Props) {
  const { t } = useTranslation();

  // The space at the end of the template separates the phrase from the sum, since JSX drops the
  // line break between them.
  return (
    <NotificationCard type="error" mt={mt} mb={mb} testID={UniqTestIdEnum.NOTIFICATION_CARD.NOT_ENOUGH_MONEY}>
      <InfoCardText error>
        {`${t('not_enough_money')}.\n${t('need_to_replenish')} `}
        <Caption3 weight="medium">{leiText(t, debt)}</Caption3>
      </InfoCardText>
    </NotificationCard>
  );
}
