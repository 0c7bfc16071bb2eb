/*
 * Signs users in and out, registers new ones and records their devices. Registration takes two
 * requests: the first checks the data and parks it under a random id, the second takes that id
 * with the code and creates the account. Sign-in and confirmed registration both end in signedIn,
 * which opens a session and returns its token with the user's data.
 */
import { randomUUID } from 'node:crypto';
import type { restService } from '../../server/routes.ts';
import { now } from '../../store/clock.ts';
import { openSession } from '../../store/sessions.ts';
import type { Store } from '../../store/store.ts';
import type { Account } from '../../store/types.ts';
import { signedInAccount, unauthorized } from './access.ts';
import { confirmationCode, isPhoneTaken, parsePhone, refuse } from './phones.ts';
import { userView } from './userView.ts';

const signedIn = (store: Store, account: Account) => {
  const token = openSession(store, account.id);
  return { json: { token, secureCookie: `auth="${token}"; Path=/; Secure`, user: userView(account) } };
};

/**
 * Ignores case, so logins that differ just in capitals count as the same one.
 */
export const findByLogin = ({ state }: Store, login = '') =>
  Object.values(state.accounts).find((account) => account.login.toLowerCase() === login.toLowerCase());

/**
 * The phone must already have passed parsePhone, or the list would hold undefined; the
 * registration route sees to that. The number is stored as verified, since the code was given
 * before this call.
 */
const createAccount = (login: string, password: string, phone: string): Account => ({
  id: randomUUID(),
  login,
  password,
  email: '',
  firstName: '',
  lastName: '',
  avatar: null,
  coverImage: null,
  created: now(),
  phones: [parsePhone(phone, now())!],
  business: null,
  verified: null,
  isSuspicious: false,
  currency: 'mdl',
  hideAutoRepublishPopup: false,
  reviewsClosed: false,
});

/** Rules for new logins and passwords. */
export const isLogin = (text = '') => /^[a-z0-9][\w.-]{2,29}$/i.test(text);
export const isPassword = (text = '') => text.length >= 8;

export const signInRoutes: Parameters<typeof restService>[1] = {
  'POST /api/sign-in': ({ store, request }) => {
    const { login, password } = request.body as { login?: string; password?: string };
    const account = findByLogin(store, login);
    // An unknown login and a wrong password get the same answer.
    return account && account.password === password
      ? signedIn(store, account)
      : refuse(403, 'wrong_credentials');
  },

  'POST /api/sign-out': ({ store, request }) => {
    // Without a token, or with an unknown one, nothing is deleted and the reply is the same.
    delete store.state.sessions[request.headers.token ?? ''];
    return { json: {} };
  },

  'GET /api/user': ({ store, request }) => {
    const account = signedInAccount(store, request);
    return account ? { json: userView(account) } : unauthorized;
  },

  'POST /api/registration': ({ store, request }) => {
    const { login = '', password = '', phone = '' } = request.body as Record<string, string>;
    if (!isLogin(login)) return refuse(400, 'wrong_login');
    if (!isPassword(password)) return refuse(400, 'weak_password');
    if (!parsePhone(phone)) return refuse(400, 'wrong_phone');
    if (findByLogin(store, login)) return refuse(409, 'login_taken');
    if (isPhoneTaken(store, phone)) return refuse(409, 'phone_taken');
    const registrationId = randomUUID();
    // Neither login nor phone is reserved by this; the account doesn't exist until the
    // confirmation.
    store.state.registrations[registrationId] = { login, password, phone };
    return { json: { registrationId } };
  },

  'POST /api/registration/confirm': ({ store, request }) => {
    const { registrationId = '', code } = request.body as Record<string, string>;
    const { registrations, accounts, wallets } = store.state;
    const registration = registrations[registrationId];
    // A wrong code leaves the registration in place, so the user can try again.
    if (!registration || code !== confirmationCode) return refuse(422, 'wrong_code');
    const { login, password, phone } = registration;
    // Checked again because someone else may have taken the login since the first request.
    if (findByLogin(store, login)) return refuse(409, 'login_taken');
    // Makes the id good for one account; a second confirmation ends in wrong_code.
    delete registrations[registrationId];
    const account = createAccount(login, password, phone);
    accounts[account.id] = account;
    wallets[account.id] = { balance: 0, transactions: [] };
    return signedIn(store, account);
  },

  'POST /api/apps/devices': ({ store, request }) => {
    const { deviceToken = '', platform = '' } = request.body as Record<string, string>;
    // Keyed by device token, so a repeated request replaces the entry and links the device to
    // whoever is signed in now, or to null.
    store.state.devices[deviceToken] = { platform, accountId: signedInAccount(store, request)?.id ?? null };
    return { json: {} };
  },
};
