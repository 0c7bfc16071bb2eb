import { useApolloClient, useQuery } from '@apollo/client';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type ChatMessage, GET_USER_MESSAGE } from '@/api/rest/chat';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { folded } from '../folded';
import { useReadersPlace } from './useReadersPlace';

type Props = {
  token: string;
  contactUserId: string;
  /** A found message: the conversation opens around it. */
  foundId?: number;
};

type Anchor = { beforeMsgId?: number; afterMsgId?: number };
type Answer = { userMessage: { messages: ChatMessage[] | null } };

const none: ChatMessage[] = [];

/** The messages of one conversation, the oldest first, held page by page in the cache. */
export function useConversation({ token, contactUserId, foundId }: Props) {
  const client = useApolloClient();
  const { language: lang } = useTranslation().i18n;
  const newest = { token, contactUserId, limit: DEFAULT_PAGE_SIZE, lang };
  const first = useQuery(GET_USER_MESSAGE, {
    variables: { ...newest, aroundMsgId: foundId },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  const isLoaded = !!first.data;

  const place = useReadersPlace(!!foundId);
  /** Something may have changed that nobody has asked for yet. */
  const isOutdated = useRef(!!foundId);
  const [older, setOlder] = useState<'idle' | 'loading' | 'failed'>('idle');
  const [firstMessageId, setFirstMessageId] = useState<number>();

  const readHeld = useEffectEvent(
    () => client.readQuery({ query: GET_USER_MESSAGE, variables: newest })?.userMessage?.messages ?? none,
  );

  const ask = async (variables: typeof newest & Anchor) => {
    const { data } = await client.query({ query: GET_USER_MESSAGE, variables, fetchPolicy: 'no-cache' });
    // an empty page would end the conversation there
    if (!data.userMessage) throw new Error('The service did not answer with messages');
    return data;
  };
  // a query of the client's would read all that is held back from the cache, once more with each page
  const keep = (anchor: Anchor, data: Answer) =>
    client.writeQuery({ query: GET_USER_MESSAGE, variables: { ...newest, ...anchor }, data });

  const loadPage = async (anchor: Anchor) => {
    const data = await ask({ ...newest, ...anchor });
    keep(anchor, data);
    return (data.userMessage?.messages?.length ?? 0) === DEFAULT_PAGE_SIZE;
  };

  const loadNewer = async () => {
    place.setIsWindow(await loadPage({ afterMsgId: readHeld().at(-1)?.id }));
  };

  const reload = async () => {
    const data = await ask(newest);
    if (place.isFollowing()) {
      isOutdated.current = false;
      place.settle();
      return keep({}, data);
    }
    // a reader who has gone up keeps the older messages, and sees how offers among the newest were answered
    const held = readHeld();
    const start = held.findIndex(({ id }) => id === data.userMessage.messages?.[0]?.id);
    return start < 0 ? loadNewer() : keep({ afterMsgId: held[start - 1]?.id }, data);
  };

  const bringUpToDate = useEffectEvent(async () => {
    isOutdated.current = true;
    // the next page comes when the reader gets there
    if (place.isInsideWindow()) return;
    if (isLoaded) await (place.isInWindow() ? loadNewer() : reload());
    else if (first.error) await first.refetch();
  });
  const [catchUp] = useState(() => folded(() => bringUpToDate()));

  const messages = first.data?.userMessage?.messages ?? none;

  const begin = useEffectEvent(() => {
    if (messages.length < DEFAULT_PAGE_SIZE) {
      // the found message's whole conversation, which may have nothing to scroll
      place.settle();
      place.noteScroll(true);
    }
    if (isOutdated.current && place.isAtEnd()) catchUp();
  });
  useEffect(() => {
    if (isLoaded) begin();
  }, [isLoaded]);

  const wasEmpty = useRef(!foundId);
  const oldestId = messages[0]?.id;

  useEffect(() => {
    if (!isLoaded) return;
    // nothing is older than a short page of the newest, or than what somebody has just begun to write
    if (oldestId && wasEmpty.current && messages.length < DEFAULT_PAGE_SIZE) setFirstMessageId(oldestId);
    wasEmpty.current = !oldestId;
  }, [isLoaded, oldestId, messages.length]);

  const loadOlder = async () => {
    const anchor = readHeld()[0]?.id;
    if (!isLoaded || older === 'loading' || !anchor || anchor === firstMessageId) return;
    setOlder('loading');
    try {
      const hasMore = await loadPage({ beforeMsgId: anchor });
      if (!hasMore) setFirstMessageId(anchor);
      setOlder('idle');
    } catch {
      setOlder('failed');
    }
  };

  return {
    messages,
    isLoaded,
    isLoading: first.loading && !isLoaded,
    error: isLoaded ? undefined : first.error,
    retry: first.refetch,
    older,
    loadOlder,
    /** The reader asks for newer messages; rejects when they don't come. */
    loadNewer,
    firstMessageId,
    isWhole: place.isWhole,
    isFollowing: place.isFollowing,
    isSeeingEnd: place.isSeeingEnd,
    /** What is held now, also before the next drawing. */
    readHeld,
    /** Brings what is new, and never moves the reader. */
    catchUp,
    setIsAtEnd: (isNow: boolean) => {
      if (place.noteScroll(isNow) && isOutdated.current) catchUp();
    },
    /** Whoever writes is brought to the newest messages, also from around a found one. */
    followFromNow: useEffectEvent(() => {
      if (place.goToNewest()) catchUp();
    }),
  };
}
