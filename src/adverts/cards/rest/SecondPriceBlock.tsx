import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { findSecondPrice, usePriceFormat } from '@/adverts/prices';
import { Caption2 } from '@/components/text/Typography';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { EndPreservingText } from '../shared/EndPreservingText';
import type { ListItem } from './listItem';

type SecondPriceBlockProps = { item: ListItem; vertical?: boolean; isWide?: boolean };

export function SecondPriceBlock({ item, vertical = false, isWide = false }: SecondPriceBlockProps) {
  const { t } = useTranslation();
  const { isSmall } = useDimensionScreen();
  const [formatPrice] = usePriceFormat();
  const price = findSecondPrice(item, t, formatPrice);
  if (!price) return null;
  const fontSize = isSmall ? (vertical ? 9 : 11) : 12;

  return (
    <Pill $isWide={isWide}>
      <EndPreservingText Text={Text} style={{ fontSize, lineHeight: fontSize + 1 }} {...price} />
    </Pill>
  );
}

const Pill = styled.View<{ $isWide: boolean }>`
  flex-shrink: 1;
  flex-direction: row;
  align-items: flex-start;
  align-self: flex-start;
  max-width: 100%;
  height: 16px;
  margin: 3px 0 0 ${({ $isWide }) => ($isWide ? 8 : 0)}px;
  padding: 2px 6px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.colors.blue3};
`;

// the padding keeps descenders visible, since overflow is hidden
const Text = styled(Caption2)`
  padding-bottom: 2px;
  color: ${({ theme }) => theme.colors.blue};
`;
