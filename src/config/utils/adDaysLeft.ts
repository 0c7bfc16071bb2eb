const DAY = 24 * 60 * 60 * 1000;

/** Days until a moment in seconds since 1970, to the nearest whole day. */
export const adDaysLeft = (expire: number) => Math.round((expire * 1000 - Date.now()) / DAY);
