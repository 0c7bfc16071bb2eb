import type { BlogItem } from '@/api/rest/blog';
import { webDomainPrefixes } from '@/config/linking';
import { articleCover } from '@/config/utils/articleCover';
import { removeQuotesCode } from '@/config/utils/htmlPatterns';

/** What the article page draws. */
export function readArticle({ title, description, url }: BlogItem, textColor: string) {
  const html = description?.long ?? '';
  const { cover, tag } = articleCover(html);

  return {
    title: (title?.short || title?.long || '').replace(removeQuotesCode, '"'),
    cover,
    // the editor writes its own black, which a dark page would swallow
    body: html.replace(tag, '').replaceAll('#313131', textColor),
    shareAddress: `${webDomainPrefixes[0]}/blog/${url}`,
  };
}
