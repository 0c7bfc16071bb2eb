/** For the style of a field of several lines. Phones let it grow by themselves. */
export const growsWithText = {};
