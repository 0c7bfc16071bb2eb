// biome-ignore lint/style/noRestrictedImports: these variables go with their conversation, which closes
import { makeVar, useReactiveVar } from '@apollo/client';
import { useEffect, useRef, useState } from 'react';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';
import { useFolded } from '@/hooks/useFolded';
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
  wantedForNews,
} from './readersPlace';
import { useMessagePages } from './useMessagePages';
import { useOlderMessages } from './useOlderMessages';

/** Milliseconds in which the socket tells of a message, also of one's own. */
const SOCKET_TIME = 3000;

/** Unlike infinity it can be stored with a draft. */
const BEYOND_ALL = Number.MAX_SAFE_INTEGER;

type Props = {
  token: string;
  contactUserId: string;
  /** A found message: the conversation opens around it. */
  foundId?: number;
};

/** The messages of one conversation, kept up to date without moving their reader. */
export function useConversation(props: Props) {
  const opensAtFound = !!props.foundId;
  const pages = useMessagePages(props);
  const { first, messages, isLoaded, readHeld, askPage } = pages;

  // changes together with the stored messages, and is known at once
  const [placeVar] = useState(() => makeVar(opensAtFound ? atFound : atNewest));
  const place = useReactiveVar(placeVar);
  /** Something may have changed that nobody has asked for yet. */
  const isOutdated = useRef(opensAtFound);
  /** The last message of the page that was last asked for. */
  const broughtId = useRef(Promise.resolve(0));
  const awaitedNews = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(awaitedNews.current), []);

  const loadNewer = async () => {
    const page = await askPage({ afterMsgId: readHeld().at(-1)?.id });
    page.keep();
    change(placeVar, (current) => afterNewer(current, page.isLast));
  };

  const loadNewest = async () => {
    const answer = askPage();
    broughtId.current = answer.then(
      ({ messages: newest }) => newest.at(-1)?.id ?? 0,
      () => 0,
    );
    const page = await answer;
    if (isFollowing(placeVar())) {
      isOutdated.current = false;
      change(placeVar, afterNewest);
      return page.keep();
    }
    // a reader who has gone up keeps the older messages, and sees how offers among the newest were answered
    const held = readHeld();
    const start = held.findIndex(({ id }) => id === page.messages[0]?.id);
    return start < 0 ? loadNewer() : page.keep({ afterMsgId: held[start - 1]?.id });
  };

  /** Brings what is new, and never moves the reader. */
  const catchUp = useFolded(async () => {
    isOutdated.current = true;
    const wanted = wantedForNews(placeVar());
    if (wanted === 'nothing') return;
    if (isLoaded) await (wanted === 'newer' ? loadNewer() : loadNewest());
    else if (first.error) await first.refetch();
  });

  const begin = useEffectEvent(() => {
    // the found message's whole conversation, which may have nothing to scroll
    if (messages.length < DEFAULT_PAGE_SIZE) placeVar(atNewest);
    if (isOutdated.current && placeVar().isAtEnd) catchUp();
  });
  useEffect(() => {
    if (isLoaded) begin();
  }, [isLoaded]);

  return {
    messages,
    isLoaded,
    isLoading: first.loading && !isLoaded,
    error: isLoaded ? undefined : first.error,
    retry: first.refetch,
    ...useOlderMessages(pages, opensAtFound),
    /** The reader asks for newer messages; rejects when they don't come. */
    loadNewer,
    /** Whether the newest of the held messages is the conversation's newest. */
    isWhole: place.end === 'newest',
    isSeeingEnd: !!place.isAtEnd,
    isFollowing: () => isFollowing(placeVar()),
    readHeld,
    /**
     * Whatever is sent now comes after this message. Nobody knows it before the newest ones have come, and then an old
     * text would be taken for a new one like it: so it is beyond all of them.
     */
    lastId: useEffectEvent(() =>
      isLoaded && placeVar().end === 'newest' ? (readHeld().at(-1)?.id ?? 0) : BEYOND_ALL,
    ),
    catchUp,
    noteScroll: (isAtEnd: boolean) => {
      const hasArrived = isAtEnd && !placeVar().isAtEnd;
      change(placeVar, (current) => afterScroll(current, isAtEnd, Date.now()));
      if (hasArrived && isOutdated.current) catchUp();
    },
    /**
     * What the contact wrote meanwhile belongs before a message that has arrived. News of it brings both: only where the
     * socket is closed or late, nobody else asks.
     */
    expectNews: useEffectEvent((sentId: number) => {
      clearTimeout(awaitedNews.current);
      awaitedNews.current = setTimeout(async () => {
        if ((await broughtId.current) < sentId) catchUp();
      }, SOCKET_TIME);
    }),
    /** Whoever writes is brought to the newest messages, also from around a found one. */
    followFromNow: useEffectEvent(() => {
      change(placeVar, (current) => afterWriting(current, Date.now()));
      if (placeVar().end === 'leftWindow') catchUp();
    }),
  };
}
