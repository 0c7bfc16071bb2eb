import { runInThisContext } from 'node:vm';

// React Native's `fetch` needs native code, so the tests use Node's. Jest hides it, but not from `runInThisContext`.
const names = ['fetch', 'AbortController', 'AbortSignal', 'Headers', 'Request', 'Response'];
const nodeGlobals = runInThisContext(`({ ${names.join()} })`);

let pendingCount = 0;
let lastChange = 0;

const count = (change: 1 | -1) => {
  pendingCount += change;
  lastChange = Date.now();
};

const countedFetch: typeof fetch = async (...request) => {
  count(1);
  try {
    const response = await nodeGlobals.fetch(...request);
    // the request is finished when the whole body has arrived
    await response.clone().arrayBuffer();
    return response;
  } finally {
    count(-1);
  }
};

for (const [name, value] of Object.entries({ ...nodeGlobals, fetch: countedFetch }))
  Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });

/** Milliseconds within which an answer may lead to further requests. */
export const QUIET_TIME = 100;

export const areRequestsSettled = () => pendingCount === 0 && Date.now() - lastChange >= QUIET_TIME;
