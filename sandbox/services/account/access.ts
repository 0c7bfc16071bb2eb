import type { Reply, SandboxRequest } from '../../server/types.ts';
import { accountByToken } from '../../store/sessions.ts';
import type { Store } from '../../store/store.ts';
import type { Account } from '../../store/types.ts';

export const unauthorized: Reply = { status: 401, json: { error_message: 'Unauthorized' } };

/** The account that sends the request. Its token may come in a header, the query or the form. */
export const signedInAccount = (
  store: Store,
  { headers, query, body }: SandboxRequest,
): Account | undefined => {
  const { token } = (body ?? {}) as { token?: string };
  const given = headers.token ?? headers.auth ?? token ?? query.get('token') ?? query.get('auth_token');
  return accountByToken(store, given ?? undefined);
};
