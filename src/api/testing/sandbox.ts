import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import type { DocumentNode, TypedDocumentNode } from '@apollo/client';
import { getOperationDefinition } from '@apollo/client/utilities';
import { createApolloClient } from '@/api/client/createApolloClient';
import { getInMemoryUser } from '@/platform/account/auth';
import { settings } from '@/platform/settings';

const post = async (url: string, body: unknown) => {
  const headers = { 'content-type': 'application/json' };
  const response = await fetch(url, { method: 'POST', headers, body: JSON.stringify(body) });
  return response.json();
};

// The sandbox isn't part of the app's TypeScript project, so it is required by a path that the compiler can't follow.
// It is loaded with this file: on a fresh clone that takes longer than the time limit of a test or a hook.
const load = (file: string) => require(path.resolve('sandbox', file));
const { startServer } = load('server/server.ts');
const { createStore } = load('store/store.ts');

export type Person = { id: string; login: string; token: string };

/**
 * Starts a new sandbox, with the app's client connected to it. The test has to mock `@/platform/account/auth` and to
 * run in the node environment.
 */
export async function startSandbox() {
  const server: Server = await startServer(createStore(), 0);
  const url = `http://localhost:${(server.address() as AddressInfo).port}`;
  const { fetch } = globalThis;
  globalThis.fetch = (address, init) => fetch(String(address).replace(settings.SANDBOX_URL, url), init);
  const client = createApolloClient();

  /** Queries never read the cache. */
  const run = async <Data, Variables extends object>(
    document: TypedDocumentNode<Data, Variables> | DocumentNode,
    variables?: Variables,
    context?: Record<string, unknown>,
  ): Promise<Data> => {
    const isMutation = getOperationDefinition(document)?.operation === 'mutation';
    const { data } = isMutation
      ? await client.mutate({ mutation: document, variables, context })
      : await client.query({ query: document, variables, context, fetchPolicy: 'network-only' });
    return data as Data;
  };

  return {
    client,
    run,
    signIn: async (login: string): Promise<Person> => {
      const { token, user } = await post(`${url}/account/api/sign-in`, { login, password: 'parola123' });
      const person = { id: user.id, login, token };
      jest.mocked(getInMemoryUser).mockResolvedValue(person as never);
      // as the app does: the former user's lists must not be read
      await client.clearStore();
      return person;
    },
    /** Answers the next request to that path with this body instead. */
    answerOnce: (requestPath: string, body: unknown, status = 200) =>
      post(`${url}/_control/faults`, { path: requestPath, times: 1, status, body }),
    stop: () => {
      server.closeAllConnections();
      return new Promise((resolve) => server.close(resolve));
    },
  };
}

export type Sandbox = Awaited<ReturnType<typeof startSandbox>>;
