/** The width on the narrowest phones. A zoomed browser would get less. */
const MIN_WIDTH = 120;

/** Four cards fit on wide screens, two on others, and part of the next one shows that there are more. */
export const carouselCardWidth = (screenWidth: number) =>
  Math.max(MIN_WIDTH, (screenWidth - 80) / (screenWidth >= 678 ? 4 : 2));
