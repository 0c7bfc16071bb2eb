import { IS_IOS } from '@/config/device';
import { settings } from '@/platform/settings';

const PLATON_ID = 67;
const PAYNET_ID = IS_IOS ? 135 : 142;

type Payment = {
  /** "" for a new card. */
  cardId: string;
  /** The payment provider that has saved the card. */
  cardType: string;
  cardAmount: number;
  email: string;
  lang: string;
  token: string;
  isDark: boolean;
  isPaynetOn: boolean;
};

const encoded = (value: string | number) => encodeURIComponent(value).replaceAll('%40', '@');

/** The address of the payment page. It expects these fields in this order, also empty ones, each followed by "&". */
export function paymentAddress(payment: Payment) {
  const { cardId, cardType, cardAmount, email, lang, token, isDark, isPaynetOn } = payment;
  const fields = {
    rc_token_id: cardId,
    platon_rc_token_id: cardId,
    platon_request_type: cardId ? 'token' : 'get_token_ad_pay',
    formid: isDark ? 'dark' : '',
    lang,
    token,
    action: 'payment',
    income_provider_id: cardType !== 'platon' && isPaynetOn ? PAYNET_ID : PLATON_ID,
    amount: cardAmount,
    income_amount: cardAmount,
    email,
  };
  const query = Object.entries(fields).map(([name, value]) => `${name}=${encoded(value)}&`);
  return `${settings.ACCOUNT_URL}/wallet/visa_payment?${query.join('')}`;
}

const SUCCESS = '/wallet_success';

/**
 * Whether this address reports a successful payment. A bank's page may have the success address in its query, which
 * doesn't count.
 */
export function isPaid(address: string) {
  const [path = ''] = address.split(/[?#]/);
  return (
    path.includes(SUCCESS) || (address.startsWith(`${settings.ACCOUNT_URL}/`) && address.includes(SUCCESS))
  );
}
