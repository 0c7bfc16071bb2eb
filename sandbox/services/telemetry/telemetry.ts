import { requestLog } from '../../control/log.ts';
import { restService } from '../../server/routes.ts';
import { readReport } from './envelope.ts';

// These services only receive data. Read it in the request log: `GET /_control/log`.

const accept = () => ({ status: 202, json: {} });

export const analytics = restService('analytics', {
  'POST /events': accept,
  'POST /user-properties': accept,
});

export const attribution = restService('attribution', { 'POST /events': accept });

export const nativeLog = restService('native-log', { 'POST /lines': accept });

export const errors = restService('errors', {
  'POST /api/:project/envelope': () => ({ json: {} }),
  /** The parsed error reports of the request log. */
  'GET /reports': () => ({
    json: requestLog
      .all()
      .filter(({ service, method }) => service === 'errors' && method === 'POST')
      .flatMap(({ body }) => readReport(typeof body === 'string' ? body : JSON.stringify(body)) ?? []),
  }),
});
