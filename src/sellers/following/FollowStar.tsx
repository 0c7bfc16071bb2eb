import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { Pressable } from '@/components/Pressable';

type Props = {
  isFollowed: boolean;
  onPress: () => void;
  disabled?: boolean;
  background: string;
  testID: string;
  /** The star itself. */
  children: ReactNode;
};

/** Lies on the edge of a seller's or a company's picture. */
export function FollowStar({ isFollowed, background, ...button }: Props) {
  const { t } = useTranslation();
  const { shadow } = useTheme();

  return (
    <Disc
      {...button}
      aria-label={t('follow')}
      aria-pressed={isFollowed}
      hitSlop={8}
      style={{ backgroundColor: background, boxShadow: shadow.shadowButton }}
    />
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
