import { memo } from 'react';
import styled from 'styled-components/native';
import type { ChatMessage } from '@/api/rest/chat';
import { Pressable } from '@/components/Pressable';
import { Avatar } from '@/components/pictures/Avatar';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Caption1 } from '@/components/text/Typography';
import useDateFormat from '@/hooks/useDateFormat';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { type ConversationRow, isSameRow } from '../rows';
import { Message } from './Message';
import { ReadTick } from './ReadTick';
import { useMessageLabel } from './useMessageLabel';

type Props = {
  row: ConversationRow;
  /** The author's name for screen readers. */
  author: string;
  /** The avatar's URL. */
  userIcon: string;
  /** The line below already shows the avatar. */
  isUserTyping: boolean;
  /** Highlights a message that was opened from the search. */
  isHighlighted: boolean;
  gotToProfile: () => void;
};

/** In a zoomed browser the normal minimum would be wider than the row. */
const minWidth = (windowWidth: number) => Math.min(165, windowWidth * 0.52);

const withOwnFrame = (contentType: string) => contentType === 'image' || contentType === 'bid';

/** One message of the conversation. `gotToProfile` must be stable. */
export const MessageItem = memo(
  function MessageItem({ row, author, userIcon, isUserTyping, isHighlighted, gotToProfile }: Props) {
    const [formatDate] = useDateFormat();
    const { width } = useDimensionScreen();
    const { message, isNext, isMiddle } = row;
    const isOutgoing = message.direction === 'outgoing';
    const isInRun = isNext || isMiddle;
    const time = formatDate((message.sentAt ?? 0) * 1000, 'HH:mm');

    return (
      <Line
        role="group"
        aria-label={author}
        $isOutgoing={isOutgoing}
        $isInRun={isInRun}
        testID={`message-${message.id}`}
      >
        {!isOutgoing && (
          <Author userIcon={userIcon} isShown={!isInRun && !isUserTyping} onPress={gotToProfile} />
        )}
        <Bubble
          $kind={message.contentType}
          $minWidth={minWidth(width)}
          $isOutgoing={isOutgoing}
          $isHighlighted={isHighlighted}
        >
          <Message message={message} time={time} />
          <Foot message={message} time={time} isOutgoing={isOutgoing} />
        </Bubble>
      </Line>
    );
  },
  (before, now) =>
    isSameRow(before.row, now.row) &&
    before.author === now.author &&
    before.userIcon === now.userIcon &&
    before.isUserTyping === now.isUserTyping &&
    before.isHighlighted === now.isHighlighted,
);

type AuthorProps = { userIcon: string; isShown: boolean; onPress: () => void };

/** Only for fingers: keyboard and screen reader users open the profile by the name in the header. */
export const Author = ({ userIcon, isShown, onPress }: AuthorProps) => (
  <Pressable
    accessible={false}
    aria-hidden
    onPress={isShown ? onPress : undefined}
    style={{ opacity: isShown ? 1 : 0 }}
  >
    <Avatar picture={userIcon} size={40} />
  </Pressable>
);

type FootProps = { message: ChatMessage; time: string; isOutgoing: boolean };

function Foot({ message, time, isOutgoing }: FootProps) {
  const label = useMessageLabel(message, time);

  if (message.customLocalLoading)
    return (
      <Facts>
        <Waiting size="small" />
      </Facts>
    );
  if (withOwnFrame(message.contentType)) return null;

  return (
    <Facts accessible role="img" aria-label={label}>
      {isOutgoing && <ReadTick {...message} />}
      <Time>{time}</Time>
    </Facts>
  );
}

const Line = styled.View<{ $isOutgoing: boolean; $isInRun: boolean }>`
  flex-direction: row;
  align-items: flex-end;
  justify-content: ${({ $isOutgoing }) => ($isOutgoing ? 'flex-end' : 'flex-start')};
  gap: 8px;
  padding: 0 16px;
  margin-bottom: ${({ $isInRun }) => ($isInRun ? 4 : 12)}px;
`;

const paddings: Record<string, string> = { image: '7.5px', bid: '0' };

const Bubble = styled.View<{
  $kind: string;
  $minWidth: number;
  $isOutgoing: boolean;
  $isHighlighted: boolean;
}>`
  flex-shrink: 1;
  min-width: ${({ $kind, $minWidth }) => ($kind === 'bid' ? '75%' : `${$minWidth}px`)};
  min-height: 40px;
  max-width: 80%;
  padding: ${({ $kind }) => paddings[$kind] ?? '8px 12px'};
  border-radius: 12px;
  border-bottom-left-radius: ${({ $isOutgoing }) => ($isOutgoing ? 12 : 0)}px;
  border-bottom-right-radius: ${({ $isOutgoing }) => ($isOutgoing ? 0 : 12)}px;
  background-color: ${({ theme: { colors }, $kind, $isOutgoing, $isHighlighted }) => {
    if ($isHighlighted) return colors.blue2;
    if ($kind === 'bid') return colors.background2;
    return $isOutgoing ? colors.blueM : colors.systemFill3;
  }};
`;

// as high as the time, which replaces the loading indicator
const Facts = styled.View`
  height: 16px;
  flex-direction: row;
  align-items: center;
  justify-content: flex-end;
  gap: 4px;
`;

const Waiting = styled(LoadingIndicator)`
  flex: 0;
  transform: scale(0.8);
`;

const Time = styled(Caption1)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;
