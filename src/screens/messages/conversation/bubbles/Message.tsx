/*
 * Picks the component that renders a message's content, and hands the formatted time only to
 * pictures, which draw it themselves.
 */
import type { ChatMessage } from '@/api/rest/chat';
import { plainText } from '../../plainText';
import { LinkedText } from '../links/LinkedText';
import { openMessageLink } from '../links/openMessageLink';
import { BidWrapper } from '../offers/BidWrapper';
import { CallLine } from './CallLine';
import { PictureMessage } from './PictureMessage';

type Props = { message: ChatMessage; time: string };

/** The content of a message, by its type. */
export function Message({ message, time }: Props) {
  const { contentType, text, bid } = message;

  if (contentType === 'image') return <PictureMessage message={message} time={time} />;
  if (contentType === 'call') return <CallLine {...message} />;
  // A bid message without its `bid` falls through to the text below, and so does a message of any
  // type not tested here.
  if (contentType === 'bid' && bid) return <BidWrapper bid={bid} message={message} />;
  return <LinkedText text={plainText(text)} onPressLink={(url) => openMessageLink(url, message)} />;
}
