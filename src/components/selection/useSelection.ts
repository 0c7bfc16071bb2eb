import { type ReactiveVar, useReactiveVar } from '@apollo/client';
import { useCallback, useEffect, useState } from 'react';
import { useEffectEvent } from '@/platform/useEffectEvent';

const toggled = <Id>(ids: Id[], id: Id) =>
  ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id];

/** The rows that somebody has chosen from a list, in that order, while `mode` is on: it ends with the mode. */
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
  /** A long press starts with its row chosen; once rows are being chosen it ends that. */
  const startOrEnd = useCallback(
    (id: Id) => {
      if (!mode()) setIds([id]);
      mode(!mode());
    },
    [mode],
  );

  /** What is gone can't be chosen; a choice of nothing else ends. */
  const drop = useEffectEvent((gone: readonly Id[]) => {
    const left = ids.filter((id) => !gone.includes(id));
    setIds(left);
    if (ids.length && !left.length) end();
  });

  return { isSelecting, ids, toggle, end, startOrEnd, drop };
}
