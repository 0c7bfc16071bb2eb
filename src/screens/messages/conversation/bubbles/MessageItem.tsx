import { memo } from 'react';
import { useTranslation } from 'react-i18next';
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
import { useWhoAndWhen } from './useWhoAndWhen';

type Props = {
  row: ConversationRow;
  /** A screen reader says who speaks. */
  author: string;
  /** An address. */
  userIcon: string;
  /** The typing line below shows the avatar then. */
  isUserTyping: boolean;
  /** A found message catches the eye. */
  isLit: boolean;
  gotToProfile: () => void;
};

/** In a zoomed browser the usual minimum would be wider than the row. */
const leastWidth = (windowWidth: number) => Math.min(165, windowWidth * 0.52);

const withOwnFrame = (contentType: string) => contentType === 'image' || contentType === 'bid';

/** One bubble of the conversation. `gotToProfile` has to stay the same. */
export const MessageItem = memo(
  function MessageItem({ row, author, userIcon, isUserTyping, isLit, gotToProfile }: Props) {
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
          $leastWidth={leastWidth(width)}
          $isOutgoing={isOutgoing}
          $isLit={isLit}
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
    before.isLit === now.isLit,
);

type AuthorProps = { userIcon: string; isShown: boolean; onPress: () => void };

export function Author({ userIcon, isShown, onPress }: AuthorProps) {
  const { t } = useTranslation();

  return (
    <Pressable
      aria-label={t('profile')}
      aria-hidden={!isShown}
      onPress={isShown ? onPress : undefined}
      style={{ opacity: isShown ? 1 : 0 }}
    >
      <Avatar picture={userIcon} size={40} />
    </Pressable>
  );
}

type FootProps = { message: ChatMessage; time: string; isOutgoing: boolean };

function Foot({ message, time, isOutgoing }: FootProps) {
  const whoAndWhen = useWhoAndWhen(message, time);

  if (message.customLocalLoading)
    return (
      <Facts>
        <Waiting size="small" />
      </Facts>
    );
  if (withOwnFrame(message.contentType)) return null;

  return (
    <Facts accessible role="img" aria-label={whoAndWhen}>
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

const Bubble = styled.View<{ $kind: string; $leastWidth: number; $isOutgoing: boolean; $isLit: boolean }>`
  flex-shrink: 1;
  min-width: ${({ $kind, $leastWidth }) => ($kind === 'bid' ? '75%' : `${$leastWidth}px`)};
  min-height: 40px;
  max-width: 80%;
  padding: ${({ $kind }) => paddings[$kind] ?? '8px 12px'};
  border-radius: 12px;
  border-bottom-left-radius: ${({ $isOutgoing }) => ($isOutgoing ? 12 : 0)}px;
  border-bottom-right-radius: ${({ $isOutgoing }) => ($isOutgoing ? 0 : 12)}px;
  background-color: ${({ theme: { colors }, $kind, $isOutgoing, $isLit }) => {
    if ($isLit) return colors.blue2;
    if ($kind === 'bid') return colors.background2;
    return $isOutgoing ? colors.blueM : colors.systemFill3;
  }};
`;

// as high as the time that takes its place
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
