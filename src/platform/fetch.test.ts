/*
 * Checks with fake timers and a replaced `fetch` or `XMLHttpRequest` that network failures end in
 * one message, while an abort by the caller keeps its own error. `LIMIT` is the time after which
 * the tests expect a request to have given up, so the configured limit must not be longer.
 */
import { appFetch } from './fetch';
import { upload } from './upload';

const LIMIT = 20_000;
const noNetwork = 'Network request failed';
const hanging = () => new Promise<never>(() => {});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each<[string, () => Promise<unknown>, number]>([
  ['no server', async () => Promise.reject(new TypeError('Load failed')), 0],
  ['no answer', hanging, LIMIT],
  ['half an answer', async () => ({ text: hanging }), LIMIT],
  ['a page in place of JSON', async () => ({ text: async () => JSON.parse('<html>') }), 0],
])('%s: the request fails with one text', async (_, answer, time) => {
  globalThis.fetch = answer as typeof fetch;
  const failure = appFetch('/').then((response) => response.text());
  // Handled before the clock moves, or the rejection would count as unhandled.
  const message = failure.catch((error) => error.message);

  await jest.advanceTimersByTimeAsync(time);

  expect(await message).toBe(noNetwork);
});

test('a request that its caller aborts is no network failure', async () => {
  globalThis.fetch = ((_, init) =>
    new Promise((_resolve, reject) => {
      // Like the real `fetch`, it settles only when the signal passed to it aborts.
      init?.signal?.addEventListener('abort', () => reject(new Error('aborted')));
    })) as typeof fetch;
  const controller = new AbortController();
  const failure = appFetch('/', { signal: controller.signal });
  controller.abort();
  await expect(failure).rejects.toThrow('aborted');
});

test('an upload may take long, but fails without progress', async () => {
  class Request {
    upload: { onprogress?: () => void } = {};
    onloadend?: () => void;
    status = 0;
    open() {}
    send() {
      // Hands the test the instance that `upload` created, so that it can report progress on it.
      request = this;
    }
    abort() {
      this.onloadend?.();
    }
  }
  let request = new Request();
  globalThis.XMLHttpRequest = Request as never;
  const settled = jest.fn();
  const failure = upload('/', new FormData()).catch((error) => settled(error.message));

  // Ten waits of 20 seconds make 200 in all, far beyond one limit, but progress follows each.
  for (let part = 0; part < 10; part += 1) {
    await jest.advanceTimersByTimeAsync(LIMIT);
    request.upload.onprogress?.();
  }
  expect(settled).not.toHaveBeenCalled();

  await jest.advanceTimersByTimeAsync(4 * LIMIT);
  await failure;
  expect(settled).toHaveBeenCalledWith(noNetwork);
});
