import LinkifyIt from 'linkify-it';

// Sellers often leave out the blank after a full stop ("preț bun.La telefon"): endings that are
// also words would turn such sentences into links.
const linkify = new LinkifyIt({ fuzzyEmail: false })
  .tlds(['md', 'com', 'ro', 'ru', 'net', 'org', 'ua'])
  .add('ftp:', null)
  .add('mailto:', null)
  .add('//', null);

export type TextRun = { text: string; isLink: boolean };

/** Cuts a text into plain runs and web addresses; an address comes without its scheme. */
export function splitWebAddresses(text: string): TextRun[] {
  const runs: TextRun[] = [];
  let end = 0;

  for (const { index, lastIndex, raw } of linkify.match(text) ?? []) {
    if (index > end) runs.push({ text: text.slice(end, index), isLink: false });
    runs.push({ text: raw.replace(/^https?:\/\//i, ''), isLink: true });
    end = lastIndex;
  }
  if (end < text.length) runs.push({ text: text.slice(end), isLink: false });

  return runs;
}

/** Nested texts can't be cut in the middle by the platform. */
export function shortenMiddle(text: string, maxLength: number): string {
  if (text.length <= maxLength) return text;
  const half = Math.floor((maxLength - 1) / 2);
  return `${text.slice(0, half)}…${text.slice(-half)}`;
}
