import { copyText } from './clipboard';

/** Browsers without a share sheet copy the address instead. */
export const shareAddress = async (url: string, title: string) => {
  const shared = navigator.share ? navigator.share({ url, title }) : copyText(url);
  await shared.catch(() => {});
};
