import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import styled, { useTheme } from 'styled-components/native';

type Props = { color?: ColorValue; size?: 'small' | 'large'; style?: StyleProp<ViewStyle> };

export const LoadingIndicator = memo(function LoadingIndicator({ color, size, style }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  return (
    <Fill style={style} testID="loading-indicator">
      <ActivityIndicator accessibilityLabel={t('loading')} color={color ?? colors.labelColor2} size={size} />
    </Fill>
  );
});

// fills its parent, or has its own height if the parent has none, as in a scroll view
const Fill = styled.View`
  flex: 1 1 auto;
  justify-content: center;
`;
