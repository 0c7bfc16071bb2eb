import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '../Icon';
import type { IconName } from '../iconName';
import { Pressable } from '../Pressable';
import { LoadingIndicator } from '../states/LoadingIndicator';
import { Subtitle2 } from '../text/Typography';

type SwipeButton = {
  key: string | number;
  onPress: (itemId: string) => void;
  styleButton?: {
    buttonBg?: string;
    buttonHeight?: string;
    buttonWidth?: string;
    marginRight?: string;
    title?: string;
  };
  styleIcon?: { iconName?: IconName; iconColor?: string; iconSize?: number };
  loading?: boolean;
  /** For screen readers. Needed for all icons but the bin. */
  accessibilityLabel?: string;
  testID?: string;
};

type SwipeableRightProps = { buttons: SwipeButton[]; itemId: string };

// lists pass the dark theme's red in both themes
const THEME_RED = 'rgba(255, 99, 76, 1)';
const LIGHT_SHADOW = '2px 6px 2px rgba(0, 0, 0, 0.04)';

/** The buttons that a list row uncovers when it is swiped to the left. */
export function SwipeableRight({ buttons, itemId }: SwipeableRightProps) {
  return (
    <Panel>
      {buttons.map(({ key, ...button }, position) => (
        <ActionButton key={key} {...button} itemId={itemId} position={position} />
      ))}
    </Panel>
  );
}

type ActionButtonProps = Omit<SwipeButton, 'key'> & { itemId: string; position: number };

function ActionButton({
  onPress,
  styleButton = {},
  styleIcon = {},
  loading = false,
  accessibilityLabel,
  testID,
  itemId,
  position,
}: ActionButtonProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const {
    buttonBg = colors.background,
    buttonHeight = 'auto',
    buttonWidth,
    marginRight = '0px',
    title,
  } = styleButton;
  const { iconName = 'trash', iconColor = '#fff', iconSize = 24 } = styleIcon;

  const content = title ? (
    <Title numberOfLines={1}>{title}</Title>
  ) : (
    <Icon name={iconName} size={iconSize} color={iconColor} />
  );

  return (
    <Box
      $position={position}
      $height={buttonHeight}
      $marginRight={marginRight}
      style={{ boxShadow: LIGHT_SHADOW }}
    >
      <Press
        aria-label={accessibilityLabel ?? title ?? (iconName === 'trash' ? t('remove') : undefined)}
        $isUnderAnother={position > 0}
        $background={buttonBg === THEME_RED ? colors.red : buttonBg}
        $width={buttonWidth}
        onPress={() => onPress(itemId)}
        testID={testID}
      >
        {loading ? <LoadingIndicator size="small" color={colors.white} /> : content}
      </Press>
    </Box>
  );
}

const Panel = styled.View`
  flex-direction: row;
`;

const Box = styled.View<{ $position: number; $height: string; $marginRight: string }>`
  z-index: ${({ $position }) => -$position};
  height: ${({ $height }) => $height};
  margin-right: ${({ $marginRight }) => $marginRight};
  margin-left: ${({ $position }) => ($position > 0 ? -20 : 0)}px;
  border-top-right-radius: 12px;
  border-bottom-right-radius: 12px;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

const Press = styled(Pressable)<{
  $isUnderAnother: boolean;
  $background: string;
  $width?: string;
}>`
  flex: 1;
  align-items: center;
  justify-content: center;
  min-width: ${({ $width }) => $width ?? '0px'};
  padding: 0 15px 0 ${({ $isUnderAnother }) => ($isUnderAnother ? 30 : 15)}px;
  border-top-right-radius: 12px;
  border-bottom-right-radius: 12px;
  background-color: ${({ $background }) => $background};
`;

const Title = styled(Subtitle2)`
  color: ${({ theme }) => theme.colors.white};
`;
