/*
 * Plays one video in a panel that slides in from the left and out again, with a close button laid
 * over the player; the caller mounts it to open it and unmounts it in onClose.
 */
import { useTranslation } from 'react-i18next';
import Animated, { SlideInLeft, SlideOutLeft } from 'react-native-reanimated';
import styled from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { VideoPlayer } from '@/platform/VideoPlayer';
import { playerAddress } from './videoLinks';

/**
 * Enlarges the touch area of the 24 by 24 button to as much as 64 by 44, without changing how it
 * looks.
 */
const TOUCH_AREA = { top: 10, bottom: 10, left: 20, right: 20 };

export function VideoPreview({ url, onClose }: { url: string; onClose: () => void }) {
  const { t } = useTranslation();

  return (
    <Panel entering={SlideInLeft} exiting={SlideOutLeft}>
      <VideoPlayer address={playerAddress(url)} title={t('video')} />
      <CloseButton aria-label={t('close')} hitSlop={TOUCH_AREA} onPress={onClose}>
        <Cross name="close" size={16} />
      </CloseButton>
    </Panel>
  );
}

/**
 * The hidden overflow cuts the player off at the rounded corners.
 */
const Panel = styled(Animated.View)`
  height: 250px;
  margin-bottom: 8px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  overflow: hidden;
  background-color: ${({ theme }) => theme.colors.black};
`;

const CloseButton = styled(Pressable)`
  position: absolute;
  top: 8px;
  right: 8px;
  width: 24px;
  height: 24px;
  align-items: center;
  justify-content: center;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.labelsColor};
`;

const Cross = styled(Icon)`
  color: ${({ theme }) => theme.colors.white};
`;
