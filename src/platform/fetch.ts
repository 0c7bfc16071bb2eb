export const NETWORK_FAILED = 'Network request failed';

const isAbort = (error: unknown) => error instanceof Error && error.name === 'AbortError';

// Each engine words a request that reached no server differently; the app compares one text.
export const appFetch: typeof fetch = async (input, init) => {
  try {
    return await fetch(input, init);
  } catch (error) {
    if (isAbort(error)) throw error;
    throw new TypeError(NETWORK_FAILED);
  }
};
