import {
  duplicateMessageError,
  networkFailedError,
  unauthorized,
  unverifiedPhoneError,
} from '@/config/errorTexts';
import { isOffline } from '@/platform/fetch';
import { currentLanguage, i18n } from './i18n';
import { type TextKey, textOf } from './textOf';

type TextByLanguage = Record<string, string | undefined>;

/** A service's answer when it refuses a request. */
type Refusal = {
  /** Only from the chat service. */
  reason?: string;
  error_message?: string | TextByLanguage;
  message?: TextByLanguage;
};

const textsOfReasons: { [reason: string]: TextKey | undefined } = {
  [unverifiedPhoneError]: 'verified_phone_number',
  [duplicateMessageError]: 'duplicate_message',
  [networkFailedError]: 'network_failed',
  [unauthorized]: 'need_sign_in_to_use',
};

/** Messages for developers, from servers and libraries. */
const developerMessage =
  /server error|exception|(?:^|: )cannot (read|return|query|set|convert|destructure|find module|get|post)\b|undefined|\bnull\b|unexpected|status code|not successful|timed out|deadline exceeded|rpc error|connection (refused|reset)|missing field|https?:\/\/|\$\w|\(reading /i;

/** The error code of a newer service, such as "price_changed". */
const errorCode = /^[a-z\d]+(_[a-z\d]+)+$/i;

const textForUser = (message: string) => {
  const known = textsOfReasons[message] ?? message;
  if (i18n.exists(known)) return textOf(i18n.t, known);
  return developerMessage.test(message) || errorCode.test(message) ? '' : message;
};

const refusalOf = (networkError?: object | null): Refusal =>
  (networkError as { result?: Refusal } | null | undefined)?.result ?? {};

const wordsOf = ({ reason, error_message: errorMessage, message }: Refusal) => {
  const known = textsOfReasons[reason ?? ''];
  if (known) return i18n.t(known);
  if (typeof errorMessage === 'string' && errorMessage) return textForUser(errorMessage) || undefined;
  if (errorMessage) return (errorMessage as TextByLanguage)[currentLanguage()];
  return message && (message[currentLanguage()] ?? '');
};

type Failure = {
  message: string;
  networkError?: object | null;
  graphQLErrors?: readonly { message?: string; extensions?: { i18n?: unknown } }[];
};

/** A service's own message to the user about a failure. Empty if it only has one for developers. */
export const serviceWords = ({ message, networkError, graphQLErrors }: Failure) => {
  if (networkError) return wordsOf(refusalOf(networkError)) ?? '';
  // `message` contains the messages of all errors
  const first = graphQLErrors?.[0];
  const translated = first?.extensions?.i18n as TextByLanguage | undefined;
  return translated?.[currentLanguage()] ?? textForUser(first?.message ?? message);
};

/** One line for the user about a failed chat request, from the network error of the operation. */
export const getErrorMessageUser = (networkError?: object | null): string =>
  wordsOf(refusalOf(networkError)) ?? i18n.t(isOffline(networkError) ? 'network_failed' : 'error');
