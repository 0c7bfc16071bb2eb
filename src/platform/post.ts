import { appFetch } from './fetch';

/** Sends a POST request in the background. Failures are ignored. */
export const post = (url: string, body: unknown) => {
  appFetch(url, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  }).catch(() => {});
};
