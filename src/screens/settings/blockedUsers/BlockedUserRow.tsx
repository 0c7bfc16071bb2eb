/*
 * Shows one blocked user as a card that opens their profile, with a delete action behind it that
 * appears on a swipe and unblocks them. The row keeps no list state: useUnblocking does the
 * request and tells the parent through the two listeners.
 */
import styled, { useTheme } from 'styled-components/native';
import type { BlockedUser } from '@/api/rest/chat';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { Avatar } from '@/components/pictures/Avatar';
import { SwipedDelete } from '@/components/rows/SwipedDelete';
import { type OpenRowRef, SwipedRow } from '@/components/rows/SwipedRow';
import { Subtitle1 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import { useUnblocking } from './useUnblocking';

/**
 * openRow is one ref shared by the rows of the list, so that a row can close whichever one is
 * open.
 */
type Props = {
  user: BlockedUser;
  openRow: OpenRowRef;
  onUnblocked: () => void;
  onFailed: () => void;
};

export function BlockedUserRow({ user: { userId, login, avatar }, openRow, ...listeners }: Props) {
  const { colors, shadow } = useTheme();
  const { unblock, isUnblocking } = useUnblocking(userId, listeners);

  // Closes the swiped row before leaving; otherwise it would still be open when the user comes
  // back from the profile.
  const openProfile = () => {
    openRow.current.close();
    openRoute(ScreenNamesEnum.SELLER_PROFILE, { userLogin: login });
  };

  return (
    <Frame style={{ boxShadow: shadow.shadow4px }}>
      <SwipedRow
        openRow={openRow}
        actions={<SwipedDelete name={login} onPress={unblock} height="82px" loading={isUnblocking} />}
      >
        <Card isInList onPress={openProfile} testID={`blocked-user-${login}`}>
          <Avatar picture={avatar} size={50} />
          <Login weight="medium" numberOfLines={1}>
            {login}
          </Login>
          <Icon name="arow_right_2p-1" size={24} color={colors.blue} />
        </Card>
      </SwipedRow>
    </Frame>
  );
}

// the swiped part would cut off its own shadow
const Frame = styled.View`
  border-radius: 16px;
`;

/**
 * The padding of 16 above and below the 50px picture gives 82, the height passed to SwipedDelete.
 * Change them together, or the action no longer matches the card.
 */
const Card = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  padding: 16px;
  border-radius: 16px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

/**
 * Takes the width between picture and arrow. With numberOfLines at 1, a long login is cut short
 * instead of pushing the arrow out.
 */
const Login = styled(Subtitle1)`
  flex: 1;
  margin: 0 12px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
