/*
 * Adds phone numbers to an account and confirms them by code. A number starts with verified set to
 * null and gets a time once the code is given. Registration and the routes for a user's own data
 * share the helpers for parsing numbers and refusing requests.
 */
import type { restService } from '../../server/routes.ts';
import type { Reply } from '../../server/types.ts';
import { now } from '../../store/clock.ts';
import type { Store } from '../../store/store.ts';
import type { Phone } from '../../store/types.ts';
import { signedInAccount, unauthorized } from './access.ts';
import { userView } from './userView.ts';

/** The code in every SMS; the sandbox sends none. */
export const confirmationCode = '1234';

/**
 * Makes the message from the code: wrong_phone reads "wrong phone".
 */
export const refuse = (status: number, code: string): Reply => ({
  status,
  json: { error_code: code, error_message: code.replaceAll('_', ' ') },
});

/** Reads a Moldovan number in digits; undefined for all others. */
export const parsePhone = (number = '', verified: number | null = null): Phone | undefined =>
  /^373\d{8}$/.test(number)
    ? { number, nationalNumber: number.slice(3), countryCode: '373', verified }
    : undefined;

/**
 * Unverified numbers don't count, so several accounts can hold the same one until it is confirmed.
 * Pass accountId to leave out that user's own phones; without it all accounts are searched.
 */
export const isPhoneTaken = ({ state }: Store, number: string, accountId?: string) =>
  Object.values(state.accounts).some(
    ({ id, phones }) => id !== accountId && phones.some((phone) => phone.number === number && phone.verified),
  );

export const phoneRoutes: Parameters<typeof restService>[1] = {
  // adds the number if it is new, and sends it a code
  'POST /api/phones': ({ store, request }) => {
    const account = signedInAccount(store, request);
    if (!account) return unauthorized;
    const phone = parsePhone((request.body as { phone?: string }).phone);
    if (!phone) return refuse(400, 'wrong_phone');
    if (isPhoneTaken(store, phone.number, account.id)) return refuse(409, 'phone_taken');
    // A number that the account already has keeps its entry, and with it its verification.
    if (!account.phones.some(({ number }) => number === phone.number)) account.phones.push(phone);
    return { json: userView(account) };
  },

  'POST /api/phones/confirm': ({ store, request }) => {
    const account = signedInAccount(store, request);
    if (!account) return unauthorized;
    const given = request.body as { phone?: string; code?: string };
    const phone = account.phones.find(({ number }) => number === given.phone);
    // An unknown number and a wrong code get the same reply.
    if (!phone || given.code !== confirmationCode) return refuse(422, 'wrong_code');
    // Confirming again keeps the first time.
    phone.verified ??= now();
    return { json: userView(account) };
  },
};
