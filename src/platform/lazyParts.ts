import { NETWORK_FAILED } from './fetch';

/**
 * Everything that the home screen doesn't need at first, as listed in `src/app/lazyExports.ts`. Browsers load it as a
 * second script; phones have it from the start.
 */
// biome-ignore lint/suspicious/noEmptyInterface: `src/app/lazyParts.d.ts` adds the members, so that no room imports `src/app`
export interface LazyParts {}

let parts: LazyParts | undefined;
let load: () => Promise<LazyParts>;
let announce: (all: LazyParts) => void;

/** Resolves when the parts are loaded. Doesn't load them. */
export const lazyPartsLoaded = new Promise<LazyParts>((resolve) => {
  announce = resolve;
});

export const loadedLazyParts = () => parts;

export const setLazyParts = (all: LazyParts) => {
  parts = all;
  announce(all);
};

export const setLazyPartsLoader = (loader: typeof load) => {
  load = loader;
};

/**
 * Whether the script itself didn't load. Production builds name such an error; in development it is the browser's own.
 */
const isFailedDownload = ({ name, message }: Error) =>
  name === 'AsyncRequireError' || /^(Failed to fetch|Load failed|NetworkError)/.test(message);

/** After a failed download the next call tries again. */
export async function loadLazyParts() {
  if (parts) return;
  const all = await load().catch((error) => {
    if (isFailedDownload(error)) throw new TypeError(NETWORK_FAILED);
    // the error reporter is one of these parts
    console.error(error);
    throw error;
  });
  setLazyParts(all);
}
