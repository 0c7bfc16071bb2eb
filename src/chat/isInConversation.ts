import type { ApolloClient } from '@apollo/client';
import { readPages } from '@/api/readPages';
import { type ChatMessage, GET_USER_MESSAGE } from '@/api/rest/chat';

const AT_ONCE = 100;

type Sought = {
  token: string;
  contactUserId: string;
  isIt: (message: ChatMessage) => boolean;
  /** Whether it can't stand before that message: no older page is asked for. */
  isTooOld: (message: ChatMessage) => boolean;
};

/** Whether a message stands in a conversation, however many others have come after it. */
export async function isInConversation(
  client: ApolloClient<object>,
  { token, contactUserId, isIt, isTooOld }: Sought,
) {
  const askBefore = async (_: number, [oldest]: readonly ChatMessage[]) => {
    const { data } = await client.query({
      query: GET_USER_MESSAGE,
      variables: { token, contactUserId, limit: AT_ONCE, beforeMsgId: oldest?.id },
      context: { needs: 'userMessage.messages' },
      fetchPolicy: 'no-cache',
    });
    return data.userMessage.messages ?? [];
  };
  const messages = await readPages(askBefore, {
    idOf: ({ id }) => id,
    isEnough: (page) => page.some((message) => isIt(message) || isTooOld(message)),
  });
  return messages.some(isIt);
}
