/*
 * Draws the top of a seller's profile: the cover picture, the avatar over its lower edge, and the
 * star that follows the seller. The cover is queried here by the user's id, while the state of the
 * star comes from the parent through `following`.
 */
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Avatar } from '@/components/pictures/Avatar';
import { RemoteImage } from '@/components/pictures/RemoteImage';
import { COVER_URI_PATH } from '@/config/pictures';
import { api } from '@/graphql/api';
import type { AccountFragmentFragment } from '@/graphql/generated';
import { useRetry } from '@/hooks/useRetry';
import { FollowStar } from '@/sellers/following/FollowStar';
import type { SellerFollowing } from './useSellerFollowing';

type Props = {
  /** Undefined while the account loads. */
  user?: AccountFragmentFragment;
  /**
   * Hides the star, since users don't follow themselves.
   */
  isOwnAd: boolean;
  following: SellerFollowing;
};

export function HeaderProfile({ user, isOwnAd, following }: Props) {
  const { colors } = useTheme();
  // Skipped until the account is there, so the empty id is never sent.
  const { data, error, refetch } = api.account_profile.GetProfileCover({
    variables: { input: { id: user?.id ?? '' } },
    skip: !user,
  });
  // A failed cover shows no error, only a header without a picture. The empty `catch` keeps a
  // failed retry from becoming an unhandled rejection.
  useRetry(!!error, () => refetch().catch(() => {}));
  const cover = data?.profile?.coverImage;
  const { isFollowed, isKnown, toggleFollowing } = following;

  return (
    <Block testID="seller-header">
      {cover && <Cover source={COVER_URI_PATH + cover} />}
      <AvatarPlace>
        <FramedAvatar picture={user?.avatar} size={79} />
        {!isOwnAd && (
          <FollowStar
            isFollowed={isFollowed}
            onPress={toggleFollowing}
            isKnown={!!user && isKnown}
            background={colors.white}
            testID="seller-star"
          >
            <Icon
              name={isFollowed ? 'favorite_announcement-1' : 'favorite_announcement-2'}
              size={22}
              color={isFollowed ? colors.orange : colors.modalOverlay}
            />
          </FollowStar>
        )}
      </AvatarPlace>
    </Block>
  );
}

/**
 * The avatar sits at the bottom: it starts at 128 - 79 = 49, so it overlaps the 108px cover by 59
 * and hangs 20 below it.
 */
const Block = styled.View`
  height: 128px;
  justify-content: flex-end;
  align-items: center;
  z-index: 1;
`;

/**
 * Positioned absolutely, so the header keeps its height with or without a cover.
 */
const Cover = styled(RemoteImage).attrs({ contentFit: 'cover' })`
  position: absolute;
  top: 0;
  left: 0;
  right: 0;
  height: 108px;
  border-bottom-left-radius: ${({ theme }) => theme.borderRadius}px;
  border-bottom-right-radius: ${({ theme }) => theme.borderRadius}px;
`;

/**
 * The same 79 as the avatar's `size`; change them together.
 */
const AvatarPlace = styled.View`
  width: 79px;
  height: 79px;
`;

const FramedAvatar = styled(Avatar)`
  border: 3px solid ${({ theme }) => theme.colors.white};
  background-color: ${({ theme }) => theme.colors.white};
`;
