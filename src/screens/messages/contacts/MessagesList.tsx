import { useQuery } from '@apollo/client';
import { useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import styled from 'styled-components/native';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { usePageViewAnalytics } from '@/analytics/usePageViewAnalytics';
import { type ChatContact, GET_SEARCH_MESSAGES } from '@/api/rest/chat';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { KEYBOARD_BEHAVIOR } from '@/config/device';
import { useAuth } from '@/platform/account/auth';
import { ChatSearch } from './ChatSearch';
import { MessagesListView } from './MessagesListView';

/** What makes room for the keyboard doesn't know of the phone's own bar above the screen. */
const KEYBOARD_OFFSET = 100;

/** The messages tab: everybody whom the person has written with, and a search in what was written. */
export function MessagesList() {
  usePageViewAnalytics(AnalyticsLocationsEnum.CHAT);
  const token = useAuth().currentUser?.token ?? '';
  const [latest, setLatest] = useState({ token, query: '', isSubmitted: false });
  // what somebody searched for is nothing for the next user
  const { query, isSubmitted } = latest.token === token ? latest : { query: '', isSubmitted: false };
  const scrollRef = useRef<FlashListRef<ChatContact>>(null);
  useScrollToTop(scrollRef);
  const search = useQuery(GET_SEARCH_MESSAGES, { variables: { token, query } });
  // what the former letters found stays in sight until the next answer
  const found = search.data ?? search.previousData;
  // nobody waits for what an empty text finds: the conversations are there without it
  const isSearching = !!query;

  return (
    <SafeAreaViewContainer>
      <Header pageTitle="messages_list" withBack={false} />
      <Frame behavior={KEYBOARD_BEHAVIOR} keyboardVerticalOffset={KEYBOARD_OFFSET}>
        <ChatSearch
          searchText={query}
          onSearchState={(text) => setLatest({ token, query: text, isSubmitted: false })}
          setSearchSubmited={(submitted) => setLatest({ token, query, isSubmitted: submitted })}
        />
        <MessagesListView
          token={token}
          searchResults={found?.searchMessagesList?.messages?.filter(Boolean) ?? []}
          searchText={query}
          // news that couldn't be searched hides nothing: it is asked for again
          searchError={isSearching && !search.data ? search.error : undefined}
          loadingMessages={isSearching && search.loading}
          searchSubmited={isSubmitted}
          refetchSearch={search.refetch}
          scrollRef={scrollRef}
        />
      </Frame>
    </SafeAreaViewContainer>
  );
}

const Frame = styled(KeyboardAvoidingView)`
  flex: 1;
`;
