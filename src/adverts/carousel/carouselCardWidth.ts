/** The width on the narrowest phones; a zoomed browser would get less. */
const LEAST_WIDTH = 120;

/** Four cards a row on wide screens, two on others, with the next one peeping in. */
export const carouselCardWidth = (screenWidth: number) =>
  Math.max(LEAST_WIDTH, (screenWidth - 80) / (screenWidth >= 678 ? 4 : 2));
