import { accountService, type Registration } from './service';
import { acceptSignIn, changeSignIns, currentSession, withUser } from './session';

// What the client's own screens do. All of these fail with an `AccountServiceError` or "Network request failed",
// and settle when the screens show the new state.

export const signIn = async (login: string, password: string) =>
  acceptSignIn(await accountService.signIn(login, password));

/** Sends a code to the phone, and answers with what the confirmation needs. */
export const register = async (registration: Registration) =>
  (await accountService.register(registration)).registrationId;

export const confirmRegistration = async (registrationId: string, code: string) =>
  acceptSignIn(await accountService.confirmRegistration(registrationId, code));

const tokenOfUser = () => currentSession().currentUser?.token ?? '';

export const sendPhoneCode = (phone: string) => accountService.sendPhoneCode(tokenOfUser(), phone);

export const confirmPhone = async (phone: string, code: string) => {
  const user = await accountService.confirmPhone(tokenOfUser(), phone, code);
  await changeSignIns({ connected: withUser(user) });
};
