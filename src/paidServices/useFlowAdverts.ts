import { useCallback, useState } from 'react';
import type { FlowParams } from '@/config/screenParams';
import { adsMultiActionIds, removeAdMultiActionId } from '@/state/paidServices';

/**
 * The adverts of a paid flow. They are read once, when the flow opens: the menu of another advert, opened above it,
 * changes the selection, and the next press would pay for an advert that isn't shown.
 */
export function useFlowAdverts({ adIds, onRemoveAdvert }: FlowParams = {}) {
  const [ids, setIds] = useState(() => adIds ?? adsMultiActionIds());

  const removeAdvert = useCallback(
    (id: string) => {
      setIds((current) => current.filter((other) => other !== id));
      removeAdMultiActionId(id);
      onRemoveAdvert?.(id);
    },
    [onRemoveAdvert],
  );

  return { ids, removeAdvert };
}
