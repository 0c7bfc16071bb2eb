/*
 * Wraps functions that answer a visit into handlers for the server's route tables. The function
 * open gathers the state, the parsed request, the language and the account into a Visit, and
 * personal builds on it to stop visitors without an account. What the answer returns is the reply.
 */
import type { restService } from '../../server/routes.ts';
import type { Reply, SandboxRequest } from '../../server/types.ts';
import { accountByToken } from '../../store/sessions.ts';
import type { Store } from '../../store/store.ts';
import type { Account, State, Text } from '../../store/types.ts';

export type Routes = Parameters<typeof restService>[1];

export type Visit = {
  state: State;
  request: SandboxRequest;
  query: URLSearchParams;
  /** A form's fields or a JSON body's members. */
  body: Record<string, unknown>;
  params: Record<string, string>;
  lang: keyof Text;
  account: Account | undefined;
};

/**
 * Narrows account, so that answers given to personal need no check of their own.
 */
export type PersonalVisit = Visit & { account: Account };

type Context = { store: Store; request: SandboxRequest; params: Record<string, string> };

export const notFound: Reply = { status: 404, json: { error_message: 'Not found' } };
export const noMoney = ({ lang }: Pick<Visit, 'lang'>): Reply => ({
  status: 402,
  json: { error_message: lang === 'ru' ? 'Недостаточно средств' : 'Fonduri insuficiente' },
});

/**
 * The query goes before the header, and anything but "ru" means Romanian.
 */
const langOf = ({ query, headers }: SandboxRequest) =>
  (query.get('lang') ?? headers.lang) === 'ru' ? 'ru' : 'ro';

/** For everybody. */
export const open =
  (answer: (visit: Visit) => Reply) =>
  ({ store, request, params }: Context): Reply =>
    answer({
      state: store.state,
      request,
      query: request.query,
      body: (request.body ?? {}) as Record<string, unknown>,
      params,
      lang: langOf(request),
      // a download carries its token in the address
      account: accountByToken(store, request.headers.token ?? request.query.get('token') ?? ''),
    });

/** For people who are signed in. */
export const personal = (answer: (visit: PersonalVisit) => Reply) =>
  open((visit) => {
    // Replies 401 before the answer runs, so a guest's request can't reach code that changes the
    // state.
    const { account } = visit;
    return account ? answer({ ...visit, account }) : { status: 401, json: { error_message: 'Unauthorized' } };
  });

/** Pages here are counted from 1. */
export const pageOf = <T>(list: T[], query: URLSearchParams, usual: number) => {
  // With a size of 20, page 2 takes the items from index 20 up to 40, and page 0 is read as 1.
  const size = Number(query.get('page_size') ?? usual);
  const page = Math.max(1, Number(query.get('page') ?? 1));
  return { page, page_size: size, items: list.slice((page - 1) * size, page * size) };
};
