import {
  type FlashListProps,
  type FlashListRef,
  FlashList as LibraryList,
  useFlashListContext,
} from '@shopify/flash-list';
import { type Ref, type RefObject, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { setCellRow } from './cellOrder.web';

type Size = Pick<Element, 'clientWidth' | 'clientHeight'>;

/**
 * For the list's measurements. A covered screen has no size in the browser: its cells report their last one, so that
 * the list keeps its scroll position.
 */
function sizeOf(cell: Element): Size {
  let size: Size = { clientWidth: 0, clientHeight: 0 };
  const measure = () => {
    const { clientWidth, clientHeight } = cell;
    if (clientWidth) size = { clientWidth, clientHeight };
    return size;
  };
  return {
    get clientWidth() {
      return measure().clientWidth;
    },
    get clientHeight() {
      return measure().clientHeight;
    },
  };
}

const elementIn = (view: RefObject<View | null>) => view.current as unknown as Element;

type CellProps = ViewProps & { index: number; ref: RefObject<Size | null> };

function Cell({ index, ref, ...props }: CellProps) {
  const list = useFlashListContext()?.getRef();
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => sizeOf(elementIn(view)), []);

  useLayoutEffect(() => {
    if (!list) return;
    const { data, keyExtractor } = list.props;
    const key = keyExtractor?.(data![index], index) ?? String(index);
    setCellRow(elementIn(view), { index, key }, () => list.computeVisibleIndices());
  });

  return <View {...props} ref={view} />;
}

type Props<Row> = FlashListProps<Row> & { ref?: Ref<FlashListRef<Row>> };

/**
 * The library reuses cells for other rows without moving them in the document, whose order the Tab key and screen
 * readers follow. Here cells are sorted like their rows, and a reused cell loses the focus.
 */
export const FlashList = <Row,>(props: Props<Row>) => <LibraryList {...props} CellRendererComponent={Cell} />;
