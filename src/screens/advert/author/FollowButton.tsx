/*
 * Draws the heart-like toggle of a seller's adverts from three values of useAdAuthor: isKnown
 * decides whether it shows and reacts, isFollowed picks its icon and colour, and handleSubscribe
 * runs on a press.
 */
import { useTranslation } from 'react-i18next';
import { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { type AuthorAdvert, useAdAuthor } from './useAdAuthor';

/** Subscribes to the seller's new adverts. */
export function FollowButton({ advert }: { advert: AuthorAdvert }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { isFollowed, isKnown, handleSubscribe } = useAdAuthor(advert);

  // Until isKnown is true the icon is transparent rather than absent, so its place is kept and
  // nothing moves when it appears. The press is disabled for the same time, since the direction of
  // the change isn't known yet.
  return (
    <Pressable
      aria-label={t('subscribe_to_notifications')}
      aria-pressed={isFollowed}
      disabled={!isKnown}
      hitSlop={12}
      onPress={handleSubscribe}
    >
      <Icon
        name={isFollowed ? 'favorite_announcement_f' : 'favorite_announcement'}
        size={22}
        color={isFollowed ? colors.orange : colors.labelColor2}
        style={{ opacity: isKnown ? 1 : 0 }}
        testID="ad-subscription-icon"
      />
    </Pressable>
  );
}
