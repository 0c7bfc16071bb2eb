/** Where somebody reads among the held messages. */
export type ReadersPlace = {
  /**
   * What the last held message is: the conversation's newest one, or the end of a window, which newer ones are known to
   * be missing behind: around a found message, or after a long absence. Of a window that its reader has left the newest
   * messages take the place, whenever they come.
   */
  end: 'newest' | 'window' | 'leftWindow';
  /** Sees the last held message, or is being brought there. Of a new window nobody knows before it moves. */
  isAtEnd?: boolean;
  /** When somebody who is being brought there has arrived at the latest. */
  arrival: number;
};

/** Milliseconds that scrolling to the newest message takes at most. */
const WAY_TO_END = 1000;

export const atNewest: ReadersPlace = { end: 'newest', isAtEnd: true, arrival: 0 };
export const atFound: ReadersPlace = { end: 'window', arrival: 0 };

export const afterScroll = (place: ReadersPlace, isAtEnd: boolean, now: number): ReadersPlace =>
  isAtEnd === place.isAtEnd || (!isAtEnd && now < place.arrival) ? place : { ...place, isAtEnd };

/** Whoever writes is brought to the newest message. */
export const afterWriting = ({ end }: ReadersPlace, now: number): ReadersPlace => ({
  end: end === 'newest' ? end : 'leftWindow',
  isAtEnd: true,
  arrival: now + WAY_TO_END,
});

/** A page of newer messages has joined the held ones. */
export const afterNewer = (place: ReadersPlace, isLast: boolean): ReadersPlace => ({
  ...place,
  end: isLast ? 'newest' : place.end === 'leftWindow' ? place.end : 'window',
});

/** The newest messages have taken the place of the held ones. */
export const afterNewest = (place: ReadersPlace): ReadersPlace => ({ ...place, end: 'newest' });

/** Whether the reader is to see each new message. */
export const isFollowing = ({ end, isAtEnd }: ReadersPlace) =>
  end === 'leftWindow' || (end === 'newest' && !!isAtEnd);

/** What to ask for when there is news: the next page of a window comes only when its reader gets there. */
export const wantedForNews = ({ end, isAtEnd }: ReadersPlace) => {
  if (end !== 'window') return 'newest';
  return isAtEnd === false ? 'nothing' : 'newer';
};
