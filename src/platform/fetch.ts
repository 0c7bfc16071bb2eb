import { settings } from './settings';

export const NETWORK_FAILED = 'Network request failed';

/** Whether a request reached no server, or got no answer from one. */
export const isOffline = (error?: { message?: string } | null) => error?.message === NETWORK_FAILED;

/** Milliseconds until a request times out. */
export const REQUEST_LIMIT = Number(settings.REQUEST_LIMIT);

/**
 * The same for payments. It is longer, since the user could pay again while the service still works on the first
 * request.
 */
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
 * `fetch` with a time-out, and with one error message for all network failures: each engine has its own, and the app
 * compares it. For uploads, which may take longer, there is `upload`.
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

  // phones would send the cookies of web pages, maybe those of a former user
  const response = await settle(fetch(input, { credentials: 'omit', ...init, signal: controller.signal }));
  // reading the body may time out too, or fail because it is the sign-in page of a hotel's network
  const { text, json } = response;
  response.text = () => settle(text.call(response));
  response.json = () => settle(json.call(response));
  return response;
};
