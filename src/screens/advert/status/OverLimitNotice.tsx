import { Trans } from 'react-i18next';
import styled from 'styled-components/native';
import NotificationCard, { InfoCardPressableText, InfoCardText } from '@/components/rows/NotificationCard';
import { BUSINESS_URL } from '@/config/backends';
import { openExternal } from '@/routes/openExternal';

// has its own parameters, so that the campaign can be measured
const BUSINESS_REACTIVATION_URL = `${BUSINESS_URL}ru/tariffs/?utm_source=Tavlo&utm_medium=notification&utm_campaign=subscription_canceled`;

const openTariffs = () => openExternal(BUSINESS_REACTIVATION_URL);

/** Tells the seller that buyers don't see the whole advert. */
export const OverLimitNotice = () => (
  <Place>
    <NotificationCard testID="ad-over-limit">
      <InfoCardText>
        <Trans
          i18nKey="activate_business_from_ad"
          components={{ 1: <InfoCardPressableText role="link" onPress={openTariffs} /> }}
        />
      </InfoCardText>
    </NotificationCard>
  </Place>
);

const Place = styled.View`
  padding: 8px 16px;
`;
