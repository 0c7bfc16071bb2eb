import { appFetch } from './fetch';

/** Tells a service something, without a caller that waits or learns whether it arrived. */
export const post = (url: string, body: unknown) => {
  appFetch(url, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  }).catch(() => {});
};
