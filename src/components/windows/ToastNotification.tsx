import Animated, { type SharedValue } from 'react-native-reanimated';
import styled, { useTheme } from 'styled-components/native';
import Icon from '../Icon';
import { Caption1 } from '../text/Typography';
import useToastNotificationProps from './useToastNotificationProps';

type Props = {
  /** Set it to true to show the toast, which sets it back to false at its end. */
  showToast: SharedValue<boolean>;
  message: string;
  type?: 'success' | 'error';
  bottomOffset?: number;
  duration?: number;
};

export default function ToastNotification({
  showToast,
  message,
  type = 'success',
  bottomOffset,
  duration = 400,
}: Props) {
  const { colors, shadow } = useTheme();
  const { animatedStyle, isRead } = useToastNotificationProps({ showToast, message, bottomOffset, duration });
  const isError = type === 'error';
  const color = isError ? colors.red : colors.labelColor1;

  return (
    <Card
      testID="toast-notification-wrapper"
      pointerEvents="none"
      style={[{ boxShadow: shadow.shadow4px }, animatedStyle]}
    >
      <Icon name={isError ? 'warning' : 'confirm_circle'} size={24} color={color} />
      {/* a hidden toast stays mounted, so it has to be hidden from screen readers too */}
      <Message role={isRead ? 'status' : undefined} aria-hidden={!isRead} numberOfLines={2} style={{ color }}>
        {message}
      </Message>
    </Card>
  );
}

const Card = styled(Animated.View)`
  position: absolute;
  bottom: 0;
  left: 3%;
  z-index: 100;
  width: 94%;
  flex-direction: row;
  align-items: center;
  margin-bottom: 12px;
  padding: 12px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.background1};
`;

const Message = styled(Caption1)`
  flex: 1;
  margin-left: 15px;
`;
