import type { ChatMessage } from '@/api/rest/chat';
import { plainText } from '../../plainText';

export type Picture = {
  id: string;
  /** The stored name, by which a message names it. */
  fileName: string;
  uri: string;
  /** It was sent once, and came back: unlike others it outlasts its screen. */
  isReturned?: boolean;
};

/** What one user has written to one contact, and what hasn't arrived yet. */
export type Draft = {
  /** In the field. */
  text: string;
  /** Above the field. */
  pictures: Picture[];
  /** Sent, but not known to have arrived. `lastId` is the last message before it. */
  outgoing?: { text: string; pictures: Picture[]; lastId: number };
  /**
   * Failed and back in the field, though it may have arrived: this text, if any, and the returned pictures, in messages
   * after `lastId`.
   */
  unanswered?: { text: string; lastId: number };
};

export const emptyDraft: Draft = { text: '', pictures: [] };

/** The whole draft leaves the field. */
export function startSending({ text, pictures }: Draft, lastId: number): Draft {
  const outgoing = { text: text.trim(), pictures, lastId };
  return outgoing.text || pictures.length ? { ...emptyDraft, outgoing } : emptyDraft;
}

/** What hasn't arrived comes back into the field, before anything written since. */
export function returnToField({ outgoing, ...draft }: Draft, mayHaveArrived = true): Draft {
  if (!outgoing?.text && !outgoing?.pictures.length) return draft;
  const { text, pictures, lastId } = outgoing;
  return {
    text: text && draft.text ? `${text}\n${draft.text}` : text || draft.text,
    pictures: [...pictures.map((picture) => ({ ...picture, isReturned: true })), ...draft.pictures],
    unanswered: mayHaveArrived ? { text, lastId } : undefined,
  };
}

export const withoutPicture = (draft: Draft, removed: Picture): Draft => {
  const isOther = (picture: Picture) => picture !== removed;
  const { outgoing } = draft;
  return {
    ...draft,
    pictures: draft.pictures.filter(isOther),
    outgoing: outgoing && { ...outgoing, pictures: outgoing.pictures.filter(isOther) },
  };
};

/** Browsers send each new line as two characters. */
export const isTextOf = (message: ChatMessage, typed: string) =>
  plainText(message.text).replace(/\r\n/g, '\n') === typed;

export const isPictureOf = ({ files }: ChatMessage, { fileName }: Picture) =>
  !!files?.some((file) => file?.url?.includes(fileName));

/** The draft without what turns out to have arrived: it would be sent twice. */
export function withoutArrived(draft: Draft, messages: readonly ChatMessage[]): Draft {
  const own = messages.filter(({ direction }) => direction === 'outgoing');
  const { text, unanswered } = draft;
  const pictures = draft.pictures.filter((picture) => !own.some((message) => isPictureOf(message, picture)));
  const hasTextArrived =
    !!unanswered?.text &&
    own.some((message) => message.id > unanswered.lastId && isTextOf(message, unanswered.text));
  if (!hasTextArrived) return pictures.length === draft.pictures.length ? draft : { ...draft, pictures };

  // what was typed since stands below it
  const isInField = text === unanswered.text || text.startsWith(`${unanswered.text}\n`);
  return {
    ...draft,
    text: isInField ? text.slice(unanswered.text.length + 1) : text,
    pictures,
    unanswered: pictures.length ? { ...unanswered, text: '' } : undefined,
  };
}

const isPicture = (value: unknown): value is Picture => {
  const { id, fileName, uri } = (value ?? {}) as Partial<Picture>;
  return [id, fileName, uri].every((member) => typeof member === 'string');
};

const readDraft = (value: unknown): Draft | undefined => {
  const { text, pictures, unanswered } = (value ?? {}) as Partial<Draft>;
  if (typeof text !== 'string' || (unanswered && typeof unanswered.text !== 'string')) return undefined;
  return { text, pictures: Array.isArray(pictures) ? pictures.filter(isPicture) : [], unanswered };
};

/** The stored drafts by their keys. A damaged one would break its conversation. */
export const readDrafts = (stored: unknown): Record<string, Draft> =>
  Object.fromEntries(
    Object.entries(stored ?? {}).flatMap(([key, value]) => {
      const draft = readDraft(value);
      return draft ? [[key, draft]] : [];
    }),
  );
