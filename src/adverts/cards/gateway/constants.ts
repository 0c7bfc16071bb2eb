/** The width of the picture in a horizontal card. */
export const FIXED_IMAGE_WIDTH = 137;

/** Cars: their advert pages offer a check of the vehicle's history. */
export const EXPERIMENT_HALVIC_SUBCATEGORY_ID = 659;

export const VERTICAL_PICTURE_HEIGHT = 144;
