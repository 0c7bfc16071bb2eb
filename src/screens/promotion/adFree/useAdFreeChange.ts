import { useApolloClient, useMutation } from '@apollo/client';
import { useTranslation } from 'react-i18next';
import { BUY_BLOCK_ADS_STATUS, REMOVE_BLOCK_ADS_STATUS } from '@/api/rest/adFree';
import { GET_AD } from '@/api/rest/ads';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useWishes } from '@/paidServices/wishes/useWishes';
import { useAuth } from '@/platform/account/auth';
import { useScreenParams } from '@/routes/useScreenParams';

/** Buys or resumes the subscription, or disables it; the screen stays, and reads what stands then. */
export function useAdFreeChange(readAnew: () => Promise<unknown>) {
  const { language: lang } = useTranslation().i18n;
  const client = useApolloClient();
  // of an advert whose record tells whether it shows banners
  const { id } = useScreenParams(ScreenNamesEnum.BLOCK_ADS);
  const [buy] = useMutation(BUY_BLOCK_ADS_STATUS);
  const [remove] = useMutation(REMOVE_BLOCK_ADS_STATUS);
  // it belongs to the whole account
  const ids = [useAuth().currentUser?.id ?? ''];
  const { wish, isBusy, isLate } = useWishes({ product: 'adFree', ids, readAnew });

  const change = (isWanted: boolean) =>
    wish({
      kind: isWanted ? 'adFree' : 'adFreeEnd',
      ids,
      before: undefined,
      news: 'changed_ads_block_status',
      send: async (context) => {
        if (isWanted) return (await buy({ context })).data?.buyBlockAdsStatus.success;
        return (await remove({ context })).data?.removeBlockAdsStatus.success;
      },
      onDone: () => {
        if (!id) return;
        const record = { query: GET_AD, variables: { id, lang }, fetchPolicy: 'network-only' } as const;
        client.query(record).catch(() => {});
      },
    });

  return { change, isBusy, isLate };
}
