import { setPolyfills } from '@growthbook/growthbook-react';
import { cbc } from '@noble/ciphers/aes';
import EventSource from 'react-native-sse';
import { appFetch } from './fetch';

// Browser APIs that the flag library needs and phones lack.

const READY_STATE_CLOSED = 2;

/** Reports a lost connection as browsers do, so that the library reconnects. */
class FlagStream extends EventSource<'features' | 'features-updated'> {
  onopen: (() => void) | null = null;
  onerror: (() => void) | null = null;
  readyState = 0;

  constructor(url: string, options?: { headers?: Record<string, string> }) {
    super(url, { ...options, timeoutBeforeConnection: 0 });
    this.addEventListener('open', () => {
      this.readyState = 1;
      this.onopen?.();
    });
    this.addEventListener('error', () => {
      this.readyState = READY_STATE_CLOSED;
      this.onerror?.();
    });
  }
}

/** The part of Web Crypto that decrypts the flags. */
const decryption = {
  importKey: async (_format: string, key: Uint8Array) => key,
  decrypt: async ({ iv }: { iv: Uint8Array }, key: Uint8Array, data: Uint8Array) =>
    cbc(key, iv).decrypt(data),
};

setPolyfills({ fetch: appFetch, EventSource: FlagStream, SubtleCrypto: decryption });
