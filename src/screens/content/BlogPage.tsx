/*
 * Lists the blog's articles in the app's language, page by page. The Apollo query loads them,
 * `useCachedPages` turns its result into a list with the help of `rowsOf` and `idOf`, and
 * `PagedList` draws that list and its loading and empty states.
 */
import { useQuery } from '@apollo/client';
import { useTranslation } from 'react-i18next';
import { type BlogItem, GET_CONTENT_LIST } from '@/api/rest/blog';
import { PagedList } from '@/components/list/PagedList';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { HostsName } from '@/config/backends';
import { PARENT_PROJECT_ID, PROJECT_ID } from '@/config/services';
import { useCachedPages } from '@/hooks/pagedLists/useCachedPages';
import { BlogElementList } from './BlogElementList';

/**
 * This function and the two below stand outside the component, so they stay the same between
 * renders and don't make the list's rows look changed.
 */
const drawArticle = (blog: BlogItem) => <BlogElementList blog={blog} />;
/**
 * The same id serves the paging and the row keys, so both agree on which article is which.
 */
const idOf = ({ id }: BlogItem) => id;
/**
 * A null `contents` counts as a page without rows.
 */
const rowsOf = ({ contents }: { contents: BlogItem[] | null }) => contents ?? [];

/** The marketplace's blog, the newest article first. */
export function BlogPage() {
  // The language is one of the query's variables, so switching it loads the articles in the new
  // language.
  const { language } = useTranslation().i18n;
  const query = useQuery(GET_CONTENT_LIST, {
    variables: { projectId: PROJECT_ID, parentId: PARENT_PROJECT_ID, lang: language },
    context: { host: HostsName.default, needs: 'contents' },
  });
  const list = useCachedPages(query, { rowsOf, idOf });

  return (
    <SafeAreaViewContainer>
      <Header pageTitle="blog" />
      <PagedList
        list={list}
        renderRow={drawArticle}
        keyOf={idOf}
        margin={0}
        gap={26}
        topRoom={16}
        threshold={0.5}
        skeletons={<LoadingIndicator size="large" />}
        loadingFooter={<LoadingIndicator size="small" />}
        emptyText="error"
        emptyTextWidth={120}
      />
    </SafeAreaViewContainer>
  );
}
