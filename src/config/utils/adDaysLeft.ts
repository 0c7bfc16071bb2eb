const DAY = 24 * 60 * 60 * 1000;

/** Days until a time in Unix seconds, rounded. */
export const adDaysLeft = (expire: number) => Math.round((expire * 1000 - Date.now()) / DAY);
