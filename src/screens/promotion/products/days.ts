/** For how long a product is sold. */
export const dayOptionsForEnableProducts = [1, 3, 7];

const DEFAULT_DURATION = 3;

/** What a purchase begins with: a product that ran before, or came with a package, may have lasted otherwise. */
export const daysOnSale = (days?: number | null, otherwise = DEFAULT_DURATION) =>
  dayOptionsForEnableProducts.find((option) => option === days) ?? otherwise;
