import { parseISO } from 'date-fns/parseISO';
import styled from 'styled-components/native';
import PackageLabel from '@/components/labels/PackageLabel';
import { Pressable } from '@/components/Pressable';
import useDateFormat from '@/hooks/useDateFormat';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { dayInChisinau, unixSecondsToDate, utcClock } from '../dates';
import { Cell, Link } from './TableTwoColumns';

type Props = {
  /** Unix seconds, as the server sends them. */
  date: number | string | null;
  packageTitle?: string | null;
  /** Given if the row is about a whole day: its date then opens that day. */
  openDay?: (day: string) => void;
};

export const DAY_PATTERN = 'EEEEEE, d LLLL uuuu';

/** The first cell of a row: the hour or the day, and the advert's package at that time. */
export function BucketTime({ date, packageTitle, openDay }: Props) {
  const [formatDate] = useDateFormat();
  const { isSmall } = useDimensionScreen();
  const moment = unixSecondsToDate(date);
  const day = dayInChisinau(moment);

  return (
    <>
      {openDay ? (
        <Day role="link" hitSlop={6} onPress={() => openDay(day)}>
          <Link style={isSmall && inTwoLines}>{formatDate(parseISO(day), DAY_PATTERN)}</Link>
        </Day>
      ) : (
        <Hour>{utcClock(moment)}</Hour>
      )}
      <PackageLabel packageTitle={packageTitle} />
    </>
  );
}

const Day = styled(Pressable)`
  flex-shrink: 1;
`;

const inTwoLines = { fontSize: 12, lineHeight: 14 };

// aligns the package labels of all rows
const Hour = styled(Cell)`
  min-width: 40px;
`;
