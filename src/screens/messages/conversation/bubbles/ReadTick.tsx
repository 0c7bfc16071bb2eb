import { useTheme } from 'styled-components/native';
import type { ChatMessage } from '@/api/rest/chat';
import Icon from '@/components/Icon';

/** One tick for what has arrived, two for what the contact has read. */
export function ReadTick({ isRead, isReadByContact }: Pick<ChatMessage, 'isRead' | 'isReadByContact'>) {
  const { colors } = useTheme();
  const isSeen = isRead && isReadByContact;

  return (
    <Icon
      name={isSeen ? 'confirm_2' : 'confirm'}
      size={16}
      color={isSeen ? colors.pressableLight : colors.inputPlaceholderColor}
      testID={isSeen ? 'message-read' : 'message-sent'}
    />
  );
}
