import { isSameDay } from 'date-fns/isSameDay';
import { memo } from 'react';
import styled from 'styled-components/native';
import type { ChatMessage, ChatTopic } from '@/api/rest/chat';
import { Caption2 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import useDateFormat from '@/hooks/useDateFormat';
import { pressableByKeyboard } from '@/platform/keyboard';
import { openRoute } from '@/routes/openRoute';
import { plainText } from '../../plainText';

type Props = {
  currentItem: ChatMessage;
  /** The older neighbour. */
  nextItem?: ChatMessage;
  isFirstEverMessage: boolean;
};

/** The date above the first message of a day, and the advert above a message about one. */
export const DateSeparator = memo(function DateSeparator({
  currentItem,
  nextItem,
  isFirstEverMessage,
}: Props) {
  const [formatDate] = useDateFormat();
  // older messages of the same day may not be loaded yet
  if (!nextItem && !isFirstEverMessage) return null;

  const { sentAt } = currentItem;
  // a message without a topic may have an empty one
  const topic = currentItem.topic?.id ? currentItem.topic : undefined;
  const isNewDay = !nextItem || !isSameDay(sentAt * 1000, nextItem.sentAt * 1000);
  if (!isNewDay && !topic) return null;

  return (
    <Line>
      <Day>{isNewDay && formatDate(sentAt * 1000, 'dd MMMM')}</Day>
      {topic && <Topic topic={topic} />}
    </Line>
  );
});

/** The advert above a conversation that has no messages yet. */
export const FirstTopic = ({ topic }: { topic: ChatTopic }) => (
  <Line>
    <Day />
    <Topic topic={topic} />
  </Line>
);

const Topic = ({ topic }: { topic: ChatTopic }) => (
  <TopicTitle
    {...pressableByKeyboard}
    role="link"
    numberOfLines={1}
    onPress={() => openRoute(ScreenNamesEnum.SUBCATEGORY_AD, { id: topic.id })}
  >
    {plainText(topic.title)}
  </TopicTitle>
);

const Line = styled.View`
  flex-direction: row;
  justify-content: space-between;
  margin: 4px 16px 12px;
  padding: 8px 0;
  border-bottom-width: 1px;
  border-color: ${({ theme }) => theme.colors.separatorOpaque};
`;

const Day = styled(Caption2)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const TopicTitle = styled(Caption2)`
  max-width: 85%;
  color: ${({ theme }) => theme.colors.blue};
`;
