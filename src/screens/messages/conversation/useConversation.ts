// biome-ignore lint/style/noRestrictedImports: these variables belong to the mounted conversation
import { makeVar, useReactiveVar } from '@apollo/client';
import { useEffect, useRef, useState } from 'react';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';
import { useCoalescedCalls } from '@/hooks/useCoalescedCalls';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { change } from '@/state/change';
import {
  afterNewer,
  afterNewest,
  afterScroll,
  afterWriting,
  atFound,
  atNewest,
  isFollowing,
  pageToLoad,
} from './readingPosition';
import { useMessagePages } from './useMessagePages';
import { useOlderMessages } from './useOlderMessages';

/** Milliseconds until the socket reports a message, also the user's own. */
const SOCKET_TIME = 3000;

/** Larger than any message id. Unlike `Infinity` it can be stored as JSON with a draft. */
const MAX_MESSAGE_ID = Number.MAX_SAFE_INTEGER;

type Props = {
  token: string;
  contactUserId: string;
  /** A message found by the search. The conversation opens around it. */
  foundId?: number;
};

/** The messages of one conversation. Updates never move the message that the user is reading. */
export function useConversation(props: Props) {
  const opensAtFound = !!props.foundId;
  const pages = useMessagePages(props);
  const { first, messages, isLoaded, readCached, loadPage } = pages;

  // a reactive variable changes in the same render as the cached messages, and can be read at once
  const [positionVar] = useState(() => makeVar(opensAtFound ? atFound : atNewest));
  const position = useReactiveVar(positionVar);
  /** There may be changes that haven't been loaded yet. */
  const isOutdated = useRef(opensAtFound);
  /** The last message id of the latest request for the newest page. */
  const lastLoadedId = useRef(Promise.resolve(0));
  const catchUpTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(catchUpTimer.current), []);

  const loadNewer = async () => {
    const page = await loadPage({ afterMsgId: readCached().at(-1)?.id });
    page.store();
    change(positionVar, (current) => afterNewer(current, page.isLast));
  };

  const loadNewest = async () => {
    const answer = loadPage();
    lastLoadedId.current = answer.then(
      ({ messages: newest }) => newest.at(-1)?.id ?? 0,
      () => 0,
    );
    const page = await answer;
    if (isFollowing(positionVar())) {
      isOutdated.current = false;
      change(positionVar, afterNewest);
      return page.store();
    }
    // the user has scrolled up: keep the older messages, and update the newest ones, in which offers may have been
    // answered
    const cached = readCached();
    const start = cached.findIndex(({ id }) => id === page.messages[0]?.id);
    return start < 0 ? loadNewer() : page.store({ afterMsgId: cached[start - 1]?.id });
  };

  /** Loads new messages without moving the visible ones. */
  const catchUp = useCoalescedCalls(async () => {
    isOutdated.current = true;
    const page = pageToLoad(positionVar());
    if (page === 'nothing') return;
    if (isLoaded) await (page === 'newer' ? loadNewer() : loadNewest());
    else if (first.error) await first.refetch();
  });

  const handleFirstPage = useEffectEvent(() => {
    // the whole conversation fits into the first page, so there may be nothing to scroll
    if (messages.length < DEFAULT_PAGE_SIZE) positionVar(atNewest);
    if (isOutdated.current && positionVar().isAtEnd) catchUp();
  });
  useEffect(() => {
    if (isLoaded) handleFirstPage();
  }, [isLoaded]);

  return {
    messages,
    isLoaded,
    isLoading: first.loading && !isLoaded,
    error: isLoaded ? undefined : first.error,
    retry: first.refetch,
    ...useOlderMessages(pages, opensAtFound),
    /** Loads the next newer page. Rejects if that fails. */
    loadNewer,
    /** Whether the conversation's newest message is loaded. */
    hasNewest: position.end === 'newest',
    isAtEnd: !!position.isAtEnd,
    isFollowing: () => isFollowing(positionVar()),
    readCached,
    /**
     * The last message before one that is sent now. Unknown until the newest messages are loaded: then it is a
     * maximum, or an old message with the same text would be taken for the sent one.
     */
    lastId: useEffectEvent(() =>
      isLoaded && positionVar().end === 'newest' ? (readCached().at(-1)?.id ?? 0) : MAX_MESSAGE_ID,
    ),
    catchUp,
    handleScroll: (isAtEnd: boolean) => {
      const hasArrived = isAtEnd && !positionVar().isAtEnd;
      change(positionVar, (current) => afterScroll(current, isAtEnd, Date.now()));
      if (hasArrived && isOutdated.current) catchUp();
    },
    /**
     * The contact may have written just before the sent message arrived. Usually the socket reports both. If it is
     * closed or late, this loads them.
     */
    catchUpAfterSending: useEffectEvent((sentId: number) => {
      clearTimeout(catchUpTimer.current);
      catchUpTimer.current = setTimeout(async () => {
        if ((await lastLoadedId.current) < sentId) catchUp();
      }, SOCKET_TIME);
    }),
    /** After sending a message the user sees the newest ones, also if a found message was open. */
    followNewest: useEffectEvent(() => {
      change(positionVar, (current) => afterWriting(current, Date.now()));
      if (positionVar().end === 'replaceable') catchUp();
    }),
  };
}
