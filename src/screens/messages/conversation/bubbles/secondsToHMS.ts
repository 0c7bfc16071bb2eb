/** "01:02:05" of a call, always with minutes; nothing for a call that nobody took. */
export function secondsToHMS(seconds: number | null | undefined) {
  if (!seconds || !(seconds > 0)) return '';
  const parts = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, Math.floor(seconds) % 60];
  return parts
    .slice(parts[0] ? 0 : 1)
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
}
