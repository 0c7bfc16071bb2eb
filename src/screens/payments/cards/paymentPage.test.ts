/*
 * Checks the query of the payment page, the choice of the provider and which addresses count as a
 * success. The payment cases start from one payment with a new card and change just the fields
 * they are about.
 */
import { settings } from '@/platform/settings';
import { isPaid, paymentAddress } from './paymentPage';

const newCard = {
  ...{ cardId: '', cardType: '', cardAmount: 50, email: 'ana@mail.md' },
  ...{ lang: 'ro', token: 't1', isDark: false, isPaynetOn: false },
};
/**
 * Encoded values can't contain another question mark, so the split loses nothing of the query.
 */
const fieldsOf = (payment: Partial<typeof newCard>) =>
  paymentAddress({ ...newCard, ...payment }).split('?')[1];

test('the payment page gets its fields in order, and no value can add a field', () => {
  expect(fieldsOf({})).toBe(
    'rc_token_id=&platon_rc_token_id=&platon_request_type=get_token_ad_pay&formid=&lang=ro&token=t1&' +
      'action=payment&income_provider_id=67&amount=50&income_amount=50&email=ana@mail.md&',
  );
  // An unencoded "&" in the card's id would start a field of its own, and "#" would end the query.
  expect(fieldsOf({ cardId: 'a+b&c#d', cardAmount: 12.5, isDark: true })).toMatch(
    /^rc_token_id=a%2Bb%26c%23d&platon_rc_token_id=a%2Bb%26c%23d&platon_request_type=token&formid=dark&.*amount=12.5&income_amount=12.5&/,
  );
});

// The 142 holds where IS_IOS is false; iOS has 135.
test.each([
  ['a new card', { isPaynetOn: true }, 142],
  ["another provider's card", { isPaynetOn: true, cardId: '1', cardType: 'maib' }, 142],
  ["the first provider's card", { isPaynetOn: true, cardId: '1', cardType: 'platon' }, 67],
  ['any card without the other provider', { cardId: '1', cardType: 'maib' }, 67],
])('%s is paid at its provider', (_, payment, provider) => {
  expect(fieldsOf(payment)).toContain(`income_provider_id=${provider}&`);
});

// The second case counts through its query, since the page is on the account service; the fourth
// has the same text in a bank's query and doesn't.
test.each([
  [`${settings.ACCOUNT_URL}/wallet/wallet_success`, true],
  [`${settings.ACCOUNT_URL}/wallet/result?to=/wallet_success`, true],
  ['https://bank.example/wallet_success', true],
  [`https://bank.example/3ds?back=${settings.ACCOUNT_URL}/wallet/wallet_success`, false],
  [`${settings.ACCOUNT_URL}/wallet/visa_payment`, false],
])('%s: paid %s', (address, paid) => {
  expect(isPaid(address)).toBe(paid);
});
