import type { ChatMessage } from '@/api/rest/chat';

export type ConversationRow = {
  message: ChatMessage;
  /** The newer neighbour alone is of the same side. */
  isNext: boolean;
  /** Both neighbours are. */
  isMiddle: boolean;
  older?: ChatMessage;
};

const isSame = (one: ConversationRow, other: ConversationRow | undefined) =>
  !!other &&
  one.message === other.message &&
  one.older === other.older &&
  one.isNext === other.isNext &&
  one.isMiddle === other.isMiddle;

/**
 * The newest first, as the list draws them from its bottom up. Rows that were there before stay the same objects: only
 * the others are drawn.
 */
export const toRows = (
  messages: readonly ChatMessage[],
  drawn: readonly ConversationRow[] = [],
): ConversationRow[] => {
  const known = new Map(drawn.map((row) => [row.message.id, row]));
  return messages
    .map((message, i) => {
      const isOfSameSide = (neighbour?: ChatMessage) => neighbour?.direction === message.direction;
      const isMiddle = isOfSameSide(messages[i - 1]) && isOfSameSide(messages[i + 1]);
      const isNext = !isMiddle && isOfSameSide(messages[i + 1]);
      const row = { message, isMiddle, isNext, older: messages[i - 1] };
      const before = known.get(message.id);
      return isSame(row, before) ? before! : row;
    })
    .reverse();
};

/** Each reload brings the same messages as new objects: their bubbles need not be drawn again. */
export const isSameRow = (one: ConversationRow, other: ConversationRow) =>
  one === other || JSON.stringify(one) === JSON.stringify(other);
