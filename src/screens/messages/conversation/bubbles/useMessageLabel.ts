import { useTranslation } from 'react-i18next';
import type { ChatMessage } from '@/api/rest/chat';

/** For screen readers: the author, the time, and whether the contact has read the message. */
export function useMessageLabel(
  { direction, contactLogin, isRead, isReadByContact }: ChatMessage,
  time: string,
) {
  const { t } = useTranslation();
  const facts =
    direction === 'outgoing'
      ? [t('you_wrote'), time, isRead && isReadByContact && t('read_by_contact')]
      : [contactLogin, time];
  return facts.filter(Boolean).join(', ');
}
