import type { ApolloClient } from '@apollo/client';
import { readPages } from '@/api/readPages';
import { type ChatContact, GET_USER_MESSAGE_LIST } from '@/api/rest/chat';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';
import { currentSession } from '@/platform/account/session';

/** Somebody without conversations has an empty list: an answer without one would only look like it. */
export const needsContacts = { needs: 'userMessageList.contacts' };

/**
 * Asks for as many contacts as are held, so that a list that was scrolled down stays as long as it is. Rejects when they
 * don't come. The list is that of the signed-in user, who may be another one than at the call.
 */
export const refreshContacts = async (client: ApolloClient<object>) => {
  const token = currentSession().currentUser?.token;
  if (!token) return;
  const query = GET_USER_MESSAGE_LIST;
  const held = client.readQuery({ query, variables: { token } })?.userMessageList?.contacts?.length ?? 0;
  const variables = { token, skip: 0, limit: Math.max(held, DEFAULT_PAGE_SIZE) };
  await client.query({ query, variables, context: needsContacts, fetchPolicy: 'network-only' });
};

const AT_ONCE = 100;

/** Somebody as the service lists them now, however long ago they wrote; nothing when there is no such conversation. */
export async function askContact(client: ApolloClient<object>, token: string, contactUserId: string) {
  const askFrom = async (skip: number) => {
    const { data } = await client.query({
      query: GET_USER_MESSAGE_LIST,
      variables: { token, skip, limit: AT_ONCE },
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
