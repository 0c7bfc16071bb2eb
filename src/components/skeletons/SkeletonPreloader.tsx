/*
 * Chooses a placeholder by `type` and repeats it in a container that fits: a row that scrolls
 * sideways for blog posts and categories, a list or a wrapping grid for adverts. The number of
 * copies starts small and grows in a later render, while `ad-screen` is a single placeholder that
 * ignores `count` and `orientation`.
 */
import { memo, type ReactElement, useDeferredValue } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { SkeletonAdScreen } from './SkeletonAdScreen';
import { SkeletonBlogHomeItem } from './SkeletonBlogHomeItem';
import { SkeletonCategoriesHorizontal } from './SkeletonCategoriesHorizontal';
import { SkeletonHorizontalAd } from './SkeletonHorizontalAd';
import { SkeletonVerticalAd } from './SkeletonVerticalAd';

type SkeletonPreloaderProps = {
  type: 'blog' | 'category' | 'ad-screen' | 'ad';
  orientation?: 'horizontal' | 'vertical';
  count?: number;
};

/**
 * `draw` has to set the `key` itself, as its results go straight into an array of children.
 */
const repeat = (count: number, draw: (position: number) => ReactElement) =>
  Array.from({ length: count }, (_, position) => draw(position));

/** More than a phone shows at once. */
const MAX_VISIBLE = 6;

/** Renders the skeletons below the fold with lower priority: often the content is loaded before. */
export const SkeletonPreloader = memo(function SkeletonPreloader({
  type,
  orientation = 'horizontal',
  count: wanted = 10,
}: SkeletonPreloaderProps) {
  // With the default of 10, the first render draws 6 and a deferred one all 10. With 3 wanted,
  // both values are 3 and nothing is added later.
  const count = useDeferredValue(wanted, Math.min(wanted, MAX_VISIBLE));

  switch (type) {
    case 'blog':
      return (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={{ paddingLeft: 16 }}
          testID="skeleton-blog"
        >
          {repeat(count, (position) => (
            <SkeletonBlogHomeItem key={`skeleton-blog-${position}`} />
          ))}
        </ScrollView>
      );

    case 'category':
      return (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} testID="skeleton-category">
          {repeat(count, (position) => (
            <SkeletonCategoriesHorizontal key={`skeleton-category-${position}`} position={position} />
          ))}
        </ScrollView>
      );

    case 'ad-screen':
      return <SkeletonAdScreen />;

    // Takes `ad`, the only type without a case of its own, and the only one that heeds
    // `orientation`.
    default: {
      const Skeleton = orientation === 'vertical' ? SkeletonVerticalAd : SkeletonHorizontalAd;
      return (
        <Adverts $orientation={orientation} testID={`skeleton-ad-${orientation}`}>
          {repeat(count, (position) => (
            <Skeleton key={`skeleton-ad-${position}`} />
          ))}
        </Adverts>
      );
    }
  }
});

/**
 * Vertical cards are a little narrower than half of the list, so two fit in a row and
 * `space-between` puts the rest of the width between them.
 */
const Adverts = styled.View<{ $orientation: 'horizontal' | 'vertical' }>`
  ${({ $orientation }) =>
    $orientation === 'vertical'
      ? 'flex-flow: row wrap; justify-content: space-between;'
      : 'flex-direction: column;'}
`;
