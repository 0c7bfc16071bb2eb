import type { Option } from './types.ts';

/** Options from "Romanian|Russian" (one part when both are the same), numbered from `first`; "*" marks a popular one. */
export const options = (first: number, titles: string[], parentId?: number): Option[] =>
  titles.map((entry, i) => {
    const isTop = entry.startsWith('*');
    const [ro = '', ru = ro] = entry.replace('*', '').split('|');
    return { id: first + i, title: { ro, ru }, isTop, parentId };
  });
