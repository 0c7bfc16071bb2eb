/*
 * Takes a draft from the field to the contact, and gives the screen its state and handlers. A
 * press moves the draft to `outgoing`, then sends its pictures one after another and its text
 * last; each delivery removes its own part, and what is left goes back into the field. The draft
 * outlives the screen and changes during each wait, so the sending steps read it anew with
 * `readDraft` rather than use the rendered one. After a failure with an unknown outcome, the next
 * press first asks the service what has arrived.
 */
import { ApolloError, useApolloClient } from '@apollo/client';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { outcomeOf } from '@/api/outcomeOf';
import type { ChatMessage } from '@/api/rest/chat';
import { tryRead } from '@/api/runChecked';
import type { UploadedFile } from '@/api/uploadFile';
import { readNewestMessages } from '@/chat/readNewestMessages';
import { THUMBNAIL_CHAT_PATH } from '@/config/pictures';
import { sameUserCheck } from '@/platform/account/session';
import { NETWORK_FAILED } from '@/platform/fetch';
import { useEffectEvent } from '@/platform/useEffectEvent';
import type { ConversationActions } from '../ConversationActions';
import {
  isPictureOf,
  isTextOf,
  type Picture,
  returnToField,
  startSending,
  withoutArrived,
  withoutPicture,
} from './draft';
import { optimisticMessage } from './optimisticMessage';
import { type DeliveryProps, useDelivery } from './useDelivery';
import { useDraft } from './useDraft';
import { useTypingNotice } from './useTypingNotice';

export type SendMessageProps = DeliveryProps &
  ConversationActions & {
    contactLogin: string;
    messages: readonly ChatMessage[];
    /** The message after which a new one comes. */
    lastId: () => number;
    /** Shows a text as on its way, unless the messages after that one hold it, or takes it away again. */
    setUnsent: (message?: ChatMessage, afterId?: number) => void;
  };

