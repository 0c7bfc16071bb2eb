/*
 * Serves the sandbox's feature flags and experiments to clients that present the expected key.
 * Both routes build their answer with the same payload function from the current store state: the
 * first returns it once as JSON, the second writes it to an event stream, at the start and after
 * each change of flags or experiments. Another key gets a 400 from either route.
 */
import { createCipheriv, createHash, randomBytes } from 'node:crypto';
import { restService } from '../../server/routes.ts';
import type { Store } from '../../store/store.ts';

const CLIENT_KEY = 'sdk-sandbox';
const DECRYPTION_KEY = 'c2FuZGJveC1mbGFncy1rZQ==';

/**
 * The random iv makes the result differ on each call even for the same text, so it travels in
 * front of the content, separated by a dot, for the client to decipher with.
 */
function encipher(text: string) {
  const iv = randomBytes(16);
  const cipher = createCipheriv('aes-128-cbc', Buffer.from(DECRYPTION_KEY, 'base64'), iv);
  const content = Buffer.concat([cipher.update(text, 'utf8'), cipher.final()]);
  return `${iv.toString('base64')}.${content.toString('base64')}`;
}

/**
 * The hash is taken from the plain JSON and not from the enciphered text, whose fresh iv would
 * make unchanged flags look changed.
 */
function payload({ flags, experiments }: Store['state']) {
  const decided = Object.entries(experiments).map(([flag, experiment]) => [
    flag,
    {
      defaultValue: null,
      rules: [
        { ...experiment, coverage: 1, meta: experiment.variations.map((_, i) => ({ key: String(i) })) },
      ],
    },
  ]);
  // Plain flags come after experiments in the merged object, so a flag present in both keeps its
  // fixed value and loses the experiment's rules.
  const given = Object.entries(flags).map(([flag, value]) => [flag, { defaultValue: value }]);
  const features = JSON.stringify(Object.fromEntries([...decided, ...given]));
  return {
    status: 200,
    features: {},
    // clients recognise changed flags by this value
    dateUpdated: createHash('sha1').update(features).digest('hex'),
    encryptedFeatures: encipher(features),
  };
}

const wrongKey = { status: 400, json: { status: 400, error: 'Invalid API key' } };

/** The flag library requests all flags once, and then gets every change over a stream. */
export const flags = restService('flags', {
  'GET /api/features/:clientKey': ({ store, params }) =>
    params.clientKey === CLIENT_KEY
      ? {
          json: payload(store.state),
          headers: { 'x-sse-support': 'enabled', 'access-control-expose-headers': 'x-sse-support' },
        }
      : wrongKey,

  'GET /sub/:clientKey': ({ store, params }) =>
    params.clientKey === CLIENT_KEY
      ? {
          type: 'text/event-stream',
          headers: { 'cache-control': 'no-cache' },
          stream: (response) => {
            const tell = () =>
              response.write(`event: features\ndata: ${JSON.stringify(payload(store.state))}\n\n`);
            // The same function object must go to on and off, or closed connections would keep
            // their listeners.
            for (const part of ['flags', 'experiments']) store.changes.on(part, tell);
            response.on('close', () => {
              for (const part of ['flags', 'experiments']) store.changes.off(part, tell);
            });
            // includes changes between the first request and this one
            tell();
          },
        }
      : wrongKey,
});
