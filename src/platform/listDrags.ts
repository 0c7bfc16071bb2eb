import type { FlatList } from 'react-native';

export type DragListener = {
  onBegin: () => void;
  /** `offset` is how far the list has scrolled. */
  onEnd: (offset: number) => void;
};

/** Phones tell of drags through the list's own events. */
export const onHorizontalDrag = (_list: FlatList | null, _listener: DragListener) => () => {};
