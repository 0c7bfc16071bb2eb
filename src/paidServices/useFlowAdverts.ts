import { useCallback, useState } from 'react';
import { adsMultiActionIds, removeAdMultiActionId } from '@/state/paidServices';

/** What the first screen of a flow hands to its confirmation. */
export type FlowParams = {
  adIds?: string[];
  /** Told of each advert whose card was taken away. */
  onRemoveAdvert?: (id: string) => void;
};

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
