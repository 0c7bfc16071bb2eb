/*
 * Answers both lookups from the current state on each request, so a change to the store shows in
 * the next response; an unlisted `os` gets a 404.
 */
import { restService } from '../server/routes.ts';

export const remoteConfig = restService('remote-config', {
  'GET /values': ({ store }) => ({ json: store.state.remoteConfig }),
});

export const storeVersion = restService('store-version', {
  'GET /:os': ({ store, params }) => {
    const offered = (store.state.versions.store as Record<string, unknown> | undefined)?.[params.os ?? ''];
    return offered ? { json: offered } : { status: 404, json: {} };
  },
});
