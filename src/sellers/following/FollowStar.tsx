import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { Pressable } from '@/components/Pressable';

type Props = {
  isFollowed: boolean;
  /** False while the answer is awaited: the star is neither shown nor pressed. */
  isKnown?: boolean;
  onPress: () => void;
  background: string;
  testID: string;
  /** The star itself. */
  children: ReactNode;
};

/** Lies on the edge of a seller's or a company's picture. */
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
