/** Only for Android: iPhones and browsers ask the user when the app reads the position. */
export const askForLocation = async () => true;
