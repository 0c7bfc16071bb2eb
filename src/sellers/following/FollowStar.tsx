import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { Pressable } from '@/components/Pressable';

type Props = {
  isFollowed: boolean;
  /** False until it is loaded whether the seller is followed: the star is hidden and disabled. */
  isKnown?: boolean;
  onPress: () => void;
  background: string;
  testID: string;
  /** The star's icon. */
  children: ReactNode;
};

/** The button that follows a seller or a company, on the edge of their picture. */
export function FollowStar({ isFollowed, isKnown = true, background, children, ...button }: Props) {
  const { t } = useTranslation();
  const { shadow } = useTheme();

  return (
    <Disc
      {...button}
      aria-label={t('follow')}
      aria-pressed={isFollowed}
      disabled={!isKnown}
      hitSlop={8}
      style={{ backgroundColor: background, boxShadow: shadow.shadowButton }}
    >
      {isKnown && children}
    </Disc>
  );
}

const Disc = styled(Pressable)`
  position: absolute;
  right: -6px;
  bottom: -6px;
  align-items: center;
  justify-content: center;
  width: 32px;
  height: 32px;
  border-radius: 16px;
`;
