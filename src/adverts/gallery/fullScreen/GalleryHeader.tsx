/*
 * Draws the bar over the full-screen gallery, with the page number and the close button. The page
 * lives in a shared value that gestures can change without rendering, so the header copies it into
 * React state to show it as text. Visibility is up to the parent, which passes both the animated
 * style and `isShown`.
 */
import { type ComponentProps, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { Body2 } from '@/components/text/Typography';
import { IS_IOS } from '@/config/device';
import { turnByScreenReader } from '@/platform/screenReader';

type Props = {
  /** The visible page, counted from one. */
  currentIndex: SharedValue<number>;
  /**
   * Also counted from one: it is shown until the first value arrives from `currentIndex`.
   */
  parentIndex: number;
  total: number;
  /** While it is hidden, taps reach the picture below. */
  isShown: boolean;
  /**
   * Applied after the safe-area paddings, so it wins where both set the same property.
   */
  style: ComponentProps<typeof Animated.View>['style'];
  turn: (step: 1 | -1) => void;
  onClose: () => void;
};

/**
 * Added on each side of the small close icon to make it easier to hit.
 */
const CLOSE_AREA = 30;

export function GalleryHeader({ currentIndex, parentIndex, total, isShown, style, turn, onClose }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { top, left, right } = useSafeAreaInsets();
  const [page, setPage] = useState(parentIndex);
  const pageText = `${page} / ${total}`;

  // The reaction runs on the UI thread, where React state can't be set directly, hence
  // `scheduleOnRN`. The comparison avoids scheduling an update when the page is the same.
  useAnimatedReaction(
    () => currentIndex.value,
    (index, previous) => {
      if (index !== previous) scheduleOnRN(setPage, index);
    },
  );

  // With `box-none` the bar itself lets touches through while its button still takes them.
  return (
    <Bar
      pointerEvents={isShown ? 'box-none' : 'none'}
      style={[{ paddingTop: top, paddingLeft: left, paddingRight: right }, style]}
    >
      <Row pointerEvents="box-none">
        <View {...turnByScreenReader(turn, t('photo'), pageText)}>
          <Counter role="status" weight="bold">
            {pageText}
          </Counter>
        </View>
        <CloseButton
          testID="gallery-close-icon"
          aria-label={t('close')}
          hitSlop={CLOSE_AREA}
          onPress={onClose}
        >
          <Icon name="close_2p" size={22} color={colors.white} />
        </CloseButton>
      </Row>
    </Bar>
  );
}

const Bar = styled(Animated.View)`
  position: absolute;
  top: 0;
  left: 0;
  right: 0;
  background-color: ${({ theme }) => (IS_IOS ? theme.colors.modalOverlay : theme.colors.modalOverlayAndroid)};
`;

const Row = styled.View`
  height: 48px;
  align-items: center;
  justify-content: center;
`;

const Counter = styled(Body2)`
  color: ${({ theme }) => theme.colors.white};
`;

/**
 * Taken out of the row's flow, so that the counter stays in the middle of the screen.
 */
const CloseButton = styled(Pressable)`
  position: absolute;
  right: 16px;
`;
