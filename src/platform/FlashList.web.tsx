import {
  type FlashListProps,
  type FlashListRef,
  FlashList as LibraryList,
  useFlashListContext,
} from '@shopify/flash-list';
import { type Ref, type RefObject, useLayoutEffect } from 'react';
import { View, type ViewProps } from 'react-native';
import { showsRow } from './cellOrder.web';

type CellProps = ViewProps & { index: number; ref: RefObject<View | null> };

function Cell({ index, ref, ...props }: CellProps) {
  const list = useFlashListContext()?.getRef();

  useLayoutEffect(() => {
    if (!list) return;
    const { data, keyExtractor } = list.props;
    const key = keyExtractor?.(data![index], index) ?? String(index);
    showsRow(ref.current as unknown as Element, { index, key }, () => list.computeVisibleIndices());
  });

  return <View {...props} ref={ref} />;
}

type Props<Row> = FlashListProps<Row> & { ref?: Ref<FlashListRef<Row>> };

/**
 * The library uses cells again for other rows, and leaves them where they stand in the document, by which the Tab key and
 * screen readers go. Here they stand in the order of their rows, and none takes the focus along to another row.
 */
export const FlashList = <Row,>(props: Props<Row>) => <LibraryList {...props} CellRendererComponent={Cell} />;
