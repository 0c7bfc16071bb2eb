import { prices } from '../../catalogue/products.ts';
import { recordEvent, renew, republish, setAutoRepublish } from '../../store/adverts.ts';
import type { Advert, Schedule } from '../../store/types.ts';
import type { Context, Resolvers } from './context.ts';
import { ownAdvert, ownAdverts } from './ownAdvert.ts';
import { pay } from './payment.ts';

type Id = { input?: { id?: string } };
type Ids = { input?: { ids?: string[] } };

/** The money comes first, so that a refusal leaves the advert as it was. */
function payAndRepublish(context: Context, advert: Advert) {
  const transactionInfo = pay(context, advert, prices.republish, 'republish');
  republish(context.state, advert);
  return { ad: advert, transactionInfo };
}

export const publicationResolvers: Resolvers = {
  Mutation: {
    publish(_, { input }: Id, context) {
      const advert = ownAdvert(context, input?.id);
      const transactionInfo = pay(context, advert, prices.publish, 'publish');
      advert.state = 'AD_STATE_PUBLIC';
      renew(advert);
      recordEvent(context.state, advert, 'AD_PAY');
      return { adWithTransaction: { ad: advert, transactionInfo } };
    },
    republish: (_, { input }: Id, context) => ({
      adWithTransaction: payAndRepublish(context, ownAdvert(context, input?.id)),
    }),
    republishAds: (_, { input }: Ids, context) => ({
      adsWithTransactions: ownAdverts(context, input?.ids).map((advert) => payAndRepublish(context, advert)),
    }),
    startAutoRepublishAds(
      _,
      { input }: { input?: { ids?: string[]; autoRepublishSchedule?: Schedule } },
      context,
    ) {
      const ads = ownAdverts(context, input?.ids);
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
      for (const advert of ads) setAutoRepublish(context.state, advert, null);
      return { ads };
    },
  },
};
