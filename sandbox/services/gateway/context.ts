import { GraphQLError } from 'graphql';
import type { SandboxRequest } from '../../server/types.ts';
import { accountByToken } from '../../store/sessions.ts';
import type { Store } from '../../store/store.ts';
import type { Account, State, Text } from '../../store/types.ts';

export type Context = {
  state: State;
  /** The signed-in user. */
  account: Account | undefined;
  lang: keyof Text;
  /** The media host's address, for URLs in responses. */
  media: string;
};

export const createContext = (request: SandboxRequest, store: Store): Context => ({
  state: store.state,
  account: accountByToken(store, request.headers.token),
  lang: request.headers.lang === 'ru' ? 'ru' : 'ro',
  media: `${request.origin}/media`,
});

/** An error that the app shows; the message may be a translation key. */
export const refuse = (message: string, extensions: Record<string, unknown> = {}) =>
  new GraphQLError(message, { extensions });

/** Several errors of one field. The response lists each of them. */
export class Refusals extends Error {
  readonly errors: GraphQLError[];

  constructor(errors: GraphQLError[]) {
    super('Refused');
    this.errors = errors;
  }
}

/** An error that the gateway reports by the HTTP status instead of in the response's `errors`. */
export class RequestFailure extends Error {}

export function signedIn({ account }: Context): Account {
  if (!account) throw refuse('Unauthorized', { code: 'UNAUTHENTICATED' });
  return account;
}

/** Resolvers by type and field. Each declares the types of its arguments. */
export type Resolvers = Record<
  string,
  Record<string, (source: never, args: never, context: Context) => unknown>
>;

export type Input<T> = { input: T };
export type Pagination = { skip?: number | null; limit?: number | null } | null;
