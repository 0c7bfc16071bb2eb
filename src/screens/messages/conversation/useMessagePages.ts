import { useApolloClient, useQuery } from '@apollo/client';
import { useTranslation } from 'react-i18next';
import { type ChatMessage, GET_USER_MESSAGE } from '@/api/rest/chat';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';
import { useEffectEvent } from '@/platform/useEffectEvent';

type Props = {
  token: string;
  contactUserId: string;
  /** A found message: the first page is around it. */
  foundId?: number;
};

type Anchor = { beforeMsgId?: number; afterMsgId?: number };

const none: ChatMessage[] = [];

// without them it would look like a conversation that nobody has begun, which has an empty list
const context = { needs: 'userMessage.messages' };

/** The messages of one conversation, the oldest first, held page by page in the cache. */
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

  // the cache reads a long conversation once for all who ask with the same variables
  const readHeld = useEffectEvent(
    () => client.readQuery({ query: GET_USER_MESSAGE, variables: opening })?.userMessage?.messages ?? none,
  );

  /** Asks for one page, which joins the held ones once it is kept. Without an anchor it is the newest one. */
  const askPage = async (anchor: Anchor = {}) => {
    // a query of the client's would read all that is held back from the cache, once more with each page
    const { data } = await client.query({
      query: GET_USER_MESSAGE,
      variables: { ...newest, ...anchor },
      fetchPolicy: 'no-cache',
      // a page that is on its way may have left before the news that this one is asked for
      context: { ...context, queryDeduplication: false },
    });
    const messages = data.userMessage.messages ?? none;
    return {
      messages,
      isLast: messages.length < DEFAULT_PAGE_SIZE,
      keep: (place = anchor) => {
        client.writeQuery({ query: GET_USER_MESSAGE, variables: { ...newest, ...place }, data });
      },
    };
  };

  return {
    first,
    isLoaded: !!first.data,
    messages: first.data?.userMessage?.messages ?? none,
    /** What is held now, also before the next drawing. */
    readHeld,
    askPage,
  };
}
