import { settings } from './settings';

export const NETWORK_FAILED = 'Network request failed';

/** Whether a request reached no server, or got no answer from one. */
export const isOffline = (error?: { message?: string } | null) => error?.message === NETWORK_FAILED;

/** How many milliseconds a service may stay silent. */
export const REQUEST_LIMIT = Number(settings.REQUEST_LIMIT);

/** The same for a request that takes money: given up, it could be sent once more while the service still works on it. */
export const PAYMENT_LIMIT = Number(settings.PAYMENT_LIMIT);

const noNetwork = () => new TypeError(NETWORK_FAILED);

const withinLimit = <Answer>(work: Promise<Answer>, limit: number, giveUp: () => void) =>
  new Promise<Answer>((resolve, reject) => {
    const timer = setTimeout(() => {
      reject(noNetwork());
      giveUp();
    }, limit);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });

/**
 * Fails a request that reached no server, or got no whole answer in time, with one text: each engine words these
 * differently, and the app compares. For uploads, which take as long as they take, there is `upload`.
 */
export const appFetch = async (
  input: RequestInfo | URL,
  { limit = REQUEST_LIMIT, ...init }: RequestInit & { limit?: number } = {},
) => {
  const caller = init.signal;
  const controller = new AbortController();
  const giveUp = () => controller.abort();
  if (caller?.aborted) giveUp();
  caller?.addEventListener('abort', giveUp);

  const settle = <Answer>(work: Promise<Answer>) =>
    withinLimit(work, limit, giveUp).catch((error) => {
      throw caller?.aborted ? error : noNetwork();
    });

  // phones would send the cookies of web pages along, maybe of somebody who was signed in before
  const response = await settle(fetch(input, { credentials: 'omit', ...init, signal: controller.signal }));
  // an answer may begin and never end, or be the sign-in page of a hotel
  const { text, json } = response;
  response.text = () => settle(text.call(response));
  response.json = () => settle(json.call(response));
  return response;
};
