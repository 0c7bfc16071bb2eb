import { useApolloClient, useQuery } from '@apollo/client';
import { useTranslation } from 'react-i18next';
import { type ChatMessage, GET_USER_MESSAGE } from '@/api/rest/chat';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';
import { useEffectEvent } from '@/platform/useEffectEvent';

type Props = {
  token: string;
  contactUserId: string;
  /** A message found by the search. The first page is around it. */
  foundId?: number;
};

type Anchor = { beforeMsgId?: number; afterMsgId?: number };

const noMessages: ChatMessage[] = [];

// an answer without messages is a failure; a new conversation has an empty list
const context = { needs: 'userMessage.messages' };

/** The messages of one conversation, the oldest first. The cache joins their pages. */
export function useMessagePages({ token, contactUserId, foundId }: Props) {
  const client = useApolloClient();
  const { language: lang } = useTranslation().i18n;
  const newest = { token, contactUserId, limit: DEFAULT_PAGE_SIZE, lang };
  const opening = { ...newest, aroundMsgId: foundId };
  const first = useQuery(GET_USER_MESSAGE, {
    variables: opening,
    fetchPolicy: 'network-only',
    context,
    notifyOnNetworkStatusChange: true,
  });

  // uses the variables of the first page, for which the cache has built its result already
  const readCached = useEffectEvent(
    () =>
      client.readQuery({ query: GET_USER_MESSAGE, variables: opening })?.userMessage?.messages ?? noMessages,
  );

  /** Loads one page, the newest one without an anchor. Call `store` to add it to the cached messages. */
  const loadPage = async (anchor: Anchor = {}) => {
    // with another fetch policy the client would read the whole conversation from the cache after each page
    const { data } = await client.query({
      query: GET_USER_MESSAGE,
      variables: { ...newest, ...anchor },
      fetchPolicy: 'no-cache',
      // a pending request for the same page may have been answered before the latest message
      context: { ...context, queryDeduplication: false },
    });
    const messages = data.userMessage.messages ?? noMessages;
    return {
      messages,
      isLast: messages.length < DEFAULT_PAGE_SIZE,
      store: (storedAnchor = anchor) => {
        client.writeQuery({ query: GET_USER_MESSAGE, variables: { ...newest, ...storedAnchor }, data });
      },
    };
  };

  return {
    first,
    isLoaded: !!first.data,
    messages: first.data?.userMessage?.messages ?? noMessages,
    /** The cached messages, which may be newer than those of the last render. */
    readCached,
    loadPage,
  };
}
