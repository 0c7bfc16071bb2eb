export const hour = 3600;
export const day = 24 * hour;

/** Whole seconds since 1970. */
export const now = () => Math.floor(Date.now() / 1000);
