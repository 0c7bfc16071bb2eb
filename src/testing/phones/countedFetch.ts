import { runInThisContext } from 'node:vm';

// React Native's `fetch` needs native code, so tests use that of Node, which jest hides
const names = ['fetch', 'AbortController', 'AbortSignal', 'Headers', 'Request', 'Response'];
const ofNode = runInThisContext(`({ ${names.join()} })`);

let running = 0;
let lastChange = 0;

const count = (change: 1 | -1) => {
  running += change;
  lastChange = Date.now();
};

const countedFetch: typeof fetch = async (...request) => {
  count(1);
  try {
    const response = await ofNode.fetch(...request);
    // the request is finished when the whole body has arrived
    await response.clone().arrayBuffer();
    return response;
  } finally {
    count(-1);
  }
};

for (const [name, value] of Object.entries({ ...ofNode, fetch: countedFetch }))
  Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });

/** Milliseconds within which an answer may lead to further requests. */
export const QUIET_TIME = 100;

export const areRequestsSettled = () => running === 0 && Date.now() - lastChange >= QUIET_TIME;
