import { decodeHTML } from 'entities';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { ChatMessage } from '@/api/rest/chat';
import type { UploadedFile } from '@/api/uploadFile';
import { THUMBNAIL_CHAT_PATH } from '@/config/pictures';
import { useIsMounted } from '@/hooks/useIsMounted';
import type { ConversationActions } from '../ConversationActions';
import { optimisticMessage } from './optimisticMessage';
import { type DeliveryProps, useDelivery } from './useDelivery';
import { type Picture, useDraft } from './useDraft';
import { useTypingNotice } from './useTypingNotice';

export type SendMessageProps = DeliveryProps &
  ConversationActions & {
    contactLogin: string;
    /** Shows a text as on its way, or takes it away again. */
    setUnsent: (message?: ChatMessage) => void;
  };

/** A text as it was typed: services keep it as HTML, and browsers send each new line as two characters. */
const typedText = (stored: string | null) => decodeHTML(stored ?? '').replace(/\r\n/g, '\n');

export function useSendMessage({
  contactLogin,
  setUnsent,
  goToEnd,
  showFailure,
  ...delivery
}: SendMessageProps) {
  const { contactUserId, catchUp } = delivery;
  const { draft, changeDraft, readDraft } = useDraft(contactUserId);
  const [isSending, setIsSending] = useState(false);
  const isBusy = useRef(false);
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

  /** Comes to whether it has arrived, as does `sendText`. */
  const sendPicture = async (picture: Picture) => {
    // taken back while those before it were on their way; who leaves takes nothing back
    if (isMounted.current && !readDraft().pictures.includes(picture)) return false;
    try {
      await deliver({
        content: { file: picture.fileName },
        isIt: ({ files }) => !!files?.some(({ url }) => url.includes(picture.fileName)),
        onDelivered: () => removePicture(picture),
      });
      return true;
    } catch (error) {
      showFailure(error);
      return false;
    }
  };

  const sendText = async (text: string) => {
    try {
      await deliver({
        content: { text },
        isIt: (message) => typedText(message.text) === text,
        onDelivered: () => setUnsent(undefined),
      });
      return true;
    } catch (error) {
      setUnsent(undefined);
      setText((typed) => (typed ? `${text}\n${typed}` : text));
      showFailure(error);
      return false;
    }
  };

  const handleSend = async () => {
    if (isBusy.current) return;
    const { pictures } = draft;
    const text = draft.text.trim();
    setText(() => '');
    if (!text && !pictures.length) return;

    isBusy.current = true;
    setIsSending(true);
    if (text) setUnsent(optimisticMessage(text, { contactUserId, contactLogin }));
    goToEnd();
    const arrivals: boolean[] = [];
    for (const picture of pictures) arrivals.push(await sendPicture(picture));
    if (text) arrivals.push(await sendText(text));
    isBusy.current = false;
    setIsSending(false);
    // what the contact wrote meanwhile belongs before it
    if (arrivals.includes(true)) catchUp();
  };

  return {
    text: draft.text,
    pictures: draft.pictures,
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
