const FIXED_IMAGE_WIDTH = 137;

/** No phone's window is as narrow, but that of a browser with large texts is: its cards keep the room for title and price. */
const NARROW_WINDOW = 280;
const NARROW_IMAGE_WIDTH = 48;

/** The width of the picture in a horizontal card. */
export const cardImageWidth = (windowWidth: number) =>
  windowWidth < NARROW_WINDOW ? NARROW_IMAGE_WIDTH : FIXED_IMAGE_WIDTH;

/** Cars: their advert pages offer a check of the vehicle's history. */
export const EXPERIMENT_HALVIC_SUBCATEGORY_ID = 659;

export const VERTICAL_PICTURE_HEIGHT = 144;
