import { endSignIn } from './endings';
import {
  AccountServiceError,
  accountService,
  type OwnData,
  type Registration,
  type ServiceUser,
  type SignInAnswer,
} from './service';
import { acceptSignIn, changeSession, currentSession, latestChoiceCheck } from './session';

// What the client's own screens do. All of these fail with an `AccountServiceError` or "Network request failed",
// and settle when the screens show the new state.

/** An answer that names nobody hasn't signed anybody in. */
const whole = (answer: Partial<SignInAnswer> | null) => {
  if (!answer?.token || !answer.user?.id) throw new AccountServiceError('', 500);
  return answer as SignInAnswer;
};

const accept = async (request: Promise<SignInAnswer>) => {
  const isWanted = latestChoiceCheck();
  await acceptSignIn(whole(await request), isWanted);
};

export const signIn = (login: string, password: string) => accept(accountService.signIn(login, password));

/** Sends a code to the phone, and answers with what the confirmation needs. */
export const register = async (registration: Registration) => {
  const answer = await accountService.register(registration);
  if (!answer?.registrationId) throw new AccountServiceError('', 500);
  return answer.registrationId;
};

export const confirmRegistration = (registrationId: string, code: string) =>
  accept(accountService.confirmRegistration(registrationId, code));

/** Asks for a change of the signed-in person, who is the answer. */
const changeUser = async (request: (token: string) => Promise<ServiceUser | null>) => {
  const { id, token = '' } = currentSession().currentUser ?? {};
  const user = await request(token);
  // whoever answers with nobody, or with somebody else, hasn't said that it has worked
  if (!user?.id || user.id !== id) throw new AccountServiceError('', 500);
  await changeSession({ type: 'updated', user });
};

/** Who leaves before the code is there finds the phone among their own, to be confirmed later. */
export const sendPhoneCode = (phone: string) =>
  changeUser((token) => accountService.sendPhoneCode(token, phone));

export const confirmPhone = (phone: string, code: string) =>
  changeUser((token) => accountService.confirmPhone(token, phone, code));

export const removePhone = (phone: string) => changeUser((token) => accountService.removePhone(token, phone));

export const changeOwnData = <Part extends keyof OwnData>(part: Part, data: OwnData[Part]) =>
  changeUser((token) => accountService.change(token, part, data));

/** Fails unless a sign-in with this password works. It leaves no trace: this phone is signed in already. */
export const tryPassword = async (login: string, password: string) => {
  endSignIn(whole(await accountService.signIn(login, password)));
};
