/*
 * Shows the result count on the left and the control for order and layout on the right. The layout
 * props are renamed for ViewType, and the remaining sort props pass through to it untouched, so a
 * new field in the hook's sort object reaches ViewType without a change here.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { ViewType } from '@/adverts/viewType/ViewType';
import { UniqTestIdEnum } from '@/components/testIds';
import { Subtitle1 } from '@/components/text/Typography';
import { numberFormat } from '@/i18n/i18n';
import type { useSearchResults } from './useSearchResults';

/** The number of results, and the button for their order and layout. */
export function Sorting({
  count,
  isPreviousData,
  isHorizontalViewType,
  setListViewType,
  ...search
}: ReturnType<typeof useSearchResults>['sort']) {
  // The empty View holds the left place while there is no count: with a single child,
  // space-between would move ViewType to the left. A count of 0 is still shown.
  return (
    <Row testID={UniqTestIdEnum.SEARCH.SEARCH_SORT}>
      {count === undefined ? <View /> : <Counter count={count} isPreviousData={isPreviousData} />}
      <ViewType isHorizontally={isHorizontalViewType} setHorizontally={setListViewType} {...search} />
    </Row>
  );
}

/**
 * Half transparent while the count belongs to the previous results. The status role lets screen
 * readers announce a new count without moving the focus.
 */
function Counter({ count, isPreviousData }: { count: number; isPreviousData: boolean }) {
  const { t } = useTranslation();
  // The count only selects the form of the noun. The number itself is formatted and rendered
  // separately.
  const noun = t('search_interval', { postProcess: 'interval', count });

  return (
    <Count role="status" weight="medium" style={{ opacity: isPreviousData ? 0.5 : 1 }}>
      {numberFormat(count)} {noun}
    </Count>
  );
}

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  height: 60px;
  padding: ${({ theme }) => theme.screenPadding};
`;

const Count = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;
