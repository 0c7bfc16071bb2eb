import { appFetch } from './fetch';
import { getInitialUrl, onUrl } from './links';
import { settings } from './settings';

// the app shows nothing until it knows the link that started it
const TIMEOUT = 3000;

const isDynamic = (address: string | null) => !!address?.startsWith(`${settings.DYNAMIC_LINKS_URL}/`);

async function unfold(address: string): Promise<{ url: string }> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIMEOUT);
  try {
    const response = await appFetch(address, {
      headers: { accept: 'application/json' },
      signal: controller.signal,
    });
    const { url } = await response.json();
    if (typeof url !== 'string') throw new Error(`No address behind the link, status ${response.status}`);
    return { url };
  } finally {
    clearTimeout(timer);
  }
}

/** Short addresses of campaigns, behind each of which the link service keeps an address of the app. */
export const dynamicLinks = {
  async getInitialLink() {
    const address = await getInitialUrl();
    return address && isDynamic(address) ? unfold(address) : null;
  },
  onLink: (listener: (link: { url: string }) => void) =>
    onUrl((address) => {
      // a link that can't be unfolded leads nowhere
      if (isDynamic(address)) unfold(address).then(listener, () => {});
    }),
};
