type Words = { accept: string; cancel: string };

/** Android's own dialog, which opens at the present time; other systems have none, and show a `TimeWheel`. */
export const openTimeDialog: undefined | ((onChoose: (time: Date) => void, words: Words) => void) = undefined;
