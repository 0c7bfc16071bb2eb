import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import type { DocumentNode, TypedDocumentNode } from '@apollo/client';
import { getOperationDefinition } from '@apollo/client/utilities';
import { getInMemoryUser } from '@/platform/account/auth';

const post = async (url: string, body: unknown) => {
  const headers = { 'content-type': 'application/json' };
  const response = await fetch(url, { method: 'POST', headers, body: JSON.stringify(body) });
  return response.json();
};

// the sandbox is no part of the app's program, so its path stays out of the compiler's sight
const load = (file: string) => require(path.resolve('sandbox', file));

export type Person = { id: string; login: string; token: string };

/**
 * A sandbox of its own, with the app's client in front of it. The test mocks `@/platform/account/auth` and runs in
 * the node environment; the client is loaded here, once the address is known.
 */
export async function startSandbox() {
  const server: Server = await load('server/server.ts').startServer(load('store/store.ts').createStore(), 0);
  const url = `http://localhost:${(server.address() as AddressInfo).port}`;
  Object.assign(globalThis, { tavloSettings: { SANDBOX_URL: url } });
  const { createApolloClient }: typeof import('@/api/client/createApolloClient') =
    require('@/api/client/createApolloClient');
  const client = createApolloClient();

  /** Queries ask the service each time. */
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
      // as the app does: lists of somebody else stay behind
      await client.clearStore();
      return person;
    },
    /** The next request to that path is answered with this instead. */
    answerOnce: (requestPath: string, body: unknown, status = 200) =>
      post(`${url}/_control/faults`, { path: requestPath, times: 1, status, body }),
    stop: () => {
      server.closeAllConnections();
      return new Promise((resolve) => server.close(resolve));
    },
  };
}

export type Sandbox = Awaited<ReturnType<typeof startSandbox>>;
