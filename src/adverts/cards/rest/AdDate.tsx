/*
 * Draws the date line of a card. The user's own advert shows its category and view counter with
 * the date, any other the date alone or after its region.
 */
import styled from 'styled-components/native';
import { Caption1 } from '@/components/text/Typography';
import useDateFormat from '@/hooks/useDateFormat';
import { AdViews } from '../shared/AdViews';
import type { ListItem } from './listItem';
import { MyAdCategory } from './MyAdCategory';

/** The day on which the advert was last moved up, or else published. */
export function useAdDate({ reseted, posted, date }: Pick<ListItem, 'reseted' | 'posted' | 'date'>) {
  const [formatDate] = useDateFormat();
  // A zero counts as missing, so reseted 0 falls through to posted. The stamps are in seconds:
  // 1798758022 becomes 1798758022000 ms.
  const time = reseted || posted || date;
  return time ? formatDate(time * 1000, 'd MMM HH:mm') : '';
}

/**
 * Replaces the spaces inside the date, so that a long region wraps before the date and not within
 * it.
 */
const NO_BREAK = '\u00a0';

type AdDateProps = { item: ListItem; isMyAd?: boolean; region?: string };

export function AdDate({ item, isMyAd = false, region = '' }: AdDateProps) {
  const date = useAdDate(item);
  // Without a date the category and the view counter disappear as well.
  if (!date) return null;

  return (
    <Place>
      {isMyAd ? (
        <>
          <MyAdCategory item={item} />
          <AdViews viewsCounter={item.viewsCounter} date={date} />
        </>
      ) : (
        <Text numberOfLines={2}>{region ? `${region} • ${date.replaceAll(' ', NO_BREAK)}` : date}</Text>
      )}
    </Place>
  );
}

const Place = styled.View`
  width: 85%;
`;

const Text = styled(Caption1)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;
