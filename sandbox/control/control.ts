/*
 * Steers the sandbox from outside while it runs: these routes reset it, read the request log, plan
 * faults, change prices and stored state, and drive the chat sockets. The handlers keep nothing of
 * their own. They hand the request's body to the store or to the fault, log and socket modules,
 * whose module-level state is shared by everything in the process.
 */
import { restService } from '../server/routes.ts';
import type { Sale } from '../store/types.ts';
import { type Fault, faults } from './faults.ts';
import { requestLog } from './log.ts';
import { sockets } from './sockets.ts';

const done = { json: { ok: true } };

/** Controls the sandbox itself. Journeys use it, and so can developers who want to see an error state. */
export const control = restService('_control', {
  'POST /reset': ({ store }) => {
    // Clearing the faults also destroys the connections that they kept hanging. Clearing the
    // sockets forgets just the received texts: open sockets stay open. The log's numbering goes on
    // from where it was.
    store.reset();
    requestLog.clear();
    faults.clear();
    sockets.clear();
    return done;
  },
  'GET /log': () => ({ json: requestLog.all() }),
  'DELETE /log': () => {
    requestLog.clear();
    return done;
  },
  'POST /faults': ({ request }) => {
    faults.add(request.body as Fault);
    return done;
  },
  'DELETE /faults': () => {
    faults.clear();
    return done;
  },
  /** Multiplies all prices by `factor`, and stops the sale of the packages with the aliases in `offSale`. */
  'POST /prices': ({ request, store }) => {
    const { factor = 1, offSale = [] } = request.body as Partial<Sale>;
    // Replaces the whole sale instead of merging into it, so a field left out of the body goes
    // back to its default. An empty object therefore restores factor 1 and an empty `offSale`.
    store.state.sale = { factor, offSale };
    return done;
  },
  'GET /sockets': () => ({ json: sockets.all() }),
  'POST /sockets/send': ({ request }) => {
    const { login, text } = request.body as { login?: string; text: string };
    sockets.send(login, text);
    return done;
  },
  'POST /sockets/close': ({ request }) => {
    const { login, code, reason } = request.body as { login?: string; code?: number; reason?: string };
    sockets.close(login, code, reason);
    return done;
  },
  'GET /state': ({ store }) => ({ json: store.readParts() }),
  'PATCH /state': ({ request, store }) => {
    store.changeParts(request.body as Record<string, unknown>);
    return { json: store.readParts() };
  },
  'POST /revoke': ({ request, store }) => {
    const { login } = request.body as { login: string };
    return store.revoke(login) ? done : { status: 404, json: { error: `Nobody is called "${login}"` } };
  },
});
