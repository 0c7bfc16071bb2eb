import type { ApolloClient } from '@apollo/client';
import { GET_USER_MESSAGE_LIST } from '@/api/rest/chat';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';

/** Somebody without conversations has an empty list: an answer without one would only look like it. */
export const needsContacts = { needs: 'userMessageList.contacts' };

/**
 * Asks for as many contacts as are held, so that a list that was scrolled down stays as long as it is. Rejects when they
 * don't come.
 */
export const refreshContacts = async (client: ApolloClient<object>, token: string) => {
  const query = GET_USER_MESSAGE_LIST;
  const held = client.readQuery({ query, variables: { token } })?.userMessageList?.contacts?.length ?? 0;
  const variables = { token, skip: 0, limit: Math.max(held, DEFAULT_PAGE_SIZE) };
  await client.query({ query, variables, context: needsContacts, fetchPolicy: 'network-only' });
};
