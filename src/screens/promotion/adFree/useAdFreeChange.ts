import { useApolloClient, useMutation } from '@apollo/client';
import { useTranslation } from 'react-i18next';
import { refusal } from '@/api/alertWhenOffline';
import { BUY_BLOCK_ADS_STATUS, REMOVE_BLOCK_ADS_STATUS } from '@/api/rest/adFree';
import { GET_AD } from '@/api/rest/ads';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useActionQueue } from '@/paidServices/actionQueue/useActionQueue';
import { askAdFree } from '@/paidServices/adFree';
import { useAuth } from '@/platform/account/auth';
import { useScreenParams } from '@/routes/useScreenParams';

type Change = 'buy' | 'resume' | 'disable';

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
  const { enqueue, isBusy, isLate } = useActionQueue({ product: 'adFree', ids, readAnew });

  const change = (wanted: Change) =>
    enqueue({
      kind: wanted === 'disable' ? 'adFreeEnd' : 'adFree',
      ids,
      details: undefined,
      successText: 'changed_ads_block_status',
      check: async () => {
        // its days may have run out since: then the same request would buy new ones unasked
        if (wanted === 'resume' && !(await askAdFree(client))) throw refusal('third_party_adv_unsubscribe');
      },
      send: async (context) => {
        if (wanted === 'disable') return (await remove({ context })).data?.removeBlockAdsStatus.success;
        return (await buy({ context })).data?.buyBlockAdsStatus.success;
      },
      onDone: () => {
        if (!id) return;
        const record = { query: GET_AD, variables: { id, lang }, fetchPolicy: 'network-only' } as const;
        client.query(record).catch(() => {});
      },
    });

  return { change, isBusy, isLate };
}
