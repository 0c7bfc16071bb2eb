import { requestLog } from '../../control/log.ts';
import { restService } from '../../server/routes.ts';
import { readReport } from './envelope.ts';

// Services that only take things in: what arrived stands in the control interface's log.

const taken = () => ({ status: 202, json: {} });

export const analytics = restService('analytics', {
  'POST /events': taken,
  'POST /user-properties': taken,
});

export const attribution = restService('attribution', { 'POST /events': taken });

export const nativeLog = restService('native-log', { 'POST /lines': taken });

export const errors = restService('errors', {
  'POST /api/:project/envelope': () => ({ json: {} }),
  /** The reports among the logged envelopes, taken apart. */
  'GET /reports': () => ({
    json: requestLog
      .all()
      .filter(({ service, method }) => service === 'errors' && method === 'POST')
      .flatMap(({ body }) => readReport(typeof body === 'string' ? body : JSON.stringify(body)) ?? []),
  }),
});
