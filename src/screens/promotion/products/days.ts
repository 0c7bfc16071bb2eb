/** The numbers of days for which products are sold. */
export const dayOptionsForEnableProducts = [1, 3, 7];

const DEFAULT_DURATION = 3;

/** The initially selected number of days. An earlier product, or one from a package, may have had another duration. */
export const initialDays = (days?: number | null, fallback = DEFAULT_DURATION) =>
  dayOptionsForEnableProducts.find((option) => option === days) ?? fallback;
