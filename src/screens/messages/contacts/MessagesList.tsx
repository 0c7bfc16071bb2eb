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

/** `KeyboardAvoidingView` doesn't take the system's status bar into account. */
const KEYBOARD_OFFSET = 100;

/** The messages tab: the user's conversations, and a search in their messages. */
export function MessagesList() {
  usePageViewAnalytics(AnalyticsLocationsEnum.CHAT);
  const token = useAuth().currentUser?.token ?? '';
  const [latest, setLatest] = useState({ token, query: '', isSubmitted: false });
  // the next user must not see this user's search
  const { query, isSubmitted } = latest.token === token ? latest : { query: '', isSubmitted: false };
  const scrollRef = useRef<FlashListRef<ChatContact>>(null);
  useScrollToTop(scrollRef);
  const search = useQuery(GET_SEARCH_MESSAGES, { variables: { token, query } });
  // keeps the previous results until the new ones are loaded
  const found = search.data ?? search.previousData;
  // an empty search shows the conversations, which need no search results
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
          // a failed refresh keeps the results, and is retried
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
