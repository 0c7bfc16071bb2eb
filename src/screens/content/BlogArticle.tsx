/*
 * Shows one blog article under a header that reacts to scrolling. `useBlogArticle` supplies the
 * article for the route's parameters, `useHidingHeader` links the scroll events to the header
 * layer, and `useAnchors` ties the links in the article's HTML to the scroll view. Until there is
 * an article, the page shows an indicator, an error with a retry, or an empty page.
 */
import { useWindowDimensions, View } from 'react-native';
import styled from 'styled-components/native';
import { isMissingData } from '@/api/client/requiredDataLink';
import { ShareButton } from '@/components/buttons/ShareButton';
import { RemoteImage } from '@/components/pictures/RemoteImage';
import Header from '@/components/screen/Header';
import { HeaderLayer } from '@/components/screen/HeaderLayer';
import { PageBackgroundScrollView } from '@/components/screen/PageBackgroundScrollView';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import EmptyPage from '@/components/states/EmptyPage';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { HtmlContent } from '@/components/text/HtmlContent';
import { Headline6 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useHidingHeader } from '@/hooks/useHidingHeader';
import { useScreenParams } from '@/routes/useScreenParams';
import { ArticleFacts } from './ArticleFacts';
import { AnchorsContext, anchorRenderers, baseUrl, useAnchors } from './useAnchors';
import { useBlogArticle } from './useBlogArticle';

/**
 * Used for the text's padding and for the width of the HTML, which have to agree: on a window 360
 * wide the HTML gets 360 - 2 * 16 = 328.
 */
const SIDE_SPACE = 16;
/**
 * Sets both the cover's height and the distance given to `useHidingHeader`, so the header keeps to
 * the picture's size if this changes.
 */
const COVER_HEIGHT = 148;

/** One article of the blog. */
export function BlogElementPage() {
  const { article, loading, error, refetch } = useBlogArticle(useScreenParams(ScreenNamesEnum.BLOG_ELEMENT));
  const { width } = useWindowDimensions();
  const { onScroll, header } = useHidingHeader(COVER_HEIGHT);
  // All hooks run before the early returns below, as React needs the same hooks in each render.
  // The two refs stay empty until the article is drawn.
  const { scroll, content, elements, openLink } = useAnchors();

  if (loading) return <LoadingIndicator size="large" />;
  // An article that is already there wins over an error. Without one, a retry is offered only if
  // it may help: missing data, or an answer with neither article nor error, leads to the empty
  // page.
  if (!article)
    return (
      <SafeAreaViewContainer>
        <Header pageTitle="blog" />
        {error && !isMissingData(error) ? (
          <ErrorPage error={error} refetch={refetch} />
        ) : (
          <EmptyPage text="error" maxWidth={120} />
        )}
      </SafeAreaViewContainer>
    );

  // `scroll`, `content`, `elements` and `openLink` must come from the same `useAnchors` call, as
  // they work together: the refs mark the scroll view and the view around its content, and the
  // provider hands `elements` to the renderers inside the HTML.
  return (
    <SafeAreaViewContainer>
      <HeaderLayer {...header}>
        <Header transparent>
          <ShareButton icon="share" withBg onPress={article.share} />
        </Header>
      </HeaderLayer>
      <PageBackgroundScrollView
        ref={scroll}
        onScroll={onScroll}
        scrollEventThrottle={200}
        testID="blog-article"
      >
        <View ref={content}>
          <Cover source={article.cover} contentFit="cover" />
          <Text>
            <ArticleFacts {...article.content} />
            <Title role="heading" weight="bold" numberOfLines={3}>
              {article.title}
            </Title>
            <AnchorsContext.Provider value={elements}>
              <HtmlContent
                html={article.body}
                contentWidth={width - 2 * SIDE_SPACE}
                baseUrl={baseUrl}
                onLinkPress={openLink}
                renderers={anchorRenderers}
              />
            </AnchorsContext.Provider>
          </Text>
        </View>
      </PageBackgroundScrollView>
    </SafeAreaViewContainer>
  );
}

/**
 * The fixed height keeps the text from jumping when the picture arrives, and the colour fills the
 * place until then.
 */
const Cover = styled(RemoteImage)`
  width: 100%;
  height: ${COVER_HEIGHT}px;
  background-color: ${({ theme }) => theme.colors.systemFill1};
`;

const Text = styled.View`
  padding: 12px ${SIDE_SPACE}px 32px;
`;

const Title = styled(Headline6)`
  margin-top: 8px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
