/*
 * Encrypts a flag with Node and checks that GrowthBook can read it through the phones' polyfills,
 * which have to be set before it decrypts.
 */
import { createCipheriv } from 'node:crypto';
import { TextDecoder } from 'node:util';
import { GrowthBook } from '@growthbook/growthbook-react';

it('decrypts the flags on phones, which have no Web Crypto', async () => {
  jest.requireActual('@/platform/flagService.ts');
  Object.assign(globalThis, { TextDecoder });
  expect(globalThis.crypto?.subtle).toBeUndefined();
  const key = Buffer.from('sixteen bytes ok');
  const iv = Buffer.alloc(16, 7);
  const cipher = createCipheriv('aes-128-cbc', key, iv);
  // The "ă" takes two bytes in UTF-8, so decoding byte by byte would fail here.
  const text = Buffer.concat([cipher.update('{"note":{"defaultValue":"Vizualizări"}}'), cipher.final()]);

  const flags = new GrowthBook({ decryptionKey: key.toString('base64') });
  await flags.setPayload({ encryptedFeatures: `${iv.toString('base64')}.${text.toString('base64')}` });

  expect(flags.getFeatureValue('note', '')).toBe('Vizualizări');
});
