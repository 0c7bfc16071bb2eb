/*
 * Charges for publishing and republishing adverts and switches automatic republishing on or off.
 * Each mutation first gets its adverts through `ownAdvert` or `ownAdverts`, then changes those
 * objects in place and returns them. The single and the bulk republish share `payAndRepublish`, so
 * both follow the same order: state check, balance check, payment.
 */
import {
  canAutoRepublish,
  canRepublish,
  recordEvent,
  renew,
  republish,
  setAutoRepublish,
} from '../../store/adverts.ts';
import { onSale } from '../../store/sale.ts';
import type { Advert, Schedule } from '../../store/types.ts';
import { type Context, type Resolvers, refuse } from './context.ts';
import { ownAdvert, ownAdverts } from './ownAdvert.ts';
import { notEnoughMoney, pay } from './payment.ts';

type Id = { input?: { id?: string } };
type Ids = { input?: { ids?: string[] } };

/** Republishes all adverts or none: checks everything before it takes money. */
function payAndRepublish(context: Context, adverts: Advert[]) {
  const { republish: price } = onSale(context.state).prices;
  if (!adverts.every(canRepublish)) throw refuse('not_active');
  // The first advert's owner pays for the whole list, so all adverts must have one owner. A
  // missing wallet counts as 0. An empty list passes, because 0 < 0 is false, and gives an empty
  // result.
  const balance = context.state.wallets[adverts[0]?.ownerId ?? '']?.balance ?? 0;
  if (balance < adverts.length * price) throw notEnoughMoney();
  return adverts.map((advert) => {
    const transactionInfo = pay(context, advert, price, 'republish');
    republish(context.state, advert);
    return { ad: advert, transactionInfo };
  });
}

export const publicationResolvers: Resolvers = {
  Mutation: {
    publish(_, { input }: Id, context) {
      const advert = ownAdvert(context, input?.id);
      // Payment comes before the state change, so if `pay` throws, the advert stays as it was.
      const transactionInfo = pay(context, advert, onSale(context.state).prices.publish, 'publish');
      advert.state = 'AD_STATE_PUBLIC';
      renew(advert);
      recordEvent(context.state, advert, 'AD_PAY');
      return { adWithTransaction: { ad: advert, transactionInfo } };
    },
    republish: (_, { input }: Id, context) => ({
      adWithTransaction: payAndRepublish(context, [ownAdvert(context, input?.id)])[0],
    }),
    republishAds: (_, { input }: Ids, context) => ({
      adsWithTransactions: payAndRepublish(context, ownAdverts(context, input?.ids)),
    }),
    startAutoRepublishAds(
      _,
      { input }: { input?: { ids?: string[]; autoRepublishSchedule?: Schedule } },
      context,
    ) {
      const ads = ownAdverts(context, input?.ids);
      if (!ads.every(canAutoRepublish)) throw refuse('not_active');
      // Without a schedule in the input, each advert keeps its own earlier one.
      for (const advert of ads)
        setAutoRepublish(
          context.state,
          advert,
          input?.autoRepublishSchedule ?? advert.autoRepublish.schedule,
        );
      return { ads };
    },
    stopAutoRepublishAds(_, { input }: Ids, context) {
      const ads = ownAdverts(context, input?.ids);
      // A null schedule switches it off. There is no `canAutoRepublish` check, so adverts that no
      // longer qualify can still be stopped.
      for (const advert of ads) setAutoRepublish(context.state, advert, null);
      return { ads };
    },
  },
};
