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

/** After a failure the next call tries again. */
export async function loadParts() {
  if (parts) return;
  const all = await load().catch(() => {
    throw new TypeError(NETWORK_FAILED);
  });
  provideParts(all);
}
