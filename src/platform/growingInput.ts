/** Style that lets a multi-line field grow with its text. Phones do so by themselves. */
export const growsWithText = {};
