import type { BlogItem } from '@/api/rest/blog';
import { webDomainPrefixes } from '@/config/linking';
import { articleCover } from '@/config/utils/articleCover';
import { removeQuotesCode } from '@/config/utils/htmlPatterns';

/** The texts and pictures of an article's page. */
export function readArticle({ title, description, url }: BlogItem, textColor: string) {
  const html = description?.long ?? '';
  const { cover, tag } = articleCover(html);

  return {
    title: (title?.short || title?.long || '').replace(removeQuotesCode, '"'),
    cover,
    // the editor sets black text, which would be invisible on a dark page
    body: html.replace(tag, '').replaceAll('#313131', textColor),
    shareAddress: `${webDomainPrefixes[0]}/blog/${url}`,
  };
}
