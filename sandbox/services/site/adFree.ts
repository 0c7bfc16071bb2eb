/*
 * Sells a 30-day subscription and keeps one record per account in `state.adFree`. The routes
 * change that record first and then build the shared `answer`, so the client sees the result of
 * its own request. Times are in seconds, and a record whose end has passed is treated as absent
 * rather than deleted.
 */
import { day, now } from '../../store/clock.ts';
import { onSale } from '../../store/sale.ts';
import type { Account, Seconds, State, Text } from '../../store/types.ts';
import { lei, transact } from '../../store/wallet.ts';
import { notEnoughMoney, type Routes, userRoute } from './route.ts';

const period = 30 * day;

/**
 * `Date` takes milliseconds, hence the factor of 1000.
 */
const dateText = (date: Seconds) =>
  new Date(date * 1000).toLocaleDateString('ro', { day: '2-digit', month: '2-digit', year: 'numeric' });

const running = ({ adFree }: State, { id }: Account) => {
  const subscription = adFree[id];
  return subscription && subscription.until > now() ? subscription : undefined;
};

const answer = (state: State, account: Account, lang: keyof Text) => {
  const subscription = running(state, account);
  // Rounded up, so 36 hours left count as 2 days.
  const daysLeft = subscription ? Math.ceil((subscription.until - now()) / day) : 0;
  return {
    json: {
      success: true,
      product_info: { price: lei(onSale(state).prices.adFree), duration: 30 },
      ...(subscription && {
        subscription: {
          activated_at_fmt: dateText(subscription.from),
          active_until_fmt: dateText(subscription.until),
          days_until_expire: daysLeft,
          days_until_expire_text: lang === 'ru' ? `${daysLeft} дн.` : `${daysLeft} zile`,
          is_active: !subscription.canceled,
          is_canceled: subscription.canceled,
        },
      }),
      date_from: dateText(now()),
      date_end: dateText(now() + period),
      cash: lei(state.wallets[account.id]?.balance ?? 0),
    },
  };
};

export const adFreeRoutes: Routes = {
  'GET /user/third-party-adv': userRoute(({ state, account, lang }) => answer(state, account, lang)),

  // resuming a subscription that is still paid for costs nothing
  'POST /user/third-party-adv': userRoute(({ state, account, lang }) => {
    // A canceled subscription still counts as running until its end, so this finds it and no
    // second payment is taken. An expired one is not found, and the purchase below overwrites its
    // record.
    const subscription = running(state, account);
    if (subscription) subscription.canceled = false;
    else if (transact(state, account.id, -onSale(state).prices.adFree, 'ad_block'))
      state.adFree[account.id] = { from: now(), until: now() + period, canceled: false };
    else return notEnoughMoney({ lang });
    return answer(state, account, lang);
  }),

  'DELETE /user/third-party-adv': userRoute(({ state, account, lang }) => {
    const subscription = running(state, account);
    // Canceling leaves `until` alone, so the days already paid for remain. With nothing running,
    // the request changes nothing and still succeeds.
    if (subscription) subscription.canceled = true;
    return answer(state, account, lang);
  }),
};
