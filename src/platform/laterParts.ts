import { NETWORK_FAILED } from './fetch';

/**
 * What the first screen doesn't draw at first: `src/app/later.ts` lists it. In the browser it comes by a script of its
 * own; phones have it from the start.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the list adds its own members, so that no room has to import upwards
export interface LaterParts {}

let parts: LaterParts | undefined;
let load: () => Promise<LaterParts>;
let announce: (all: LaterParts) => void;

/** Settles when the parts are there, whoever asked for them. */
export const partsProvided = new Promise<LaterParts>((resolve) => {
  announce = resolve;
});

export const providedParts = () => parts;

export const provideParts = (all: LaterParts) => {
  parts = all;
  announce(all);
};

export const provideLoader = (loader: typeof load) => {
  load = loader;
};

/** The script itself didn't arrive: production builds name such an error, development's are the browsers' own. */
const isFailedDownload = ({ name, message }: Error) =>
  name === 'AsyncRequireError' || /^(Failed to fetch|Load failed|NetworkError)/.test(message);

/** After a failed download the next call tries again. */
export async function loadParts() {
  if (parts) return;
  const all = await load().catch((error) => {
    if (isFailedDownload(error)) throw new TypeError(NETWORK_FAILED);
    // the error reporter comes with these very parts
    console.error(error);
    throw error;
  });
  provideParts(all);
}
