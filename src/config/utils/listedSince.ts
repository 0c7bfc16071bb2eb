type Seconds = number | string | null | undefined;

/**
 * When an advert last came to the top of its lists, in milliseconds. The server may write "0" for one that was never
 * renewed.
 */
export const listedSince = ({ reseted, posted }: { reseted?: Seconds; posted?: Seconds }) =>
  (Number(reseted) || Number(posted)) * 1000;
