/** An amount in cents as lei, 0 without one. */
export const formatCents = (amount?: number | null) => (amount ? amount / 100 : 0);
