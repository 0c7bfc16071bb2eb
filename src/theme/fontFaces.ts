/** Each weight is a separate font family. "font" contains the icons. */
export const firstFonts = {
  'Onest-regular': require('../../assets/fonts/Onest-Regular.ttf'),
  'Onest-medium': require('../../assets/fonts/Onest-Medium.ttf'),
  'Onest-bold': require('../../assets/fonts/Onest-Bold.ttf'),
  font: require('../../assets/fonts/font.ttf'),
};

/** Loaded after the first screen, which doesn't use them: on a slow network they would delay it by a second. */
export const laterFonts = {
  'Onest-extra-bold': require('../../assets/fonts/Onest-Extra-Bold.ttf'),
  'Onest-black': require('../../assets/fonts/Onest-Black.ttf'),
};
