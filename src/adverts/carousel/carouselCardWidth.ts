/** Four cards a row on wide screens, two on others, with the next one peeping in. */
export const carouselCardWidth = (screenWidth: number) => (screenWidth - 80) / (screenWidth >= 678 ? 4 : 2);
