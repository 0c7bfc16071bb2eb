/*
 * Shows the seller's login and registration month and, on someone else's profile, a button to
 * write a message and the notifications switch. The switch works entirely through `following`,
 * whereas the button checks for a signed-in user itself and borrows only `signIn` from there.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import SimpleButton from '@/components/buttons/SimpleButton';
import { Subtitle1, Subtitle2 } from '@/components/text/Typography';
import { avatarUri } from '@/config/pictures';
import { ScreenNamesEnum } from '@/config/screenNames';
import type { AccountFragmentFragment } from '@/graphql/generated';
import useDateFormat from '@/hooks/useDateFormat';
import { useAuth } from '@/platform/account/auth';
import { openRoute } from '@/routes/openRoute';
import { NotificationsRow } from '@/sellers/following/NotificationsRow';
import type { SellerFollowing } from './useSellerFollowing';

type Props = { user: AccountFragmentFragment; isOwnAd: boolean; following: SellerFollowing };

export function UserInfo({ user, isOwnAd, following }: Props) {
  const { t } = useTranslation();
  const { currentUser } = useAuth();
  const [formatDate] = useDateFormat();

  // Opens the conversation with the seller. A visitor is sent to sign in instead and returns
  // early, so neither the route nor the analytics event follows.
  const writeMessage = () => {
    if (!currentUser) {
      following.signIn();
      return;
    }
    // The route gets the title and picture along with the id; a missing login becomes an empty
    // title.
    openRoute(ScreenNamesEnum.MESSAGE_USER, {
      contactUserId: user.id,
      userIcon: avatarUri(user.avatar),
      title: user.login ?? '',
    });
    addAnalyticsEvent(AnalyticsEventsEnum.MESSAGE_SENT, {
      location: AnalyticsLocationsEnum.USER_PROFILE,
      category: null,
      subcategory: null,
      ad_id: null,
    });
  };

  // `createdDate` is in seconds and the formatter gets milliseconds: 1700000000 becomes
  // 1700000000000, shown as November 2023. Without a date the line is left out.
  return (
    <Block>
      <Login role="heading" weight="bold">
        {user.login}
      </Login>
      {!!user.createdDate && (
        <Since>{t('registered_at') + formatDate(Number(user.createdDate) * 1000, 'MMMM yyyy')}</Since>
      )}
      {!isOwnAd && (
        <>
          <WriteButton>
            <SimpleButton type="primary" icon="message" text={t('send_message')} onPress={writeMessage} />
          </WriteButton>
          <NotificationsRow
            text={t('subscribe_to_notifications')}
            isOn={following.notificationsOn}
            isKnown={following.isKnown}
            onChange={following.toggleNotifications}
            mt={8}
            testID="seller-notifications"
          />
        </>
      )}
    </Block>
  );
}

const Block = styled.View`
  align-items: center;
  padding: 39px 16px 0;
`;

/**
 * Centred children are as wide as their text, so the limit makes a long login wrap within the
 * padding.
 */
const Login = styled(Subtitle1)`
  max-width: 100%;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Since = styled(Subtitle2)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;

/**
 * Stretching undoes the block's centring, and the negative margins leave 12px of its 16px padding
 * at each side.
 */
const WriteButton = styled.View`
  align-self: stretch;
  height: 40px;
  margin: 16px -4px 0;
`;
