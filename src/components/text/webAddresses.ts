import LinkifyIt from 'linkify-it';

// Sellers often forget the space after a full stop ("preț bun.La telefon"). Only these top-level domains make a link:
// others are also words.
const linkify = new LinkifyIt({ fuzzyEmail: false })
  .tlds(['md', 'com', 'ro', 'ru', 'net', 'org', 'ua'])
  .add('ftp:', null)
  .add('mailto:', null)
  .add('//', null);

type WrittenRun = {
  text: string;
  /** The address with its scheme, if the text is one. */
  url?: string;
};

/** Splits a text into plain parts and web addresses. */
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

/** The same, with addresses shown without their scheme. */
export const splitWebAddresses = (text: string): TextRun[] =>
  findWebAddresses(text).map((run) => ({
    text: run.url ? run.text.replace(/^https?:\/\//i, '') : run.text,
    isLink: !!run.url,
  }));

/** For nested texts, where the platform ignores `ellipsizeMode`. */
export function shortenMiddle(text: string, maxLength: number): string {
  if (text.length <= maxLength) return text;
  const half = Math.floor((maxLength - 1) / 2);
  return `${text.slice(0, half)}…${text.slice(-half)}`;
}
