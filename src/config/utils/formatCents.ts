/** Converts cents to lei. A missing amount is 0. */
export const formatCents = (amount?: number | null) => (amount ? amount / 100 : 0);
