/** Only Android has to be asked: iPhones and browsers put the question when somebody wants the position. */
export const askForLocation = async () => true;
