/** The gallery exists in the browser only. */
export const AppGallery = () => null;
