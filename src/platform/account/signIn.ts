import { queueSignOut } from './pendingSignOuts';
import {
  AccountServiceError,
  accountService,
  type OwnData,
  type Registration,
  type ServiceUser,
  type SignInAnswer,
} from './service';
import { acceptSignIn, changeSession, currentSession, latestChoiceCheck } from './session';

// The requests of the forms for sign-in and account data. They reject with an `AccountServiceError` or "Network request
// failed", and resolve when the screens show the new state.

/** Rejects an answer without a token or a user, as a proxy may send it. */
const withUser = (answer: Partial<SignInAnswer> | null) => {
  if (!answer?.token || !answer.user?.id) throw new AccountServiceError('', 500);
  return answer as SignInAnswer;
};

const accept = async (request: Promise<SignInAnswer>) => {
  const isWanted = latestChoiceCheck();
  await acceptSignIn(withUser(await request), isWanted);
};

export const signIn = (login: string, password: string) => accept(accountService.signIn(login, password));

/** Sends a code to the phone. Resolves to the id that the confirmation needs. */
export const register = async (registration: Registration) => {
  const answer = await accountService.register(registration);
  if (!answer?.registrationId) throw new AccountServiceError('', 500);
  return answer.registrationId;
};

export const confirmRegistration = (registrationId: string, code: string) =>
  accept(accountService.confirmRegistration(registrationId, code));

/** Sends a change of the signed-in user, whose new data is the answer. */
const changeUser = async (request: (token: string) => Promise<ServiceUser | null>) => {
  const { id, token = '' } = currentSession().currentUser ?? {};
  const user = await request(token);
  // without this user in the answer it isn't known whether the change was made
  if (!user?.id || user.id !== id) throw new AccountServiceError('', 500);
  await changeSession({ type: 'updated', user });
};

/** Adds the phone and sends a code to it. Without the code the phone stays in the list as not confirmed. */
export const sendPhoneCode = (phone: string) =>
  changeUser((token) => accountService.sendPhoneCode(token, phone));

export const confirmPhone = (phone: string, code: string) =>
  changeUser((token) => accountService.confirmPhone(token, phone, code));

export const removePhone = (phone: string) => changeUser((token) => accountService.removePhone(token, phone));

export const changeOwnData = <Part extends keyof OwnData>(part: Part, data: OwnData[Part]) =>
  changeUser((token) => accountService.change(token, part, data));

/** Rejects if this password doesn't sign in. The sign-in that it makes is ended at once. */
export const tryPassword = async (login: string, password: string) => {
  queueSignOut(withUser(await accountService.signIn(login, password)));
};
