/*
 * Sends a message to the chat service and resolves only once its arrival is known. The mutation's
 * answer goes into the Apollo cache, and the caller's callbacks run in that same update. A send
 * without a usable answer is settled by looking for the message among the newest ones on the
 * server. The caller supplies the test that recognises it and the callback that clears its draft.
 */
import { useApolloClient } from '@apollo/client';
import { useTranslation } from 'react-i18next';
import { emptyAnswerError } from '@/api/failures';
import type { ChatMessage } from '@/api/rest/chat';
import { SEND_USER_MESSAGE, type SendMessageInput } from '@/api/rest/chatActions';
import { addSentMessage } from '@/api/rest/chatCache';
import { checkOnServer, runChecked } from '@/api/runChecked';
import { readNewestMessages } from '@/chat/readNewestMessages';
import type { ScreenNamesEnum } from '@/config/screenNames';
import type { ScreenParams } from '@/config/screenParams';
import type { ConversationActions } from '../ConversationActions';

type Topic = ScreenParams[ScreenNamesEnum.MESSAGE_USER]['topic'];

export type DeliveryProps = Pick<ConversationActions, 'catchUp'> & {
  token: string;
  contactUserId: string;
  topic: Topic;
  /** Called with each message that has arrived. */
  noteSent: (message: ChatMessage) => void;
};

type Delivery = {
  content: Pick<SendMessageInput, 'text' | 'file'>;
  /** The last message before it. */
  before: number;
  /** Recognises the message among those of the conversation. */
  isSame: (message: ChatMessage) => boolean;
  /** Runs together with the change that shows the message in the conversation. May run twice. */
  onDelivered: () => void;
};

/** Sends one message. Rejects unless it is known to have arrived. */
export function useDelivery({ token, contactUserId, topic, noteSent, catchUp }: DeliveryProps) {
  const client = useApolloClient();
  const { language: lang } = useTranslation().i18n;

  return async ({ content, before, isSame, onDelivered }: Delivery) => {
    const input: SendMessageInput = {
      token,
      receiver_user_id: contactUserId,
      ...content,
      lang,
      ...(topic && {
        topic_id: topic.topicId,
        topic_url: topic.topicUrl,
        topic_type: topic.topicType,
        topic_title: topic.topicTitle,
      }),
    };

    const send = async () => {
      const { data } = await client.mutate({
        mutation: SEND_USER_MESSAGE,
        variables: { input },
        update: (cache, { data: answer }) => {
          const message = answer?.sendUserMessage?.message;
          if (!message) return;
          noteSent(addSentMessage(cache, contactUserId, message));
          onDelivered();
        },
      });
      // The mutation also resolves when its answer holds no message. Throwing makes that a
      // failure, or the draft would be cleared for a message that nobody has confirmed.
      if (!data?.sendUserMessage?.message) throw emptyAnswerError();
    };
    const hasArrived = async () => {
      const since = await readNewestMessages({ client, token, contactUserId }, ({ id }) => id <= before);
      // The same words written by the contact must not count as an arrival.
      return since.some((message) => message.direction === 'outgoing' && isSame(message));
    };

    await runChecked(send, checkOnServer(hasArrived, catchUp));
    // After an ordinary answer this repeats the call in `update`. If the answer was lost and
    // `hasArrived` found the message, this call is the one that clears the draft.
    onDelivered();
  };
}
