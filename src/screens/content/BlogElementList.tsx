/*
 * Draws one article as a pressable card: a cover, the facts, the title and the first lines of
 * text. Cover and text are both taken from the article's description, and a press opens the
 * article's own page by its url and id.
 */
import { useWindowDimensions } from 'react-native';
import styled from 'styled-components/native';
import type { BlogItem } from '@/api/rest/blog';
import { Pressable } from '@/components/Pressable';
import { RemoteImage } from '@/components/pictures/RemoteImage';
import { Body1, Headline6 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import { articleCover } from '@/config/utils/articleCover';
import { removeHtmlRegEx, removeQuotesCode } from '@/config/utils/htmlPatterns';
import { openRoute } from '@/routes/openRoute';
import { ArticleFacts } from './ArticleFacts';

/** An article in the list of the blog. */
export function BlogElementList({ blog }: { blog: BlogItem }) {
  // The cover's height follows the window: 360 wide gives 360 * 0.4 = 144, and a rotation redraws
  // it.
  const { width } = useWindowDimensions();
  const { id, url, title, description } = blog;
  // The picture is looked for in the long description, even when the intro supplies the text
  // below.
  const { cover } = articleCover(description?.long ?? '');
  // `||` makes an empty intro fall back to the long description as well, not only a missing one.
  // Without either, the text is empty, so the `replace` below has a string to work on.
  const text = description?.intro || description?.long || '';

  return (
    <Pressable
      isInList
      role="link"
      onPress={() => openRoute(ScreenNamesEnum.BLOG_ELEMENT, { url, itemId: id })}
    >
      <Cover source={cover} contentFit="cover" style={{ height: width * 0.4 }} />
      <Text>
        <ArticleFacts {...blog} />
        <Title weight="bold" numberOfLines={3}>
          {title?.long?.replace(removeQuotesCode, '"')}
        </Title>
        <Opening numberOfLines={3}>{text.replace(removeHtmlRegEx, '')}</Opening>
      </Text>
    </Pressable>
  );
}

/**
 * Has no height of its own: the card passes it as a style, since it depends on the window.
 */
const Cover = styled(RemoteImage)`
  width: 100%;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.systemFill1};
`;

const Text = styled.View`
  gap: 8px;
  padding: 8px 18px 0;
`;

const Title = styled(Headline6)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

/**
 * The long description may be a whole article; the limit of three lines where this is used keeps
 * the card short.
 */
const Opening = styled(Body1)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;
