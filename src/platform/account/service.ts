import { appFetch } from '@/platform/fetch';
import { settings } from '@/platform/settings';
import type { AccountUser } from './types';

/** Set by `AuthProvider`. */
export const clientSettings = { projectId: '', lang: 'ro', enableMultiAccounting: true };

const UNAUTHORIZED = 401;

/** The account service refused; `code` says why. */
export class AccountServiceError extends Error {
  constructor(
    readonly code: string,
    readonly statusCode: number,
  ) {
    super(`Account service: ${statusCode} ${code}`);
  }
}

export type ServiceUser = Omit<AccountUser, 'token' | 'userId'>;
export type SignInAnswer = { token: string; secureCookie: string; user: ServiceUser };

type Request = { body?: Record<string, unknown>; token?: string };

async function ask<Answer>(
  method: 'GET' | 'POST' | 'DELETE',
  path: string,
  { body, token }: Request = {},
): Promise<Answer> {
  const response = await appFetch(`${settings.ACCOUNT_URL}/api${path}`, {
    method,
    headers: { 'content-type': 'application/json', lang: clientSettings.lang, ...(token && { token }) },
    body: body && JSON.stringify({ project_id: clientSettings.projectId, ...body }),
  });
  if (response.ok) return response.json();
  const refusal = await response.json().catch(() => undefined);
  throw new AccountServiceError(refusal?.error_code ?? '', response.status);
}

export type Registration = { login: string; password: string; phone: string };

/** The data that users can change, by the last part of the request's path. */
export type OwnData = {
  names: { firstName: string; lastName: string };
  login: { login: string };
  password: { oldPassword: string; newPassword: string };
  email: { email: string };
  /** A file name on the media host. */
  avatar: { avatar: string };
};

export const accountService = {
  signIn: (login: string, password: string) =>
    ask<SignInAnswer>('POST', '/sign-in', { body: { login, password } }),
  signOut: (token: string) => ask('POST', '/sign-out', { token }),
  user: async (token: string) => {
    const user = await ask<ServiceUser | null>('GET', '/user', { token });
    // for an invalid token the service answers either null or 401
    if (!user) throw new AccountServiceError('', UNAUTHORIZED);
    return user;
  },

  /** Sends a code to the phone, and another one when called again with the same data. */
  register: (registration: Registration) =>
    ask<{ registrationId: string }>('POST', '/registration', { body: registration }),
  confirmRegistration: (registrationId: string, code: string) =>
    ask<SignInAnswer>('POST', '/registration/confirm', { body: { registrationId, code } }),

  /** Adds the phone, unless it is there already, and sends a code to it. */
  sendPhoneCode: (token: string, phone: string) =>
    ask<ServiceUser>('POST', '/phones', { token, body: { phone } }),
  confirmPhone: (token: string, phone: string, code: string) =>
    ask<ServiceUser>('POST', '/phones/confirm', { token, body: { phone, code } }),
  removePhone: (token: string, phone: string) => ask<ServiceUser>('DELETE', `/phones/${phone}`, { token }),

  /** Changes one part of the signed-in user's data. */
  change: (token: string, part: keyof OwnData, data: OwnData[keyof OwnData]) =>
    ask<ServiceUser>('POST', `/user/${part}`, { token, body: data }),

  registerDevice: (device: { appId: string; deviceToken: string; platform: string }, token?: string) =>
    ask('POST', '/apps/devices', { token, body: device }),
};

/** Whether the request failed on its way, or because of a fault on the server. */
export const isWorthRepeating = (error: unknown) =>
  !(error instanceof AccountServiceError) || error.statusCode >= 500;

export const isExpired = (error: unknown) =>
  error instanceof AccountServiceError && error.statusCode === UNAUTHORIZED;
