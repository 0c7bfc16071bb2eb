import { useApolloClient } from '@apollo/client';
import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { outcomeOf } from '@/api/outcomeOf';
import type { ChatMessage } from '@/api/rest/chat';
import { tryRead } from '@/api/runChecked';
import type { UploadedFile } from '@/api/uploadFile';
import { readNewest } from '@/chat/readNewest';
import { THUMBNAIL_CHAT_PATH } from '@/config/pictures';
import { useIsMounted } from '@/hooks/useIsMounted';
import { sameUserCheck } from '@/platform/account/session';
import { useEffectEvent } from '@/platform/useEffectEvent';
import type { ConversationActions } from '../ConversationActions';
import { optimisticMessage } from './optimisticMessage';
import { type DeliveryProps, useDelivery } from './useDelivery';
import { type Draft, type Picture, useDraft } from './useDraft';
import { useTypingNotice } from './useTypingNotice';
import { isPictureOf, isTextOf, withoutArrived } from './withoutArrived';

export type SendMessageProps = DeliveryProps &
  ConversationActions & {
    contactLogin: string;
    messages: readonly ChatMessage[];
    /** The message after which a new one comes. */
    lastId: () => number;
    /** Shows a text as on its way, or takes it away again. */
    setUnsent: (message?: ChatMessage) => void;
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
  const [isSending, setIsSending] = useState(false);
  const isBusy = useRef(false);
  /** After that message something may have arrived that its writer was told had failed. */
  const doubtfulAfter = useRef(draft.unanswered?.lastId);
  const isMounted = useIsMounted();
  const [isPicking, setIsPicking] = useState(false);
  const deliver = useDelivery(delivery);
  const noticeTyping = useTypingNotice(contactUserId);

  const setText = (change: (text: string) => string) =>
    changeDraft((current) => ({ ...current, text: change(current.text) }));
  const setPictures = (change: (pictures: Picture[]) => Picture[]) =>
    changeDraft((current) => ({ ...current, pictures: change(current.pictures) }));
  const removePicture = (picture: Picture) =>
    setPictures((pictures) => pictures.filter((other) => other !== picture));
  const keepPicture = (picture: Picture) =>
    setPictures((pictures) => (pictures.includes(picture) ? pictures : [...pictures, picture]));

  const dropArrived = useEffectEvent((held: readonly ChatMessage[]) => {
    const current = readDraft();
    const left = withoutArrived(current, held);
    if (left !== current) changeDraft(() => left);
  });
  useEffect(() => dropArrived(messages), [messages]);

  const noteFailure = (error: unknown, before: number) => {
    if (outcomeOf(error) !== 'refused') doubtfulAfter.current ??= before;
    showFailure(error);
  };

  /** Others may have written so much since that it isn't held. */
  const dropDoubtful = async (before: number) => {
    const readSince = () => readNewest({ client, token, contactUserId }, ({ id }) => id <= before);
    const [since] = await Promise.all([tryRead(readSince), tryRead(catchUp)]);
    if (!since) return;
    dropArrived(since);
    doubtfulAfter.current = undefined;
  };

  const sendPicture = async (picture: Picture) => {
    // taken back while those before it were on their way; who leaves takes nothing back
    if (isMounted.current && !readDraft().pictures.includes(picture)) return;
    const before = lastId();
    try {
      await deliver({
        content: { file: picture.fileName },
        before,
        isIt: (message) => isPictureOf(message, picture),
        onDelivered: () => removePicture(picture),
      });
    } catch (error) {
      // the others went with the screen
      if (!isMounted.current) keepPicture(picture);
      noteFailure(error, before);
    }
  };

  const giveBack = (text: string, unanswered?: Draft['unanswered']) =>
    changeDraft((current) => ({
      ...current,
      text: current.text ? `${text}\n${current.text}` : text,
      unanswered,
    }));

  const sendText = async (text: string) => {
    const before = lastId();
    try {
      await deliver({
        content: { text },
        before,
        isIt: (message) => message.id > before && isTextOf(message, text),
        onDelivered: () => setUnsent(undefined),
      });
    } catch (error) {
      setUnsent(undefined);
      giveBack(text, outcomeOf(error) === 'refused' ? undefined : { text, lastId: before });
      noteFailure(error, before);
    }
  };

  const sendDraft = async () => {
    const isWriterHere = sameUserCheck();
    if (doubtfulAfter.current !== undefined) await dropDoubtful(doubtfulAfter.current);
    const { pictures, text: typed } = readDraft();
    const text = typed.trim();
    changeDraft((current) => ({ ...current, text: '', unanswered: undefined }));
    if (!text && !pictures.length) return;

    if (text) setUnsent(optimisticMessage(text, { contactUserId, contactLogin }));
    goToEnd();
    // what hasn't left before the next person's turn would go out in their name: it waits for its writer
    for (const picture of pictures) {
      if (isWriterHere()) await sendPicture(picture);
      else keepPicture(picture);
    }
    if (text && isWriterHere()) await sendText(text);
    else if (text) giveBack(text);
  };

  const handleSend = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsSending(true);
    await sendDraft();
    isBusy.current = false;
    setIsSending(false);
  };

  return {
    text: draft.text,
    pictures: draft.pictures,
    isSending,
    canSend: !isSending && (!!draft.text.trim() || draft.pictures.length > 0),
    handleSend,
    onChangeText: (text: string) => {
      setText(() => text);
      if (text) noticeTyping();
    },
    removePicture,
    removeAllPictures: () => setPictures(() => []),
    isPicking,
    setIsPicking,
    attach: () => {
      Keyboard.dismiss();
      setIsPicking(true);
    },
    addPictures: (files: UploadedFile[]) =>
      setPictures((pictures) => [
        ...pictures,
        ...files.map(({ id, filenameWithMetadata }) => ({
          id,
          fileName: filenameWithMetadata,
          uri: THUMBNAIL_CHAT_PATH + filenameWithMetadata,
        })),
      ]),
  };
}
