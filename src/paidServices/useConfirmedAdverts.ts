import type { FlowParams } from '@/config/screenParams';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { useFlowAdverts } from './useFlowAdverts';
import { useMultiActionData } from './useMultiActionData';

type Options = Omit<Parameters<typeof useMultiActionData>[0], 'adsIds'> & {
  flow?: FlowParams;
  /** How many screens the flow has: they close together when its last advert is removed. */
  screens?: number;
};

/** The data for the last step of a paid flow. Each advert has a card that can be removed. */
export function useConfirmedAdverts({ flow, screens, ...options }: Options) {
  const { ids, removeAdvert } = useFlowAdverts(flow);
  const data = useMultiActionData({ adsIds: ids, ...options });
  const leaveScreen = useLeaveScreen();

  const deleteCardItem = (id: string) => {
    if (data.ads.length === 1) leaveScreen(undefined, screens);
    else removeAdvert(id);
  };

  return { ...data, removeAdvert, deleteCardItem };
}
