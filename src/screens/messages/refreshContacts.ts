import type { ApolloClient } from '@apollo/client';
import { readPages } from '@/api/readPages';
import { type ChatContact, GET_USER_MESSAGE_LIST } from '@/api/rest/chat';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';
import { currentSession } from '@/platform/account/session';

/** A user without conversations has an empty list. An answer without a list is a failure. */
export const needsContacts = { needs: 'userMessageList.contacts' };

/**
 * Reloads as many contacts as the cache has, so that a scrolled list keeps its length. Rejects if that fails. Reloads
 * the list of the current user, who may have changed since the call.
 */
export const refreshContacts = async (client: ApolloClient<object>) => {
  const token = currentSession().currentUser?.token;
  if (!token) return;
  const query = GET_USER_MESSAGE_LIST;
  const cachedCount =
    client.readQuery({ query, variables: { token } })?.userMessageList?.contacts?.length ?? 0;
  const variables = { token, skip: 0, limit: Math.max(cachedCount, DEFAULT_PAGE_SIZE) };
  await client.query({ query, variables, context: needsContacts, fetchPolicy: 'network-only' });
};

const PAGE_SIZE = 100;

/** Loads one contact from the service, however old the conversation is; undefined if there is none. */
export async function fetchContact(client: ApolloClient<object>, token: string, contactUserId: string) {
  const askFrom = async (skip: number) => {
    const { data } = await client.query({
      query: GET_USER_MESSAGE_LIST,
      variables: { token, skip, limit: PAGE_SIZE },
      context: needsContacts,
      fetchPolicy: 'no-cache',
    });
    return data.userMessageList?.contacts ?? [];
  };
  const isThisOne = (contact: ChatContact) => contact.contactUserId === contactUserId;
  const contacts = await readPages(askFrom, {
    idOf: (contact) => contact.contactUserId,
    isEnough: (page) => page.some(isThisOne),
  });
  return contacts.find(isThisOne);
}
