/*
 * Shows the categories block of the home page under its title. The outer component calls the hook
 * and spreads the result into the view, which chooses between a skeleton and the loaded list.
 */
import type { RefObject } from 'react';
import type { View } from 'react-native';
import styled from 'styled-components/native';
import { SkeletonPreloader } from '@/components/skeletons/SkeletonPreloader';
import { FailedBlock } from '@/components/states/FailedBlock';
import { BlockTitle } from '../BlockTitle';
import { CategoriesList } from './CategoriesList';
import { useHomeCategories } from './useHomeCategories';

/** With the ref the tour measures the loaded block. The copy that the tour draws over it has none. */
type CategoriesRef = { categoriesRef?: RefObject<View | null> };

export function HomeCategories({ categoriesRef }: CategoriesRef) {
  return <CategoriesView categoriesRef={categoriesRef} {...useHomeCategories()} />;
}

function CategoriesView({
  categoriesRef,
  loading,
  error,
  retry,
  ...list
}: CategoriesRef & ReturnType<typeof useHomeCategories>) {
  const title = (
    <TitleRow>
      <BlockTitle text="categories" />
    </TitleRow>
  );

  // An empty list is treated like one still loading, so the skeleton stays. After an error the
  // failure block with its retry appears below it.
  if (loading || !list.categories.length) {
    return (
      <Block>
        {title}
        <Indented>
          <SkeletonPreloader type="category" count={5} />
        </Indented>
        {error && <FailedBlock error={error} retry={retry} />}
      </Block>
    );
  }

  // Only this branch takes the ref, so it stays null until there are categories to measure.
  // Without collapsable={false} Android may drop a plain wrapper View from the native tree, and
  // measuring it would fail.
  return (
    <Block ref={categoriesRef} collapsable={false}>
      {title}
      <CategoriesList {...list} />
    </Block>
  );
}

const Block = styled.View``;

const TitleRow = styled.View`
  padding: 16px 15px 8px;
`;

const Indented = styled.View`
  padding-left: 16px;
`;
