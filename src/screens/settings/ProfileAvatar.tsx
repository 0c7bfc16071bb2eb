/*
 * Draws a round, pressable picture with a pen on a band across its bottom, and leaves the changing
 * of the picture to the screen it opens.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { Avatar } from '@/components/pictures/Avatar';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';

/**
 * Sets the picture and its round frame together. Half of it, 71, is the corner radius that makes
 * the square a circle.
 */
const SIZE = 142;

/** The user's picture. A press opens the screen that changes it. */
export function ProfileAvatar({ avatar }: { avatar: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  return (
    <Round aria-label={t('photo')} onPress={() => openRoute(ScreenNamesEnum.USER_PHOTO)}>
      <Avatar picture={avatar} size={SIZE} />
      <Band>
        <Icon name="pen" size={24} color={colors.white} />
      </Band>
    </Round>
  );
}

/**
 * Without overflow hidden, the square corners of the band would stick out of the circle.
 */
const Round = styled(Pressable)`
  align-self: center;
  width: ${SIZE}px;
  height: ${SIZE}px;
  margin-bottom: 24px;
  border-radius: ${SIZE / 2}px;
  overflow: hidden;
  background-color: ${({ theme }) => theme.colors.background5};
`;

/**
 * Absolute placement lays the band over the lowest 40 of the picture's 142px instead of pushing it
 * below.
 */
const Band = styled.View`
  position: absolute;
  bottom: 0;
  width: 100%;
  height: 40px;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.colors.separator};
`;
