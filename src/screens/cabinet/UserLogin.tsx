/*
 * Draws the header of the cabinet: the avatar with either the login and status badge or an
 * invitation to sign in. One pressable background lies under the whole row, and the login is a
 * second pressable above it. The pointerEvents settings of the other parts decide which of the two
 * gets a press.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { UserStatusBadge } from '@/components/labels/UserStatusBadge';
import { Pressable } from '@/components/Pressable';
import { Avatar } from '@/components/pictures/Avatar';
import { Body2, Subtitle1 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useAuth } from '@/platform/account/auth';
import { openRoute } from '@/routes/openRoute';

/** The signed-in user. A press on the login opens the list of accounts, a press elsewhere the user's public profile. */
export function UserLogin() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { currentUser, isLogined } = useAuth();

  // Visitors have no public profile to show, so the same background press takes them to the
  // sign-in screen.
  const openProfile = () => {
    if (isLogined) openRoute(ScreenNamesEnum.SELLER_PROFILE, { userLogin: currentUser?.login ?? '' });
    else openRoute(ScreenNamesEnum.MULTI_ACCOUNTING);
  };

  return (
    <Row>
      <Background aria-label={currentUser ? t('profile') : t('enter_button')} onPress={openProfile} />
      <UserAvatar picture={currentUser?.avatar} size={79} />
      {currentUser ? (
        <Account>
          <Login
            aria-label={`${currentUser.login}: ${t('choose_another_account')}`}
            onPress={() => openRoute(ScreenNamesEnum.MULTI_ACCOUNTING_MODAL)}
          >
            <Name weight="bold" numberOfLines={1}>
              {currentUser.login}
            </Name>
            <Icon name="arow_down_2p" size={16} color={colors.labelColor1} />
          </Login>
          <UserStatusBadge />
        </Account>
      ) : (
        <Invitation>{t('enter_text_description')}</Invitation>
      )}
    </Row>
  );
}

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 16px;
  margin-bottom: 15px;
`;

// below its siblings, since a button can't contain another button
const Background = styled(Pressable)`
  position: absolute;
  inset: 0;
`;

/**
 * Ignores touches, so a press on the picture reaches the background behind it.
 */
const UserAvatar = styled(Avatar).attrs({ pointerEvents: 'none' })`
  background-color: ${({ theme }) => theme.colors.background4};
`;

/**
 * With box-none the empty area of this column lets presses through to the background, while its
 * children can still receive them.
 */
const Account = styled.View.attrs({ pointerEvents: 'box-none' })`
  flex: 1;
  gap: 4px;
`;

/**
 * The width limit leaves part of the row free for the background press, however long the login is.
 */
const Login = styled(Pressable).attrs({ hitSlop: 20 })`
  max-width: 75%;
  flex-direction: row;
  align-items: center;
  align-self: flex-start;
  gap: 4px;
`;

/**
 * Shrinks a long login to one cut-off line, so that the arrow beside it stays visible.
 */
const Name = styled(Subtitle1)`
  flex-shrink: 1;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Invitation = styled(Body2).attrs({ pointerEvents: 'none' })`
  flex-shrink: 1;
  max-width: 240px;
  color: ${({ theme }) => theme.colors.labelColor2};
`;
