import * as ReactNative from 'react-native';

// part of the toolkit, but missing from its public types
const { Networking } = ReactNative as unknown as {
  Networking: { clearCookies(callback: (cleared: boolean) => void): void };
};

let openPages = 0;
let isPutOff = false;

/**
 * Android's web pages keep theirs in the same place, and a bank's page that loses them loses the payment: while a page is
 * open, this is put off until it closes.
 */
export const clearCookies = async () => {
  isPutOff = openPages > 0;
  if (!isPutOff) await new Promise<void>((resolve) => Networking.clearCookies(() => resolve()));
};

/** For a web page that opens. Returns what it calls when it closes. */
export const keepCookies = () => {
  openPages += 1;
  return () => {
    openPages -= 1;
    if (isPutOff) clearCookies();
  };
};
