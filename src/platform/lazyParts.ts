import { NETWORK_FAILED } from './fetch';

/**
 * What the first screen doesn't draw at first: `src/app/lazyExports.ts` lists it. In the browser it comes by a script of its
 * own; phones have it from the start.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the list adds its own members, so that no room has to import upwards
export interface LazyParts {}

let parts: LazyParts | undefined;
let load: () => Promise<LazyParts>;
let announce: (all: LazyParts) => void;

/** Settles when the parts are there, whoever asked for them. */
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

/** The script itself didn't arrive: production builds name such an error, development's are the browsers' own. */
const isFailedDownload = ({ name, message }: Error) =>
  name === 'AsyncRequireError' || /^(Failed to fetch|Load failed|NetworkError)/.test(message);

/** After a failed download the next call tries again. */
export async function loadLazyParts() {
  if (parts) return;
  const all = await load().catch((error) => {
    if (isFailedDownload(error)) throw new TypeError(NETWORK_FAILED);
    // the error reporter comes with these very parts
    console.error(error);
    throw error;
  });
  setLazyParts(all);
}
