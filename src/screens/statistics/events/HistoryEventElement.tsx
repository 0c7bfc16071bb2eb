/*
 * Draws one row of an ad's history: a title and its date on the first line, an optional icon and
 * event name on the second. The component holds only the layout, while a hook in the same file
 * turns the event into ready values. The event's name leaves that hook as a translation key and is
 * translated during rendering, whereas title and date arrive as finished text.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { adEventProperties } from '@/adverts/events/adEventProperties';
import Icon from '@/components/Icon';
import { Body2, Caption1, Caption2 } from '@/components/text/Typography';
import type { EventFragmentFragment } from '@/graphql/generated';
import useDateFormat from '@/hooks/useDateFormat';
import { unixSecondsToDate } from '../dates';

export function HistoryEventElement({ event }: { event: EventFragmentFragment }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { mainTitle, dateTime, icon, eventTitle } = useAdHistoryElementProps({ event });

  return (
    <Block>
      <FirstLine>
        <Title weight="bold" numberOfLines={1}>
          {mainTitle}
        </Title>
        <DateTime>{dateTime}</DateTime>
      </FirstLine>
      <SecondLine>
        {icon && <Icon name={icon} size={20} color={colors.labelColor2} />}
        {eventTitle && <Name numberOfLines={2}>{t(eventTitle)}</Name>}
      </SecondLine>
    </Block>
  );
}

function useAdHistoryElementProps({ event }: { event: EventFragmentFragment }) {
  const { t, i18n } = useTranslation();
  const [formatDate] = useDateFormat();
  // the server may send types that are newer than this version of the app
  const properties = event.type ? adEventProperties[event.type] : undefined;

  // A missing title, a missing translation and an empty string all end in the "no_title" text,
  // because `||` treats them alike. A type without an entry in the table leaves `icon` and
  // `eventTitle` undefined, so the second line stays empty while the row keeps its fixed height.
  return {
    mainTitle: event.title?.[i18n.language as 'ro' | 'ru'] || t('no_title'),
    dateTime: formatDate(unixSecondsToDate(event.date), 'd MMM yyyy, HH:mm'),
    icon: properties?.icon,
    eventTitle: properties?.title,
  };
}

const Block = styled.View`
  height: 70px;
  padding-bottom: 5px;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.systemFill1};
`;

const FirstLine = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;

/**
 * 65% here and 35% for the date fill the line, so a long title is cut and doesn't push the date
 * out.
 */
const Title = styled(Body2)`
  width: 65%;
  padding-right: 8px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const DateTime = styled(Caption2)`
  width: 35%;
  text-align: right;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const SecondLine = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 15px;
  margin-top: 10px;
`;

const Name = styled(Caption1)`
  max-width: 90%;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
