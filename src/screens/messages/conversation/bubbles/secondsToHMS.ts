/** A call's duration, such as "01:02:05" or "02:05"; empty if the call wasn't answered. */
export function secondsToHMS(seconds: number | null | undefined) {
  if (!seconds || !(seconds > 0)) return '';
  const parts = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, Math.floor(seconds) % 60];
  return parts
    .slice(parts[0] ? 0 : 1)
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
}
