/*
 * Shows an information page as HTML in colours that suit the theme. `useContentPage` loads the
 * HTML, and `useAnchors` supplies the refs, the element store and the link handler that make
 * sections reachable. If the page is opened with an anchor, the first layout of the content
 * triggers one jump to it.
 */
import { useContext, useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { HtmlContent } from '@/components/text/HtmlContent';
import { UserPreferenciesContext } from '@/state/contexts';
import { AnchorsContext, anchorRenderers, baseUrl, useAnchors } from './useAnchors';
import { useContentPage } from './useContentPage';

const LINK_COLOR_ON_LIGHT = '#005cc3';
/**
 * The page's padding and the HTML's width both depend on it: a window 400 wide leaves 400 - 2 * 16
 * = 368.
 */
const SIDE_SPACE = 16;

type Props = { projectId: string; language: string; path: string; anchor?: string };

/** An information page of the content service, opened at a section when `anchor` names one. */
export function ContentPage({ projectId, language, path, anchor }: Props) {
  const { colors } = useTheme();
  const { width } = useWindowDimensions();
  const { isDarkMode } = useContext(UserPreferenciesContext);
  const { html, error, refetch } = useContentPage(projectId, language, path);
  const { scroll, content, elements, scrollTo, openLink } = useAnchors();
  // A ref and not state, as the jump needs no new render.
  const isAtAnchor = useRef(false);

  // Here an error wins even if HTML is present.
  if (error) return <ErrorPage error={error} refetch={refetch} />;
  // Compared with `undefined`, so a page with empty HTML is drawn empty instead of loading
  // forever.
  if (html === undefined) return <LoadingIndicator size="large" />;

  // Runs with each change of the content's size, because the sections have no position before the
  // layout.
  const goToAnchor = () => {
    // Pictures that load later change the size again. Without the flag, each of them would throw
    // the reader back to the anchor.
    if (!anchor || isAtAnchor.current) return;
    isAtAnchor.current = true;
    scrollTo(anchor, false);
  };

  // Shared by the tag and class styles below. The page's own `color` and `fontSize` are ignored
  // there, so that these values decide and the text stays readable in both themes.
  const text = { color: colors.labelColor1 };
  // the light theme's colour would be unreadable on a dark page
  const link = { color: isDarkMode ? colors.blue : LINK_COLOR_ON_LIGHT };

  return (
    <AnchorsContext.Provider value={elements}>
      <Page ref={scroll} onContentSizeChange={goToAnchor}>
        <View ref={content}>
          <HtmlContent
            html={html}
            contentWidth={width - 2 * SIDE_SPACE}
            baseUrl={baseUrl}
            onLinkPress={openLink}
            renderers={anchorRenderers}
            ignoredStyles={['color', 'fontSize']}
            tagsStyles={{
              a: { fontSize: 18, ...link },
              p: { fontSize: 18, lineHeight: 27, ...text },
            }}
            classesStyles={{
              pages__page__contents__list__item: link,
              pages__page__title: text,
              pages__page__children__child__title: text,
              pages__page__body: text,
              pages__page__children__child__body: text,
            }}
          />
        </View>
      </Page>
    </AnchorsContext.Provider>
  );
}

/**
 * `paddingBottom` overrides the general padding at the end of the page, giving 32 there instead of
 * 16.
 */
const Page = styled.ScrollView.attrs({
  contentContainerStyle: { padding: SIDE_SPACE, paddingBottom: 32 },
})`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.background3};
`;
