import type { ChatMessage } from '@/api/rest/chat';
import { plainText } from '../../plainText';
import type { Draft, Picture } from './useDraft';

/** Browsers send each new line as two characters. */
export const isTextOf = (message: ChatMessage, typed: string) =>
  plainText(message.text).replace(/\r\n/g, '\n') === typed;

export const isPictureOf = ({ files }: ChatMessage, { fileName }: Picture) =>
  !!files?.some((file) => file?.url?.includes(fileName));

/**
 * A draft without what the conversation holds by now: whoever goes into a tunnel with a message on its way is told that
 * it failed, and would send it twice.
 */
export function withoutArrived(draft: Draft, messages: readonly ChatMessage[]): Draft {
  const own = messages.filter(({ direction }) => direction === 'outgoing');
  const { text, pictures, unanswered } = draft;
  const left = pictures.filter((picture) => !own.some((message) => isPictureOf(message, picture)));
  const hasText =
    !!unanswered &&
    own.some((message) => message.id > unanswered.lastId && isTextOf(message, unanswered.text));
  if (!hasText) return left.length === pictures.length ? draft : { ...draft, pictures: left };

  // what was typed since stands below it
  const isThere = text === unanswered.text || text.startsWith(`${unanswered.text}\n`);
  return { text: isThere ? text.slice(unanswered.text.length + 1) : text, pictures: left };
}
