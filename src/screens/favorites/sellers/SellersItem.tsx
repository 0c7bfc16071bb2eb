import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { AdListItem } from '@/adverts/cards/gateway/AdListItem';
import { AnalyticsItemListNameEnum } from '@/analytics/events';
import Switcher from '@/components/buttons/Switcher';
import Icon from '@/components/Icon';
import { UserStatusBadge } from '@/components/labels/UserStatusBadge';
import { Pressable } from '@/components/Pressable';
import { Avatar } from '@/components/pictures/Avatar';
import { NoPageSwipe } from '@/components/tabs/NoPageSwipe';
import { TestIdsEnum } from '@/components/testIds';
import { Body2, Subtitle1 } from '@/components/text/Typography';
import type { UserSubscriptionFragmentFragment } from '@/graphql/generated';
import { useSellersItem } from './useSellersItem';

type Props = { subscription: UserSubscriptionFragmentFragment };

/** A followed seller with their adverts. */
export const SellersItem = memo(function SellersItem({ subscription }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { login, hasNotifications, switchNotifications, openSeller } = useSellersItem(subscription);
  const { subjectUser: seller, subjectUserAds } = subscription.userAds ?? {};
  const adverts = subjectUserAds ?? [];

  return (
    <Card $hasAdverts={adverts.length > 0}>
      <Seller isInList onPress={openSeller} testID={TestIdsEnum.SUBSCRIPTIONS_TAB_ITEM}>
        {!!seller?.avatar && <Avatar picture={seller.avatar} size={50} />}
        <Name>
          <Login weight="medium" numberOfLines={1}>
            {login}
          </Login>
          <UserStatusBadge isVerified={!!seller?.verification?.isVerified} />
        </Name>
        <Icon name="arow_right_2p" size={24} color={colors.blue} />
      </Seller>
      <Strip>
        {adverts.length > 0 && (
          <NoPageSwipe>
            <FlatList
              horizontal
              data={adverts}
              keyExtractor={({ id }) => id}
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={{ paddingHorizontal: CARD_PADDING }}
              initialNumToRender={3}
              renderItem={({ item, index }) => (
                <Advert>
                  <AdListItem
                    ad={item}
                    cardType="vertical"
                    adType="simple"
                    iconType="empty"
                    analyticsLocation={AnalyticsItemListNameEnum.FAVORITES}
                    index={index}
                  />
                </Advert>
              )}
            />
          </NoPageSwipe>
        )}
      </Strip>
      <Notifications>
        <NotificationsText>{t('subscribe_user_notifications')}</NotificationsText>
        <Switcher
          value={hasNotifications}
          onChange={switchNotifications}
          accessibilityLabel={`${t('subscribe_user_notifications')}: ${login}`}
          testID={TestIdsEnum.SUBSCRIPTIONS_TAB_ITEM_NOTIFICATION}
        />
      </Notifications>
    </Card>
  );
});

const CARD_PADDING = 12;

const Card = styled.View<{ $hasAdverts: boolean }>`
  height: ${({ $hasAdverts }) => ($hasAdverts ? 450 : 150)}px;
  padding: ${CARD_PADDING}px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Seller = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  gap: 8px;
  height: 50px;
`;

// on narrow phones the badge wraps below the name
const Name = styled.View`
  flex: 1;
  flex-flow: row wrap;
  column-gap: 8px;
`;

const Login = styled(Subtitle1)`
  max-width: 100%;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Strip = styled.View`
  flex: 1;
  justify-content: center;
  /* adverts scroll out at the card's edge */
  margin: 0 -${CARD_PADDING}px;
`;

const Advert = styled.View`
  width: 137px;
  height: 296px;
  margin-right: 8px;
`;

const Notifications = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 12px;
`;

const NotificationsText = styled(Body2)`
  flex-shrink: 1;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
