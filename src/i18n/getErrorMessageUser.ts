import { duplicateMessageError, unverifiedPhoneError } from '@/config/errorTexts';
import { currentLanguage, i18n } from './i18n';

type TextByLanguage = Record<string, string | undefined>;

/** What the chat service answers when it refuses something. */
type ChatRefusal = {
  reason?: string;
  error_message?: string | TextByLanguage;
  message?: TextByLanguage;
};

/** One line for the user about a failed chat request, from the network error of the operation. */
export function getErrorMessageUser(networkError?: object | null): string {
  const refusal = (networkError as { result?: ChatRefusal } | null | undefined)?.result ?? {};
  const { reason, error_message: errorMessage, message } = refusal;

  if (reason === unverifiedPhoneError) return i18n.t('verified_phone_number');
  if (reason === duplicateMessageError) return i18n.t('duplicate_message');
  if (typeof errorMessage === 'string' && errorMessage) return errorMessage;
  if (errorMessage) return (errorMessage as TextByLanguage)[currentLanguage()] ?? i18n.t('error');
  if (message) return message[currentLanguage()] ?? '';
  return i18n.t('error');
}
