const FIXED_IMAGE_WIDTH = 137;

/** A browser zoomed to 200 % is narrower than any phone. The picture shrinks there, so that title and price stay readable. */
const NARROW_WINDOW = 280;
const NARROW_IMAGE_WIDTH = 48;

/** The width of the picture in a horizontal card. */
export const cardImageWidth = (windowWidth: number) =>
  windowWidth < NARROW_WINDOW ? NARROW_IMAGE_WIDTH : FIXED_IMAGE_WIDTH;

/** Cars: their advert pages offer a check of the vehicle's history. */
export const EXPERIMENT_HALVIC_SUBCATEGORY_ID = 659;

export const VERTICAL_PICTURE_HEIGHT = 144;
