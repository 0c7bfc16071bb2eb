/** Where the user reads in the loaded messages. */
export type ReadingPosition = {
  /**
   * What follows the last loaded message. "newest": nothing, it is the conversation's newest. "partial": newer
   * messages that aren't loaded, after a found message or a long absence. "replaceable": the same, but the user has
   * written a message, so the newest messages will replace the loaded ones.
   */
  end: 'newest' | 'partial' | 'replaceable';
  /**
   * Whether the last loaded message is visible, or being scrolled to. Undefined until the first scroll event of a
   * partial conversation.
   */
  isAtEnd?: boolean;
  /** Until this time the list may still be scrolling to the newest message. */
  scrollEndsBy: number;
};

/** The maximum duration of scrolling to the newest message, in milliseconds. */
const MAX_SCROLL_TIME = 1000;

export const atNewest: ReadingPosition = { end: 'newest', isAtEnd: true, scrollEndsBy: 0 };
export const atFound: ReadingPosition = { end: 'partial', scrollEndsBy: 0 };

export const afterScroll = (position: ReadingPosition, isAtEnd: boolean, now: number): ReadingPosition =>
  isAtEnd === position.isAtEnd || (!isAtEnd && now < position.scrollEndsBy)
    ? position
    : { ...position, isAtEnd };

/** After sending a message the user sees the newest ones. */
export const afterWriting = ({ end }: ReadingPosition, now: number): ReadingPosition => ({
  end: end === 'newest' ? end : 'replaceable',
  isAtEnd: true,
  scrollEndsBy: now + MAX_SCROLL_TIME,
});

/** A page of newer messages was added to the loaded ones. */
export const afterNewer = (position: ReadingPosition, isLast: boolean): ReadingPosition => ({
  ...position,
  end: isLast ? 'newest' : position.end === 'replaceable' ? position.end : 'partial',
});

/** The newest messages have replaced the loaded ones. */
export const afterNewest = (position: ReadingPosition): ReadingPosition => ({ ...position, end: 'newest' });

/** Whether the list scrolls to each new message. */
export const isFollowing = ({ end, isAtEnd }: ReadingPosition) =>
  end === 'replaceable' || (end === 'newest' && !!isAtEnd);

/**
 * What to load when there are new messages. The next page of a partial conversation is loaded only when the user
 * scrolls to its end.
 */
export const pageToLoad = ({ end, isAtEnd }: ReadingPosition) => {
  if (end !== 'partial') return 'newest';
  return isAtEnd === false ? 'nothing' : 'newer';
};
