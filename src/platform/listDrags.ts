import type { FlatList } from 'react-native';

export type DragListener = {
  onBegin: () => void;
  /** `offset` is how far the list has scrolled. */
  onEnd: (offset: number) => void;
};

/** Phones report drags by the list's own events. */
export const onHorizontalDrag = (_list: FlatList | null, _listener: DragListener) => () => {};
