import type { ChatMessage } from '@/api/rest/chat';

export type ConversationRow = {
  message: ChatMessage;
  /** Only the next newer message is from the same side. */
  isNext: boolean;
  /** Both neighbouring messages are from the same side. */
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
 * The rows of the inverted list, the newest first. Unchanged rows keep their object, so that only changed ones
 * re-render.
 */
export const toRows = (
  messages: readonly ChatMessage[],
  previousRows: readonly ConversationRow[] = [],
): ConversationRow[] => {
  const previousById = new Map(previousRows.map((row) => [row.message.id, row]));
  return messages
    .map((message, i) => {
      const isOfSameSide = (neighbour?: ChatMessage) => neighbour?.direction === message.direction;
      const isMiddle = isOfSameSide(messages[i - 1]) && isOfSameSide(messages[i + 1]);
      const isNext = !isMiddle && isOfSameSide(messages[i + 1]);
      const row = { message, isMiddle, isNext, older: messages[i - 1] };
      const previous = previousById.get(message.id);
      return isSame(row, previous) ? previous! : row;
    })
    .reverse();
};

/** Compares by content, since each reload creates new objects for the same messages. */
export const isSameRow = (one: ConversationRow, other: ConversationRow) =>
  one === other || JSON.stringify(one) === JSON.stringify(other);
