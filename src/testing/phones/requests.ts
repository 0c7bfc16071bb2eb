import { runInThisContext } from 'node:vm';

// a phone's requests need its own code; node's are hidden from tests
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
    // an answer has come once it is whole
    await response.clone().arrayBuffer();
    return response;
  } finally {
    count(-1);
  }
};

for (const [name, value] of Object.entries({ ...ofNode, fetch: countedFetch }))
  Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });

/** In ms; whoever gets an answer asks further within it. */
export const QUIET_TIME = 100;

export const areRequestsSettled = () => running === 0 && Date.now() - lastChange >= QUIET_TIME;
