import type { ApolloClient } from '@apollo/client';
import { readPages } from '@/api/readPages';
import { type ChatMessage, GET_USER_MESSAGE } from '@/api/rest/chat';

const PAGE_SIZE = 100;

type Conversation = {
  client: ApolloClient<object>;
  token: string;
  contactUserId: string;
};

/**
 * Reads a conversation from its newest message back, to check whether a message has arrived. Stops after the page
 * that has a message for which `isEnough` holds.
 */
export function readNewestMessages(
  { client, token, contactUserId }: Conversation,
  isEnough: (message: ChatMessage) => boolean,
) {
  const askBefore = async (_: number, [oldest]: readonly ChatMessage[]) => {
    const { data } = await client.query({
      query: GET_USER_MESSAGE,
      variables: { token, contactUserId, limit: PAGE_SIZE, beforeMsgId: oldest?.id },
      context: { needs: 'userMessage.messages' },
      fetchPolicy: 'no-cache',
    });
    return data.userMessage.messages ?? [];
  };
  return readPages(askBefore, { idOf: ({ id }) => id, isEnough: (page) => page.some(isEnough) });
}
