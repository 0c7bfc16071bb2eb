/*
 * Draws a date line of fixed height, which stays in place without a date, so the layout below
 * doesn't move.
 */
import styled from 'styled-components/native';
import { Caption2 } from '@/components/text/Typography';
import useDateFormat from '@/hooks/useDateFormat';

/** `date` is in seconds, as the gateway sends it. */
export function AdDate({ date }: { date?: number | string | null }) {
  const [formatDate] = useDateFormat();

  // A date of 0 counts as missing.
  return <Block>{date ? <Text>{formatDate(Number(date) * 1000, 'dd MMM HH:mm')}</Text> : null}</Block>;
}

const Block = styled.View`
  height: 12px;
`;

const Text = styled(Caption2)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;
