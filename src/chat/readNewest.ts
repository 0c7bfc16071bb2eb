import type { ApolloClient } from '@apollo/client';
import { readPages } from '@/api/readPages';
import { type ChatMessage, GET_USER_MESSAGE } from '@/api/rest/chat';

const AT_ONCE = 100;

type Conversation = {
  client: ApolloClient<object>;
  token: string;
  contactUserId: string;
};

/**
 * A conversation's newest messages, to look for one that may have arrived, however many others have come after it. No
 * page is asked for that lies before a message for which `isEnough` holds.
 */
export function readNewest(
  { client, token, contactUserId }: Conversation,
  isEnough: (message: ChatMessage) => boolean,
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
  return readPages(askBefore, { idOf: ({ id }) => id, isEnough: (page) => page.some(isEnough) });
}
