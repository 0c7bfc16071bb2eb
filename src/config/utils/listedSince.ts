type Seconds = number | string | null | undefined;

/**
 * When an advert was published or last renewed, in milliseconds. `reseted` may be "0" if it was never renewed.
 */
export const listedSince = ({ reseted, posted }: { reseted?: Seconds; posted?: Seconds }) =>
  (Number(reseted) || Number(posted)) * 1000;
