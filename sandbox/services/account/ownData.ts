/*
 * Lets signed-in users change their names, login, password, email and avatar, and remove phones.
 * The last part of the path picks a function from the changes table, which either edits the
 * account in place or returns an error code that becomes a 422 reply. Each of these functions
 * finishes its checks before it writes, so a refused request leaves the account untouched. A new
 * kind of change needs just a new entry in the table.
 */
import type { restService } from '../../server/routes.ts';
import type { SandboxRequest } from '../../server/types.ts';
import type { Store } from '../../store/store.ts';
import type { Account } from '../../store/types.ts';
import { signedInAccount, unauthorized } from './access.ts';
import { refuse } from './phones.ts';
import { findByLogin, isLogin, isPassword } from './signIn.ts';
import { userView } from './userView.ts';

const MAX_NAME_LENGTH = 50;

type Body = Record<string, string | undefined>;
/** Changes the account, or returns the error code. */
type Change = (account: Account, body: Body, store: Store, request: SandboxRequest) => string | undefined;

const changes: Record<string, Change> = {
  names: (account, { firstName = '', lastName = '' }) => {
    const names = { firstName: firstName.trim(), lastName: lastName.trim() };
    // Both names are checked, after trimming, before either is stored: 50 characters pass, 51
    // refuse the pair.
    if (Object.values(names).some((name) => name.length > MAX_NAME_LENGTH)) return 'wrong_name';
    Object.assign(account, names);
    return undefined;
  },

  login: (account, { login = '' }, store) => {
    if (!isLogin(login)) return 'wrong_login';
    const owner = findByLogin(store, login);
    // The search ignores case and may find the user's own account, which is allowed so that they
    // can change just the capitals.
    if (owner && owner !== account) return 'login_taken';
    account.login = login;
    return undefined;
  },

  // signs out all other phones
  password: (account, { oldPassword, newPassword }, { state }, { headers }) => {
    if (oldPassword !== account.password) return 'wrong_password';
    if (!isPassword(newPassword)) return 'weak_password';
    account.password = newPassword ?? '';
    // The session whose token came with this request survives; without that exception the user
    // would be signed out here too.
    for (const { token, accountId } of Object.values(state.sessions)) {
      if (accountId === account.id && token !== headers.token) delete state.sessions[token];
    }
    return undefined;
  },

  email: (account, { email = '' }, { state }) => {
    const address = email.trim();
    if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(address)) return 'wrong_email';
    // Compared without regard to case, though the address is stored as typed.
    const isTaken = Object.values(state.accounts).some(
      (other) => other !== account && other.email.toLowerCase() === address.toLowerCase(),
    );
    if (isTaken) return 'email_taken';
    account.email = address;
    return undefined;
  },

  avatar: (account, { avatar = '' }, { state }) => {
    // The picture must have been uploaded already; the account stores just its key.
    if (!state.uploads[avatar]) return 'wrong_picture';
    account.avatar = avatar;
    return undefined;
  },
};

/** Users change their own data; each route returns the changed account. */
export const ownDataRoutes: Parameters<typeof restService>[1] = {
  'POST /api/user/:part': ({ store, request, params }) => {
    const account = signedInAccount(store, request);
    const change = changes[params.part ?? ''];
    // An unknown part gives 404 even to those who aren't signed in.
    if (!change) return { status: 404, json: {} };
    if (!account) return unauthorized;
    const refusal = change(account, (request.body ?? {}) as Body, store, request);
    return refusal ? refuse(422, refusal) : { json: userView(account) };
  },

  'DELETE /api/phones/:number': ({ store, request, params }) => {
    const account = signedInAccount(store, request);
    if (!account) return unauthorized;
    // An unknown number changes nothing and still returns the account. Once no verified phone is
    // left, the chat refuses the user's messages.
    account.phones = account.phones.filter(({ number }) => number !== params.number);
    return { json: userView(account) };
  },
};
