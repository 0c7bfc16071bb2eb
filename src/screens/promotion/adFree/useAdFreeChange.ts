import { useApolloClient, useMutation } from '@apollo/client';
import { useTranslation } from 'react-i18next';
import { unanswered } from '@/api/alertWhenOffline';
import {
  type AdFreeState,
  BUY_BLOCK_ADS_STATUS,
  GET_BLOCK_ADS_INFO,
  REMOVE_BLOCK_ADS_STATUS,
} from '@/api/rest/adFree';
import { GET_AD } from '@/api/rest/ads';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useOneRequest } from '@/hooks/useOneRequest';
import { payOnce } from '@/paidServices/payOnce';
import { refreshWallet } from '@/paidServices/refreshWallet';
import { useAuth } from '@/platform/account/auth';
import { showAlert } from '@/platform/alert';
import { useScreenParams } from '@/routes/useScreenParams';

const isOn = (state?: AdFreeState | null) => !!state?.subscription && !state.subscription.isCanceled;

/** Buys or resumes the subscription, or disables it; the screen stays. */
export function useAdFreeChange() {
  const { t, i18n } = useTranslation();
  const client = useApolloClient();
  // stands where other services name their adverts: this one belongs to the whole account
  const account = useAuth().currentUser?.id ?? '';
  // of an advert whose record tells whether it shows banners
  const { id } = useScreenParams(ScreenNamesEnum.BLOCK_ADS);
  const [buy] = useMutation(BUY_BLOCK_ADS_STATUS);
  const [remove] = useMutation(REMOVE_BLOCK_ADS_STATUS);
  const { run, isRunning } = useOneRequest();

  const lang = i18n.language;
  const info = { query: GET_BLOCK_ADS_INFO, variables: { lang } };
  const askAnew = async () => {
    const { data } = await client.query({ ...info, fetchPolicy: 'no-cache' });
    if (!data.blockAdsInfo?.productInfo) throw unanswered();
    client.writeQuery({ ...info, data });
    return isOn(data.blockAdsInfo);
  };

  const turnOn = async () => {
    const state = (await buy()).data?.buyBlockAdsStatus;
    if (!state?.success) return null;
    // until the next answer, what has just been done would stand on the screen again
    client.writeQuery({ ...info, data: { blockAdsInfo: state } });
    return state;
  };
  const turnOff = async () => {
    if (!(await remove()).data?.removeBlockAdsStatus.success) return null;
    client.cache.updateQuery(info, (known) => {
      const { blockAdsInfo } = known ?? {};
      if (!blockAdsInfo?.subscription) return undefined;
      const subscription = { ...blockAdsInfo.subscription, isCanceled: true };
      return { blockAdsInfo: { ...blockAdsInfo, subscription } };
    });
    return true;
  };

  const change = async (wanted: boolean) => {
    const isDone = await run(() =>
      payOnce({
        service: wanted ? 'ad-free' : 'end of ad-free',
        adIds: [account],
        send: async () => (wanted ? turnOn() : turnOff()),
        findPaid: async () => ((await askAnew()) === wanted ? [account] : []),
      }),
    );
    askAnew().catch(() => {});
    if (!isDone) return;
    if (id) {
      const record = { query: GET_AD, variables: { id, lang }, fetchPolicy: 'network-only' } as const;
      client.query(record).catch(() => {});
    }
    refreshWallet(client);
    showAlert('', t('changed_ads_block_status'), [{ text: t('ok') }]);
  };

  return { change, isChanging: isRunning };
}
