import { type ReactiveVar, useReactiveVar } from '@apollo/client';
import { useCallback, useEffect, useState } from 'react';
import { useEffectEvent } from '@/platform/useEffectEvent';

const toggled = <Id>(ids: Id[], id: Id) =>
  ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id];

/** The selected rows of a list, in the order of their selection. `mode` is true while rows can be selected. */
export function useSelection<Id>(mode: ReactiveVar<boolean>) {
  const isSelecting = useReactiveVar(mode);
  const [ids, setIds] = useState<Id[]>([]);

  useEffect(() => {
    if (!isSelecting) setIds((current) => (current.length ? [] : current));
  }, [isSelecting]);

  const toggle = useCallback((id: Id) => setIds((current) => toggled(current, id)), []);
  const end = useCallback(() => {
    mode(false);
  }, [mode]);
  /** For a long press: starts the selection with this row, or ends it. */
  const startOrEnd = useCallback(
    (id: Id) => {
      if (!mode()) setIds([id]);
      mode(!mode());
    },
    [mode],
  );

  /** Deselects deleted rows. Ends the selection if no row is left in it. */
  const drop = useEffectEvent((gone: readonly Id[]) => {
    const left = ids.filter((id) => !gone.includes(id));
    setIds(left);
    if (ids.length && !left.length) end();
  });

  return { isSelecting, ids, toggle, end, startOrEnd, drop };
}
