import { onPhoneEvent, recordOpenedUrl } from './phone.web';

/** `?link=` in the page's address starts the app as a tapped link would. */
export const getInitialUrl = async () => new URLSearchParams(location.search).get('link');

export const onUrl = (listener: (url: string) => void) => onPhoneEvent('link', listener);

export const openUrl = async (url: string) => {
  recordOpenedUrl(url);
  if (/^https?:/.test(url)) window.open(url, '_blank', 'noopener');
};

export const returnsOwnLinks = false;
