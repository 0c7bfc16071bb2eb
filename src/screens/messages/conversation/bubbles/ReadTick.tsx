import { useTheme } from 'styled-components/native';
import type { ChatMessage } from '@/api/rest/chat';
import Icon from '@/components/Icon';

type Props = Pick<ChatMessage, 'isRead' | 'isReadByContact'> & { isOnPicture?: boolean };

/** One tick if the message has arrived, two if the contact has read it. */
export function ReadTick({ isRead, isReadByContact, isOnPicture = false }: Props) {
  const { colors } = useTheme();
  const isSeen = isRead && isReadByContact;
  const color = isSeen ? colors.pressableLight : colors.inputPlaceholderColor;

  return (
    <Icon
      name={isSeen ? 'confirm_2' : 'confirm'}
      size={16}
      color={isOnPicture ? colors.labelColorWhite : color}
      testID={isSeen ? 'message-read' : 'message-sent'}
    />
  );
}