export function useSendMessage({
  contactLogin,
  messages,
  lastId,
  setUnsent,
  goToEnd,
  showFailure,
  ...delivery
}: SendMessageProps) {
  const { token, contactUserId, catchUp } = delivery;
  const client = useApolloClient();
  const { draft, changeDraft, readDraft } = useDraft(contactUserId);
  const [isBusy, setIsBusy] = useState(false);
  // two quick presses come from the same drawing
  const isRunning = useRef(false);
  const [isPicking, setIsPicking] = useState(false);
  const deliver = useDelivery(delivery);
  const noticeTyping = useTypingNotice(contactUserId);
  const optimistic = (text: string) => optimisticMessage(text, { contactUserId, contactLogin });

  const showOutgoing = useEffectEvent(() => {
    const { text, lastId: afterId } = draft.outgoing ?? {};
    if (text) setUnsent(optimistic(text), afterId);
  });
  // a text of an earlier visit may still be on its way
  useEffect(() => showOutgoing(), []);
  const isTextOutgoing = !!draft.outgoing?.text;
  // A send begun on an earlier visit ends with a change of the shared draft. This takes its text
  // out of the conversation here too, before the next paint.
  useLayoutEffect(() => {
    if (!isTextOutgoing) setUnsent(undefined);
  }, [isTextOutgoing, setUnsent]);

  const dropArrived = useEffectEvent((held: readonly ChatMessage[]) => {
    const current = readDraft();
    const left = withoutArrived(current, held);
    // `withoutArrived` returns the same object if nothing has arrived. Writing it back regardless
    // would store and render the draft again at each change of the messages.
    if (left !== current) changeDraft(() => left);
  });
  const { unanswered } = draft;
  // after a start the stored draft may come later than the messages
  // biome-ignore lint/correctness/useExhaustiveDependencies: another draft may have arrived, too
  useEffect(() => dropArrived(messages), [messages, unanswered]);

  /** Drops from the field what has arrived after all. Resolves to whether the service has told. */
  const checkUnanswered = async (afterId: number) => {
    let failure: unknown = new ApolloError({ networkError: new TypeError(NETWORK_FAILED) });
    const readSince = () =>
      // the contact may have written more since than the conversation holds
      readNewestMessages({ client, token, contactUserId }, ({ id }) => id <= afterId).catch((error) => {
        failure = error;
        throw error;
      });
    const [since] = await Promise.all([tryRead(readSince), tryRead(catchUp)]);
    // An empty list passes as well: it tells that nothing newer exists. The result of `catchUp` is
    // not looked at.
    if (since) {
      dropArrived(since);
      // Must follow `dropArrived`, which needs the text and `lastId` in `unanswered` to recognise
      // what has arrived.
      changeDraft((current) => ({ ...current, unanswered: undefined }));
    } else showFailure(failure);
    return !!since;
  };

  const sendPicture = (picture: Picture) =>
    deliver({
      content: { file: picture.fileName },
      before: lastId(),
      isSame: (message) => isPictureOf(message, picture),
      onDelivered: () => changeDraft((current) => withoutPicture(current, picture)),
    });

  const sendText = (text: string) => {
    const before = lastId();
    return deliver({
      content: { text },
      before,
      // With `before` at 40, an older "OK" with id 38 is not taken for this one, but 41 is.
      // Pictures are told apart by file name instead.
      isSame: (message) => message.id > before && isTextOf(message, text),
      onDelivered: () => {
        setUnsent(undefined);
        changeDraft((current) => ({
          ...current,
          outgoing: current.outgoing && { ...current.outgoing, text: '' },
        }));
      },
    });
  };

  const sendDraft = async () => {
    const isSameUser = sameUserCheck();
    const { lastId: checkAfter } = readDraft().unanswered ?? {};
    // Compared with undefined because 0 is a valid id here, used when the conversation was empty.
    // Without an answer from the service the draft stays in the field, unsent.
    if (checkAfter !== undefined && !(await checkUnanswered(checkAfter))) return;

    // Runs after the check, so it includes what was typed meanwhile. If the check emptied the
    // field, there is no `outgoing` and nothing is sent twice.
    changeDraft((current) => startSending(current, lastId()));
    const { outgoing } = readDraft();
    if (!outgoing) return;
    if (outgoing.text) setUnsent(optimistic(outgoing.text));
    goToEnd();

    let mayHaveArrived = false;
    const attempt = async (send: () => Promise<void>) => {
      // it would leave in the next user's name
      if (!isSameUser()) return;
      await send().catch((error) => {
        // One uncertain failure is enough: if a picture is refused and the text then times out,
        // this ends as true. Only if it stays false can the next press skip the check.
        mayHaveArrived ||= outcomeOf(error) !== 'refused';
        showFailure(error);
      });
    };
    for (const picture of outgoing.pictures) {
      // The user can remove a picture while an earlier one is being sent. `withoutPicture` keeps
      // the other picture objects, so comparing by identity works.
      const isRemoved = !readDraft().outgoing?.pictures.includes(picture);
      if (!isRemoved) await attempt(() => sendPicture(picture));
    }
    if (outgoing.text) await attempt(() => sendText(outgoing.text));
    setUnsent(undefined);
    // Needed after success too: it drops the emptied `outgoing`, which would block the next send.
    // If "A" failed while "B" was typed, the field now holds "A", a line break and "B".
    changeDraft((current) => returnToField(current, mayHaveArrived));
  };

  const handleSend = async () => {
    // The ref belongs to this mount only. `outgoing` also stops a press while a send from an
    // earlier visit is running.
    if (isRunning.current || readDraft().outgoing) return;
    isRunning.current = true;
    setIsBusy(true);
    await sendDraft();
    isRunning.current = false;
    setIsBusy(false);
  };

  const isSending = isBusy || !!draft.outgoing;
  const pictures = [...(draft.outgoing?.pictures ?? []), ...draft.pictures];

  return {
    text: draft.text,
    pictures,
    isSending,
    canSend: !isSending && (!!draft.text.trim() || pictures.length > 0),
    handleSend,
    onChangeText: (text: string) => {
      changeDraft((current) => ({ ...current, text }));
      if (text) noticeTyping();
    },
    removePicture: (picture: Picture) => changeDraft((current) => withoutPicture(current, picture)),
    removeAllPictures: () =>
      changeDraft((current) => pictures.reduce((left, picture) => withoutPicture(left, picture), current)),
    isPicking,
    setIsPicking,
    attach: () => {
      Keyboard.dismiss();
      setIsPicking(true);
    },
    // These lack `isReturned`, so `useDraftWithScreen` drops them when the screen closes, unless
    // they are on their way by then.
    addPictures: (files: UploadedFile[]) =>
      changeDraft((current) => ({
        ...current,
        pictures: [
          ...current.pictures,
          ...files.map(({ id, filenameWithMetadata }) => ({
            id,
            fileName: filenameWithMetadata,
            uri: THUMBNAIL_CHAT_PATH + filenameWithMetadata,
          })),
        ],
      })),
  };
}
