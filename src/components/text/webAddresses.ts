import LinkifyIt from 'linkify-it';

// Sellers often leave out the blank after a full stop ("preț bun.La telefon"): endings that are
// also words would turn such sentences into links.
const linkify = new LinkifyIt({ fuzzyEmail: false })
  .tlds(['md', 'com', 'ro', 'ru', 'net', 'org', 'ua'])
  .add('ftp:', null)
  .add('mailto:', null)
  .add('//', null);

type WrittenRun = {
  text: string;
  /** Where the text leads if it is a web address: the same with a scheme. */
  url?: string;
};

/** Cuts a text into plain runs and web addresses, all as they are written. */
export function findWebAddresses(text: string): WrittenRun[] {
  const runs: WrittenRun[] = [];
  let end = 0;

  for (const { index, lastIndex, raw, url } of linkify.match(text) ?? []) {
    if (index > end) runs.push({ text: text.slice(end, index) });
    runs.push({ text: raw, url });
    end = lastIndex;
  }
  if (end < text.length) runs.push({ text: text.slice(end) });

  return runs;
}

type TextRun = { text: string; isLink: boolean };

/** The same with addresses that come without their scheme. */
export const splitWebAddresses = (text: string): TextRun[] =>
  findWebAddresses(text).map((run) => ({
    text: run.url ? run.text.replace(/^https?:\/\//i, '') : run.text,
    isLink: !!run.url,
  }));

/** Nested texts can't be cut in the middle by the platform. */
export function shortenMiddle(text: string, maxLength: number): string {
  if (text.length <= maxLength) return text;
  const half = Math.floor((maxLength - 1) / 2);
  return `${text.slice(0, half)}…${text.slice(-half)}`;
}
