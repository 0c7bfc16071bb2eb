import { appFetch } from './fetch';
import { getInitialUrl, onUrl } from './links';
import { settings } from './settings';

// the app shows nothing until it knows the link that started it
const TIMEOUT = 3000;

const isDynamic = (address: string | null) => !!address?.startsWith(`${settings.DYNAMIC_LINKS_URL}/`);

async function resolveLink(address: string): Promise<{ url: string }> {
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

/** Short links of campaigns. The link service knows the app's address for each. */
export const dynamicLinks = {
  async getInitialLink() {
    const address = await getInitialUrl();
    return address && isDynamic(address) ? resolveLink(address) : null;
  },
  onLink: (listener: (link: { url: string }) => void) =>
    onUrl((address) => {
      // a link that can't be resolved is ignored
      if (isDynamic(address)) resolveLink(address).then(listener, () => {});
    }),
};
