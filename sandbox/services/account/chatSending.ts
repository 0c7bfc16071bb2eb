import type { Reply } from '../../server/types.ts';
import type { ChatMessage } from '../../store/accountTypes.ts';
import { now } from '../../store/clock.ts';
import type { Store } from '../../store/store.ts';
import type { Account } from '../../store/types.ts';
import { isBlocked, messagesOf } from './chatMessages.ts';

/** Sends a frame over the user's open sockets. Frames don't contain messages: the app then requests these. */
export const notifySockets = (
  { changes }: Store,
  accountId: string,
  cmd: string,
  data: Record<string, unknown> = {},
) => changes.emit('chat', { accountId, frame: { cmd, data } });

/** The error for a sender who may not write to this receiver; undefined if they may. */
export const refusal = ({ state }: Store, sender: Account, receiverId: string): Reply | undefined => {
  if (!sender.phones.some(({ verified }) => verified))
    return { status: 400, json: { reason: 'Without verified phone number' } };
  if (!state.accounts[receiverId] || receiverId === sender.id)
    return {
      status: 404,
      json: { error_message: { ro: 'Utilizatorul nu a fost găsit', ru: 'Пользователь не найден' } },
    };
  if (isBlocked(state, receiverId, sender.id))
    return {
      status: 403,
      json: { message: { ro: 'Utilizatorul v-a blocat', ru: 'Пользователь вас заблокировал' } },
    };
  if (isBlocked(state, sender.id, receiverId))
    return {
      status: 403,
      json: { message: { ro: 'Ați blocat acest utilizator', ru: 'Вы заблокировали этого пользователя' } },
    };
  return undefined;
};

/** The same text twice within a minute. */
export const isRepeated = ({ state }: Store, senderId: string, receiverId: string, text: string) => {
  const last = messagesOf(state, senderId, receiverId).at(-1);
  return last?.senderId === senderId && last.type === 'text' && last.text === text && now() - last.sent < 60;
};

type NewMessage = Pick<ChatMessage, 'senderId' | 'receiverId' | 'type'> & Partial<ChatMessage>;

export const deliver = (store: Store, message: NewMessage): ChatMessage => {
  const { messages } = store.state.chat;
  const delivered: ChatMessage = {
    text: '',
    file: null,
    call: null,
    bid: null,
    topic: null,
    ...message,
    id: (messages.at(-1)?.id ?? 0) + 1,
    sent: now(),
    read: false,
  };
  messages.push(delivered);
  notifySockets(
    store,
    message.receiverId,
    message.type === 'bid' ? 'incoming_message_bid' : 'incoming_message',
  );
  notifySockets(store, message.receiverId, 'unread_counter_update');
  // for the sender's other phones, and for the list of conversations on this one
  notifySockets(store, message.senderId, 'last_message_update');
  return delivered;
};
