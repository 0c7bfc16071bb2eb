import { networkFailedError } from '@/config/errorTexts';
import { i18n } from '@/i18n/i18n';
import { showAlert } from '@/platform/alert';

export const alertNoNetwork = () =>
  showAlert(i18n.t('no_network'), i18n.t('network_failed'), [{ text: 'OK' }]);

/** Tells the user when a request reached no server; other failures are the caller's to show. */
export const alertWhenOffline = (error: Error) => {
  if (error.message === networkFailedError) alertNoNetwork();
};
