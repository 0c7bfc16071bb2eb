/*
 * Draws a conversation in an inverted `FlatList` and reports its scrolling back to the
 * conversation. Scrolling updates the shared `distanceToEnd` and tells the conversation whether
 * the user is close to the newest message. Reaching the oldest row loads older messages, and
 * pulling loads newer ones. A message found by the search is scrolled to once, as soon as it is
 * among the rows.
 */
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
import { useInvertedListAnchor } from '@/hooks/useInvertedListAnchor';
import { useAuth } from '@/platform/account/auth';
import { readingOrder } from '@/platform/readingOrder';
import { DateSeparator, FirstTopic } from './bubbles/DateSeparator';
import { MessageItem } from './bubbles/MessageItem';
import { UserIsTyping } from './bubbles/UserIsTyping';
import { ContentBelowContext } from './ConversationActions';
import type { ConversationRow } from './rows';
import type { useMessageUser } from './useMessageUser';

type Screen = ReturnType<typeof useMessageUser>;
type Props = Pick<Screen, 'contact' | 'conversation'> & Screen['list'];

/** At most this far from the newest message, the list follows new ones. */
const FOLLOW_DISTANCE = 40;

/**
 * Rows that are never unmounted: a page of newer messages, and the message before them, whose position is kept when
 * they are added.
 */
const ALWAYS_MOUNTED_ROWS = DEFAULT_PAGE_SIZE + 1;

const keyOf = ({ message }: ConversationRow) => String(message.id);

/** An inverted list: the first row is the newest message, at the bottom. */
export function MessageList({
  contact,
  conversation,
  rows,
  listRef,
  distanceToEnd,
  foundId,
  highlightedId,
}: Props) {
  const { title, userIcon, firstTopic, isTyping, gotToProfile } = contact;
  const { isLoading, firstMessageId, older, loadOlder, loadNewer, hasNewest, isFollowing } = conversation;
  const { colors } = useTheme();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const ownLogin = useAuth().currentUser?.login ?? '';
  // two mounted conversations may contain the same message
  const listId = useId();
  // `rows` begins with the newest message, so the ids are reversed: 9, 8, 7 become 7, 8, 9. `map`
  // has already made a new array, so `rows` itself isn't changed. The ids must match those of the
  // `View`s in `renderItem`, including the prefix.
  const order = useMemo(
    () => readingOrder(rows.map(({ message }) => `${listId}${message.id}`).reverse()),
    [rows, listId],
  );

  // `catch` handles a rejected load, so the indicator is hidden after a failure, too. The alert
  // function is created as soon as the load has started, not when it fails.
  const refresh = async () => {
    setIsRefreshing(true);
    await loadNewer().catch(sameUserFailureAlert());
    setIsRefreshing(false);
  };

  // `FlatList` renders its rows again when this function changes, so every outer value that a row
  // shows must be among the dependencies; otherwise rows would keep the old one. Typing is passed
  // only to the row with index 0, the newest message.
  const renderItem = useCallback(
    ({ item, index }: { item: ConversationRow; index: number }) => (
      // an inverted list reverses the parts of a row, too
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
            isHighlighted={item.message.id === highlightedId}
            gotToProfile={gotToProfile}
          />
        </ErrorBoundary>
      </View>
    ),
    [firstMessageId, title, ownLogin, listId, userIcon, isTyping, highlightedId, gotToProfile],
  );

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // in browsers a covered screen has no size, and reports an offset of 0
    if (!nativeEvent.layoutMeasurement.height) return;
    // The offset of an inverted list is 0 at the newest message and grows towards older ones. With
    // a limit of 40, an offset of 39 counts as near the end, and 40 doesn't.
    distanceToEnd.current = nativeEvent.contentOffset.y;
    conversation.handleScroll(distanceToEnd.current < FOLLOW_DISTANCE);
  };

  // The condition is a function, so that the hook can ask for the present state instead of the one
  // at the last render.
  useInvertedListAnchor(listRef, () => !isFollowing());

  // Starts as true without a `foundId`, so that there is no jump. As a ref it can change without
  // rendering the list again.
  const isFoundShown = useRef(!foundId);
  // Runs whenever the size of the content changes. As long as the message isn't among the rows,
  // nothing is marked and the next change tries again. After the jump, later changes must not pull
  // the user back to it.
  const showFound = () => {
    const index = rows.findIndex(({ message }) => message.id === foundId);
    if (isFoundShown.current || index < 0) return;
    isFoundShown.current = true;
    // the list measures itself after its rows
    requestAnimationFrame(() =>
      listRef.current?.scrollToIndex({ index, viewPosition: 0.5, animated: false }),
    );
  };

  // The value differs as soon as either part does: '17 false' becomes '18 false' with a new
  // message, and '18 true' when the contact starts typing.
  return (
    <ContentBelowContext value={`${rows[0]?.message.id} ${isTyping}`}>
      <FlatList
        {...order}
        ref={listRef}
        onContentSizeChange={showFound}
        onScrollToIndexFailed={() => {
          // Scrolling fails for a row that hasn't been measured yet. Taking back the mark lets the
          // next change of size try again.
          isFoundShown.current = false;
        }}
        inverted
        data={rows}
        renderItem={renderItem}
        keyExtractor={keyOf}
        onScroll={onScroll}
        scrollEventThrottle={16}
        initialNumToRender={ALWAYS_MOUNTED_ROWS}
        windowSize={9}
        // keeps the position of older messages, but follows new ones at the end
        maintainVisibleContentPosition={{
          minIndexForVisible: 0,
          autoscrollToTopThreshold: hasNewest ? FOLLOW_DISTANCE : undefined,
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
    </ContentBelowContext>
  );
}

/**
 * The list's footer, which stands above the oldest message because the list is inverted. After a
 * failure the button calls `loadOlder` again.
 */
function OlderMessages({ state, retry }: { state: 'idle' | 'loading' | 'failed'; retry: () => void }) {
  const { t } = useTranslation();

  return (
    <OlderArea>
      {state === 'loading' && <LoadingIndicator size="small" />}
      {state === 'failed' && <SimpleButton type="light" text={t('repeat')} onPress={retry} />}
    </OlderArea>
  );
}

/**
 * The fixed height keeps the messages from shifting when the indicator or the button comes and
 * goes.
 */
const OlderArea = styled.View`
  height: 40px;
  margin: 8px 16px;
`;
