/*
 * Shows one picture as a tile, with an optional label and remove button laid over it. The handlers
 * decide what the tile offers: without onRemovePress there is no button, and without onMove no
 * moves by keyboard or screen reader. The component keeps no state, so the parent has to change
 * its list and render again. Label and button are siblings of the pressable frame, not its
 * children, so a press on the button isn't one on the picture.
 */
import { useTranslation } from 'react-i18next';
import type { AccessibilityActionEvent } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import styled from 'styled-components/native';
import { DEFAULT_BLUR_RADIUS } from '@/config/limits';
import { actionLabel } from '@/i18n/actionLabel';
import { moveSideways } from '@/platform/keyboard';
import Icon from '../Icon';
import { Pressable } from '../Pressable';
import { Caption2 } from '../text/Typography';
import { RemoteImage } from './RemoteImage';

type Props = {
  uri: string;
  /** For screen readers. */
  name?: string;
  onPress?: () => void;
  /** Without it the picture can't be removed. */
  onRemovePress?: () => void;
  /** Moves the picture by one place. For the keyboard and screen readers, which can't drag it. */
  onMove?: (step: 1 | -1) => void;
  blurred?: boolean;
  /** Already translated. */
  labelText?: string;
  /** Takes the width of its place in a grid. */
  isWide?: boolean;
};

/** Milliseconds. */
export const LONG_PRESS_MS = 300;
/**
 * Added around the 16 px remove button, this makes up to 51 px of width (20 + 16 + 15) and 56 px
 * of height (20 + 16 + 20).
 */
const TOUCH_AREA = { top: 20, bottom: 20, left: 20, right: 15 };
const SHADOW = '0 1px 4px rgba(0, 0, 0, 0.2)';

/** A picked photo, or a video's first frame. */
export function ImageThumbnail({
  uri,
  name,
  onPress,
  onRemovePress,
  onMove,
  blurred = false,
  labelText,
  isWide = false,
}: Props) {
  const { t } = useTranslation();
  // Without onMove this is undefined, and spreading it into Frame adds no props.
  const moves = onMove && {
    ...moveSideways(onMove),
    accessibilityActions: [
      { name: 'earlier', label: t('move_earlier') },
      { name: 'later', label: t('move_later') },
    ],
    // 'later' gives 1 and any other name -1, so a third action in the list would also move the
    // picture earlier.
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      onMove(nativeEvent.actionName === 'later' ? 1 : -1),
  };

  return (
    <Tile
      entering={FadeIn}
      testID="image-thumbnail-wrapper"
      style={{ boxShadow: SHADOW, width: isWide ? '100%' : 108 }}
    >
      <Frame
        aria-label={name}
        {...moves}
        delayLongPress={LONG_PRESS_MS}
        // with a handler for long presses, releasing a dragged picture isn't a press
        onLongPress={onPress && (() => {})}
        onPress={onPress}
      >
        <Picture source={uri} contentFit="cover" blurRadius={blurred ? DEFAULT_BLUR_RADIUS : 0} />
      </Frame>
      {!!labelText && (
        <Label>
          <LabelText numberOfLines={1}>{labelText}</LabelText>
        </Label>
      )}
      {onRemovePress && (
        <RemoveButton
          aria-label={actionLabel(t('remove'), name)}
          hitSlop={TOUCH_AREA}
          onPress={onRemovePress}
          testID="remove-icon-thumbnail"
        >
          <Cross name="close" size={16} />
        </RemoveButton>
      )}
    </Tile>
  );
}

/**
 * The fixed height is what the 100% of Frame and Picture refers to.
 */
const Tile = styled(Animated.View)`
  height: 88px;
  border-radius: 12px;
`;

const Frame = styled(Pressable)`
  width: 100%;
  height: 100%;
`;

const Picture = styled(RemoteImage)`
  width: 100%;
  height: 100%;
  border-radius: 12px;
  /* otherwise a browser's mouse drags the picture itself, not its tile */
  pointer-events: none;
`;

/**
 * At the usual tile width of 108 the label ends at 84 at most (4 + 80) and the remove button
 * begins at 88 (108 - 4 - 16), so a long text is cut off before it reaches the button.
 */
const Label = styled.View`
  position: absolute;
  top: 4px;
  left: 4px;
  max-width: 80px;
  padding: 2px 6px;
  border-radius: 6px;
  background-color: ${({ theme }) => theme.colors.labelsColor};
`;

const LabelText = styled(Caption2)`
  color: ${({ theme }) => theme.colors.white};
`;

const RemoveButton = styled(Pressable)`
  position: absolute;
  top: 4px;
  right: 4px;
  width: 16px;
  height: 16px;
  align-items: center;
  justify-content: center;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.colors.red};
`;

const Cross = styled(Icon)`
  color: ${({ theme }) => theme.colors.white};
`;
