/** Each weight is a family of its own; "font" holds the pictograms. */
export const firstFonts = {
  'Onest-regular': require('../../assets/fonts/Onest-Regular.ttf'),
  'Onest-medium': require('../../assets/fonts/Onest-Medium.ttf'),
  'Onest-bold': require('../../assets/fonts/Onest-Bold.ttf'),
  font: require('../../assets/fonts/font.ttf'),
};

/** No first screen draws these: on a slow line it would wait a second for them. */
export const laterFonts = {
  'Onest-extra-bold': require('../../assets/fonts/Onest-Extra-Bold.ttf'),
  'Onest-black': require('../../assets/fonts/Onest-Black.ttf'),
};
