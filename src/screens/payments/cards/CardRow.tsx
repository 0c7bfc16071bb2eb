import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import type { PaymentCard } from '@/api/rest/wallet';
import { CheckMark } from '@/components/buttons/RadioButton';
import { Pressable } from '@/components/Pressable';
import { type OpenRowRef, SwipedRow } from '@/components/rows/SwipedRow';
import { Subtitle1, Subtitle2 } from '@/components/text/Typography';
import { MastercardIcon, VisaIcon } from './BrandMarks';

type Props = {
  card: PaymentCard;
  isSelected: boolean;
  openRow: OpenRowRef;
  toggle: (cardId: string) => void;
  remove: (cardId: string) => void;
};

export function CardRow({ card, isSelected, openRow, toggle, remove }: Props) {
  const { t } = useTranslation();
  const number = `**** **** **** ${(card.cardMask ?? '').slice(-4)}`;

  return (
    <Place>
      <SwipedRow
        openRow={openRow}
        actions={
          <Removal aria-label={`${t('delete')}: ${number}`} onPress={() => remove(card.id)}>
            <RemovalText>{t('delete')}</RemovalText>
          </Removal>
        }
      >
        <Row
          role="checkbox"
          aria-checked={isSelected}
          aria-label={`${card.cardType ?? ''} ${number}`}
          $isSelected={isSelected}
          onPress={() => toggle(card.id)}
        >
          <CheckMark isChecked={isSelected} size={20} />
          {card.cardType === 'Visa' ? <VisaIcon /> : <MastercardIcon />}
          <CardNumber>{number}</CardNumber>
        </Row>
      </SwipedRow>
    </Place>
  );
}

const Place = styled.View`
  margin-bottom: 8px;
`;

const Row = styled(Pressable)<{ $isSelected: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  min-height: 72px;
  margin: 0 16px;
  padding: 8px 24px;
  border: 2px solid ${({ theme, $isSelected }) => ($isSelected ? theme.colors.blue : theme.colors.cardBackground)};
  border-radius: 16px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const CardNumber = styled(Subtitle1)`
  flex-shrink: 1;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Removal = styled(Pressable)`
  height: 56px;
  justify-content: center;
  margin: 8px 16px 0 -20px;
  padding: 0 16px 0 24px;
  border-top-right-radius: ${({ theme }) => theme.borderRadius}px;
  border-bottom-right-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.red};
`;

const RemovalText = styled(Subtitle2)`
  text-align: right;
  color: ${({ theme }) => theme.colors.labelColorWhite};
`;
