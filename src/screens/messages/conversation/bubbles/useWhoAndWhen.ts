import { useTranslation } from 'react-i18next';
import type { ChatMessage } from '@/api/rest/chat';

/** What a bubble shows by its side, its colour and its ticks, in a screen reader's words. */
export function useWhoAndWhen(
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
