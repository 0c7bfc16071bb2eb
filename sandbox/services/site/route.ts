/*
 * Gives the site's route tables their common ground: the context that a handler receives, the
 * check for sign-in, shared error replies and paging. A table entry wraps its answer in
 * publicRoute or userRoute; the second runs through the first, so the language and the account are
 * worked out in one place.
 */
import type { restService } from '../../server/routes.ts';
import type { Reply, SandboxRequest } from '../../server/types.ts';
import { accountByToken } from '../../store/sessions.ts';
import type { Store } from '../../store/store.ts';
import type { Account, State, Text } from '../../store/types.ts';

/**
 * Taken from the parameter of restService, so the tables follow its signature.
 */
export type Routes = Parameters<typeof restService>[1];

export type RouteContext = {
  /**
   * The store's own object, not a copy: handlers change the data by assigning to its fields.
   */
  state: State;
  request: SandboxRequest;
  query: URLSearchParams;
  /** A form's fields or a JSON body's members. */
  body: Record<string, unknown>;
  params: Record<string, string>;
  lang: keyof Text;
  account: Account | undefined;
};

export type UserRouteContext = RouteContext & { account: Account };

type HandlerContext = { store: Store; request: SandboxRequest; params: Record<string, string> };

export const notFound: Reply = { status: 404, json: { error_message: 'Not found' } };
export const notEnoughMoney = ({ lang }: Pick<RouteContext, 'lang'>): Reply => ({
  status: 402,
  json: { error_message: lang === 'ru' ? 'Недостаточно средств' : 'Fonduri insuficiente' },
});

/**
 * A lang in the query wins over the header, even if it is neither "ru" nor "ro"; the result is
 * then "ro".
 */
const langOf = ({ query, headers }: SandboxRequest) =>
  (query.get('lang') ?? headers.lang) === 'ru' ? 'ru' : 'ro';

/** A route that needs no sign-in. */
export const publicRoute =
  (answer: (context: RouteContext) => Reply) =>
  ({ store, request, params }: HandlerContext): Reply =>
    answer({
      state: store.state,
      request,
      query: request.query,
      body: (request.body ?? {}) as Record<string, unknown>,
      params,
      lang: langOf(request),
      // downloads have the token in their address
      account: accountByToken(store, request.headers.token ?? request.query.get('token') ?? ''),
    });

/** A route for signed-in users. */
export const userRoute = (answer: (context: UserRouteContext) => Reply) =>
  publicRoute((context) => {
    const { account } = context;
    return account
      ? answer({ ...context, account })
      : { status: 401, json: { error_message: 'Unauthorized' } };
  });

/** Cuts the requested page from a list. The first page is 1. */
export const pageOf = <T>(list: T[], query: URLSearchParams, defaultSize: number) => {
  // page_size in the query replaces the default. A page past the end gives an empty list, not an
  // error.
  const size = Number(query.get('page_size') ?? defaultSize);
  const page = Math.max(1, Number(query.get('page') ?? 1));
  return { page, page_size: size, items: list.slice((page - 1) * size, page * size) };
};
