/*
 * Shows packages and sells, stops or changes them for the signed-in user's adverts. Each mutation
 * first gets the advert through ownAdvert, then changes it in the shared state. Buying anew and
 * paying for a waiting package both end in `buy`, which charges the wallet before it touches the
 * advert. Offers come from onSale, so the price taken is the one on sale at that moment.
 */
import { labelByNumber, type PackageOffer } from '../../catalogue/products.ts';
import { packageRuns, recordEvent, renew } from '../../store/adverts.ts';
import { now } from '../../store/clock.ts';
import { onSale } from '../../store/sale.ts';
import type { Advert, PackageAlias } from '../../store/types.ts';
import { type Context, type Resolvers, refuse } from './context.ts';
import { ownAdvert } from './ownAdvert.ts';
import { pay } from './payment.ts';

/** A package that is for sale, for the catalogue and the advert's form. */
export const packageView = (offer: PackageOffer, { media }: Context) => {
  // Monday's number of times is taken for each day: 2 times and a duration of 30 give a
  // `totalCount` of 60.
  const times = offer.schedule.monday.times.length;
  return {
    ...offer,
    label: labelByNumber(offer.label ?? undefined),
    animation: { enabled: offer.animation && !offer.frame },
    frameAndAnimation: { enabled: offer.animation && offer.frame },
    autoRepublish: {
      enabled: true,
      count: times,
      totalCount: times * offer.duration,
      schedule: offer.schedule,
      description: offer.benefits[0]?.text,
      icon: `${media}/svg/republish.svg`,
    },
    booster: offer.booster && {
      enabled: true,
      ...offer.booster,
      description: offer.benefits.at(-1)?.text,
      icon: `${media}/svg/booster.svg`,
    },
    benefits: offer.benefits.map(({ icon, text }) => ({ icon: `${media}/svg/${icon}`, description: text })),
    hash: `${offer.id}-${offer.price}`,
  };
};

/**
 * Turns PACKAGE_ALIAS_LITE into AD_PACKAGE_LITE, so the events read BUY_AD_PACKAGE_LITE and
 * CANCEL_AD_PACKAGE_LITE.
 */
const eventName = (alias: PackageAlias) => alias.replace('PACKAGE_ALIAS', 'AD_PACKAGE');

/** Takes the price from the wallet, starts the package, and publishes an advert that waited for its payment. */
function buy(context: Context, advert: Advert, offer: PackageOffer, renewAutomatically: boolean) {
  // Must come first: it throws if the money is short, and the advert then stays as it was.
  const transactionInfo = pay(context, advert, offer.price, 'packages');
  advert.package = {
    alias: offer.alias,
    state: 'AD_PRODUCT_STATE_ACTIVE',
    startedAt: now(),
    renewAutomatically,
  };
  if (advert.state === 'AD_STATE_NEED_PAY') advert.state = 'AD_STATE_PUBLIC';
  renew(advert);
  recordEvent(context.state, advert, `BUY_${eventName(offer.alias)}`);
  return { adWithTransaction: { ad: advert, transactionInfo } };
}

type Upsert = { adId?: string; packageId?: string | null; renewAutomatically?: boolean | null };

export const packageResolvers: Resolvers = {
  Structure_BundlePackagePublic: {
    // The offer holds its description in each language; the request's language is picked here.
    description: ({ description }: PackageOffer, _, { lang }) => description[lang],
  },
  Mutation: {
    upsertPackage(_, { input = {} }: { input?: Upsert }, context) {
      const advert = ownAdvert(context, input.adId);
      const offer = onSale(context.state).packages.find(({ id }) => id === input.packageId);
      const renewAutomatically = !!input.renewAutomatically;
      // Choosing the package that already runs costs nothing and only sets its renewal. Another
      // package is bought and replaces the running one.
      const runs = packageRuns(advert.package) && advert.package.alias === offer?.alias;
      if (offer && !runs) return buy(context, advert, offer, renewAutomatically);
      // Also reached with an unknown or missing `packageId`: nothing is charged, and an advert
      // without a package stays unchanged.
      if (advert.package) advert.package = { ...advert.package, renewAutomatically };
      return { adWithTransaction: { ad: advert, transactionInfo: null } };
    },
    stopPackage(_, { input = {} }: { input?: { adId?: string } }, context) {
      const advert = ownAdvert(context, input.adId);
      // Recorded before the package is cleared, since the event's name needs its alias.
      if (advert.package) recordEvent(context.state, advert, `CANCEL_${eventName(advert.package.alias)}`);
      advert.package = null;
      return advert;
    },
    payPackage(_, { input = {} }: { input?: { id?: string } }, context) {
      const advert = ownAdvert(context, input.id);
      const waiting = advert.package;
      const offer = onSale(context.state).packages.find(({ alias }) => alias === waiting?.alias);
      // Only an unpaid package can be paid, so a second call after a successful one is refused
      // instead of charged again.
      if (waiting?.state !== 'AD_PRODUCT_STATE_UNPAID' || !offer) throw refuse('error');
      return buy(context, advert, offer, waiting.renewAutomatically);
    },
  },
};
