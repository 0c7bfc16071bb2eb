/*
 * Turns a conversation or a search hit into the values that a row shows, and a function that opens
 * the conversation. Both kinds of record are first reduced to one message shape with optional
 * fields, so the code after that needs few distinctions.
 */
import type { ChatContact, ChatSearchHit } from '@/api/rest/chat';
import { defaultTime } from '@/config/limits';
import { avatarAddress } from '@/config/pictures';
import { ScreenNamesEnum } from '@/config/screenNames';
import useDateFormat from '@/hooks/useDateFormat';
import { openRoute } from '@/routes/openRoute';
import { useMessageText } from '../useMessageText';

export type ChatRecord = ChatContact | ChatSearchHit;

/** A search result is the message itself. It has no offer, and doesn't tell whether the contact is blocked. */
const lastMessageOf = (record: ChatRecord) =>
  ('lastMessage' in record ? record.lastMessage : record) as Partial<
    NonNullable<ChatContact['lastMessage']>
  > | null;

type Props = { message: ChatRecord; type: 'search' | 'simple' };

export function useChatView({ message, type }: Props) {
  const textOf = useMessageText();
  const [formatDate] = useDateFormat();
  const { contactLogin, avatar, channelId, contactUserId } = message;
  const { isBlocked = false, isOnline = false } = message as Partial<ChatContact>;
  // A conversation may have no last message. The empty object then leads to the default time and
  // the glyph 'confirm'.
  const last = lastMessageOf(message) ?? {};
  const isRead = !!last.isRead;
  const userIcon = avatarAddress(avatar);

  // The content type comes before the read state: a call gets 'phone_1' even when it is unread.
  // Otherwise both read flags are needed for 'confirm_2'.
  const glyph = () => {
    if (last.contentType === 'call') return 'phone_1';
    if (last.contentType === 'image') return 'photo';
    return isRead && last.isReadByContact ? 'confirm_2' : 'confirm';
  };

  // `sentAt` is multiplied by 1000 to turn seconds into milliseconds: 1700000000 becomes
  // 1700000000000.
  return {
    contactLogin,
    contactUserId,
    userIcon,
    isBlocked,
    isOnline,
    isRead,
    isOffer: last.contentType === 'bid',
    date: formatDate((last.sentAt ?? defaultTime) * 1000, 'd MMM HH:mm'),
    preview: textOf(last),
    glyph: glyph(),
    open: () =>
      openRoute(ScreenNamesEnum.MESSAGE_USER, {
        title: contactLogin,
        channelId,
        contactUserId,
        userIcon,
        type,
        msgId: 'msgId' in message ? message.msgId : undefined,
        isNotReaded: isRead,
        updatedId: last.updatedId,
      }),
  } as const;
}
