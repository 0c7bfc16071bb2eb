import { useCallback, useState } from 'react';
import type { FlowParams } from '@/config/screenParams';
import { adsMultiActionIds, removeAdMultiActionId } from '@/state/paidServices';

/**
 * The adverts that a paid flow is for. They are taken once, when it opens: above it another advert's menu may be opened,
 * which selects that one, and then a press would pay for an advert that isn't shown.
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
