/*
 * Loads a blog article in the app's language and prepares it for the screen. The query's content
 * passes through readArticle with the theme's label colour, and the result is joined with the raw
 * content and a share action. Without content there is no article, so callers must handle its
 * absence.
 */
import { useQuery } from '@apollo/client';
import { useTranslation } from 'react-i18next';
import { useTheme } from 'styled-components/native';
import { GET_CONTENT_ELEMENT } from '@/api/rest/blog';
import { HostsName } from '@/config/backends';
import type { ScreenNamesEnum } from '@/config/screenNames';
import type { ScreenParams } from '@/config/screenParams';
import { DEFAULT_CONTENT_ID_LENGTH, PROJECT_ID } from '@/config/services';
import { shareAddress } from '@/platform/share';
import { readArticle } from './article';

export function useBlogArticle({ itemId = '', url }: ScreenParams[ScreenNamesEnum.BLOG_ELEMENT]) {
  const { language } = useTranslation().i18n;
  const { colors } = useTheme();
  // An itemId of exactly the default length is sent as the id. Any other leaves the id empty and,
  // without a url, serves as fullUrl.
  const { data, loading, error, refetch } = useQuery(GET_CONTENT_ELEMENT, {
    variables: {
      id: itemId.length === DEFAULT_CONTENT_ID_LENGTH ? itemId : '',
      fullUrl: url || itemId,
      projectId: PROJECT_ID,
      lang: language,
    },
    context: { host: HostsName.default, needs: 'content' },
  });
  const content = data?.content;
  const article = content && readArticle(content, colors.labelColor1);

  return {
    loading,
    error,
    refetch,
    article: article && {
      ...article,
      content,
      share: () => shareAddress(article.shareAddress, ''),
    },
  };
}
