import { device } from '@/platform/device';
import { settings } from '@/platform/settings';

/** Starts an email to the support with details of the app and the phone. */
export function createSupportMailUrl(login?: string | null) {
  const { appVersion, brand, model, systemName, systemVersion } = device;
  const body = [
    `*** App Version: ${appVersion} </br>`,
    `Manufacturer: ${brand},`,
    `model: ${model}, </br> OS: ${systemName}, version: ${systemVersion}`,
    `</br> login: ${login || 'unauthenticated'} </br> *** </br></br>`,
  ].join('\n');

  return `mailto:${settings.SUPPORT_EMAIL}?body=${encodeURIComponent(body)}`;
}
