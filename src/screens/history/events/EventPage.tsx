/*
 * Lays out the details of an event for both kinds of event screen, which load the advert and
 * format the date themselves. This component only arranges the finished parts in a scrolling
 * column under the header.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { EventInfoRow } from './EventInfoRow';

type Props = {
  eventTitle?: string;
  title?: string;
  /** The advert concerned, if there is one. */
  advert?: ReactNode;
  date: string;
  time: string;
  ip?: string;
};

/** The details of one event. */
export function EventPage({ eventTitle, title, advert, date, time, ip = '' }: Props) {
  const { t } = useTranslation();
  // Without an event title the whole page stays blank, header included.
  if (!eventTitle) return null;

  // An advert takes the place of the title row. With neither, the column starts with the date.
  return (
    <SafeAreaViewContainer>
      <Header pageTitle={eventTitle} />
      <Column>
        {advert ?? (title ? <EventInfoRow title={t('event_details')} description={title} /> : null)}
        <EventInfoRow title={t('event_date')} description={date} secondText={time} />
        <EventInfoRow title={t('event_IP')} description={ip} />
      </Column>
    </SafeAreaViewContainer>
  );
}

const Column = styled.ScrollView.attrs({
  showsVerticalScrollIndicator: false,
  contentContainerStyle: { gap: 16, padding: 16 },
})`
  flex: 1;
`;
