import { useCallback, useId, useMemo, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { sameUserFailureAlert } from '@/api/failures';
import SimpleButton from '@/components/buttons/SimpleButton';
import { RefreshControl } from '@/components/screen/RefreshControl';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';
import { useHeldPlace } from '@/hooks/useHeldPlace';
import { useAuth } from '@/platform/account/auth';
import { readingOrder } from '@/platform/readingOrder';
import { DateSeparator, FirstTopic } from './bubbles/DateSeparator';
import { MessageItem } from './bubbles/MessageItem';
import { UserIsTyping } from './bubbles/UserIsTyping';
import { BelowContext } from './ConversationActions';
import type { ConversationRow } from './rows';
import type { useMessageUser } from './useMessageUser';

type Screen = ReturnType<typeof useMessageUser>;
type Props = Pick<Screen, 'contact' | 'conversation'> & Screen['list'];

/** How far from the newest message a reader still follows the conversation. */
const END = 40;

/** A page of newer messages, and the one after which they are to join: its place is held. */
const ALWAYS_DRAWN = DEFAULT_PAGE_SIZE + 1;

const keyOf = ({ message }: ConversationRow) => String(message.id);

/** Drawn from the bottom up: the first row is the newest message. */
export function MessageList({ contact, conversation, rows, listRef, distanceToEnd, foundId, litId }: Props) {
  const { title, userIcon, firstTopic, isTyping, gotToProfile } = contact;
  const { isLoading, firstMessageId, older, loadOlder, loadNewer, isWhole, isFollowing } = conversation;
  const { colors } = useTheme();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const ownLogin = useAuth().currentUser?.login ?? '';
  // the same message may be in two conversations that lie over each other
  const listId = useId();
  const order = useMemo(
    () => readingOrder(rows.map(({ message }) => `${listId}${message.id}`).reverse()),
    [rows, listId],
  );

  const refresh = async () => {
    setIsRefreshing(true);
    await loadNewer().catch(sameUserFailureAlert());
    setIsRefreshing(false);
  };

  const renderItem = useCallback(
    ({ item, index }: { item: ConversationRow; index: number }) => (
      // an inverted list turns the order of a row's own parts round as well
      <View id={`${listId}${item.message.id}`}>
        <ErrorBoundary place="message" subject={item}>
          <DateSeparator
            currentItem={item.message}
            nextItem={item.older}
            isFirstEverMessage={item.message.id === firstMessageId}
          />
          <MessageItem
            row={item}
            author={item.message.direction === 'outgoing' ? ownLogin : title}
            userIcon={userIcon}
            isUserTyping={index === 0 && isTyping}
            isLit={item.message.id === litId}
            gotToProfile={gotToProfile}
          />
        </ErrorBoundary>
      </View>
    ),
    [firstMessageId, title, ownLogin, listId, userIcon, isTyping, litId, gotToProfile],
  );

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // a browser's covered screen has no size, and seems to be at its start
    if (!nativeEvent.layoutMeasurement.height) return;
    distanceToEnd.current = nativeEvent.contentOffset.y;
    conversation.noteScroll(distanceToEnd.current < END);
  };

  useHeldPlace(listRef, () => !isFollowing());

  const isFoundShown = useRef(!foundId);
  const showFound = () => {
    const index = rows.findIndex(({ message }) => message.id === foundId);
    if (isFoundShown.current || index < 0) return;
    isFoundShown.current = true;
    // the list learns its own height after that of its rows
    requestAnimationFrame(() =>
      listRef.current?.scrollToIndex({ index, viewPosition: 0.5, animated: false }),
    );
  };

  return (
    <BelowContext value={`${rows[0]?.message.id} ${isTyping}`}>
      <FlatList
        {...order}
        ref={listRef}
        onContentSizeChange={showFound}
        onScrollToIndexFailed={() => {
          isFoundShown.current = false;
        }}
        inverted
        data={rows}
        renderItem={renderItem}
        keyExtractor={keyOf}
        onScroll={onScroll}
        scrollEventThrottle={16}
        initialNumToRender={ALWAYS_DRAWN}
        windowSize={9}
        // a reader of older messages stays where they are; one at the end follows
        maintainVisibleContentPosition={{
          minIndexForVisible: 0,
          autoscrollToTopThreshold: isWhole ? END : undefined,
        }}
        keyboardShouldPersistTaps="handled"
        onEndReached={loadOlder}
        onEndReachedThreshold={0.5}
        refreshControl={
          <RefreshControl refreshing={isRefreshing} onRefresh={refresh} tintColor={colors.labelColor1} />
        }
        ListHeaderComponent={<UserIsTyping {...{ isTyping, userIcon, gotToProfile }} />}
        ListFooterComponent={
          <>
            <OlderMessages state={isLoading ? 'loading' : older} retry={loadOlder} />
            {firstTopic && <FirstTopic topic={firstTopic} />}
          </>
        }
        testID="conversation"
      />
    </BelowContext>
  );
}

function OlderMessages({ state, retry }: { state: 'idle' | 'loading' | 'failed'; retry: () => void }) {
  const { t } = useTranslation();

  return (
    <OlderArea>
      {state === 'loading' && <LoadingIndicator size="small" />}
      {state === 'failed' && <SimpleButton type="light" text={t('repeat')} onPress={retry} />}
    </OlderArea>
  );
}

const OlderArea = styled.View`
  height: 40px;
  margin: 8px 16px;
`;
