import { useApolloClient, useMutation } from '@apollo/client';
import { useTranslation } from 'react-i18next';
import { refusalError } from '@/api/failures';
import { BUY_BLOCK_ADS_STATUS, REMOVE_BLOCK_ADS_STATUS } from '@/api/rest/adFree';
import { GET_AD } from '@/api/rest/ads';
import { ScreenNamesEnum } from '@/config/screenNames';
import type { PaymentContext } from '@/paidServices/actionQueue/sendActions';
import { useActionQueue } from '@/paidServices/actionQueue/useActionQueue';
import { fetchAdFree, fetchAdFreePrice } from '@/paidServices/adFree';
import { useAuth } from '@/platform/account/auth';
import { useScreenParams } from '@/routes/useScreenParams';

type Options = {
  /** The shown price in lei. */
  price: number;
  refresh: () => Promise<unknown>;
};

/** Buys, resumes or disables the subscription. The screen stays open and shows the result. */
export function useAdFreeChange({ price, refresh }: Options) {
  const { language: lang } = useTranslation().i18n;
  const client = useApolloClient();
  // the advert from which the screen was opened: its data tells whether it shows banners
  const { id } = useScreenParams(ScreenNamesEnum.BLOCK_ADS);
  const [buy] = useMutation(BUY_BLOCK_ADS_STATUS);
  const [remove] = useMutation(REMOVE_BLOCK_ADS_STATUS);
  // the subscription belongs to the account
  const ids = [useAuth().currentUser?.id ?? ''];
  const { enqueue, isBusy, isLate } = useActionQueue({ product: 'adFree', ids, refresh });

  const change = {
    ids,
    details: undefined,
    successText: 'changed_ads_block_status',
    onDone: () => {
      if (!id) return;
      const record = { query: GET_AD, variables: { id, lang }, fetchPolicy: 'network-only' } as const;
      client.query(record).catch(() => {});
    },
  } as const;
  const sendPurchase = async (context: PaymentContext) =>
    (await buy({ context })).data?.buyBlockAdsStatus.success;

  return {
    buy: () =>
      enqueue({
        ...change,
        kind: 'adFree',
        prices: { shown: [price], fetchCurrent: async () => [await fetchAdFreePrice(client)] },
        send: sendPurchase,
      }),
    resume: () =>
      enqueue({
        ...change,
        kind: 'adFreeResumption',
        check: async () => {
          // after the last paid day the same request would buy a new subscription
          if (!(await fetchAdFree(client))) throw refusalError('third_party_adv_unsubscribe');
        },
        send: sendPurchase,
      }),
    disable: () =>
      enqueue({
        ...change,
        kind: 'adFreeEnd',
        send: async (context) => (await remove({ context })).data?.removeBlockAdsStatus.success,
      }),
    isBusy,
    isLate,
  };
}
