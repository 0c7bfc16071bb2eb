type Words = { accept: string; cancel: string };

/** Android's dialog, which starts at the present time. Other systems have none: show a `TimeWheel` there. */
export const openTimeDialog: undefined | ((onChoose: (time: Date) => void, words: Words) => void) = undefined;
