/*
 * Starts, edits, stops and reports boosters on the user's own adverts. Each operation gets its
 * adverts from ownAdverts, the mutations then replace the booster object on the advert and record
 * an event, and boosterView turns the result into the answer. Spending is not stored on the
 * booster but worked out from the statistics on each view.
 */
import { withoutBoosters } from '../../catalogue/products.ts';
import { recordEvent } from '../../store/adverts.ts';
import { now } from '../../store/clock.ts';
import { boosterState } from '../../store/promotion.ts';
import { onSale } from '../../store/sale.ts';
import { boosterResults, startOfDay } from '../../store/statistics.ts';
import type { Advert } from '../../store/types.ts';
import { type Context, type Resolvers, refuse } from './context.ts';
import { ownAdverts } from './ownAdvert.ts';

type Ids = { input?: { ids?: string[] } };
type Settings = {
  ids?: string[];
  period?: number;
  republish?: boolean;
  dailyLimit?: number;
  clickPrice?: number;
};

function boosterView(advert: Advert, { state }: Context) {
  const { booster } = advert;
  if (!booster) return null;
  const sinceStart = boosterResults(state, advert, 0, now() + 1);
  const today = boosterResults(state, advert, startOfDay(now()), now() + 1);
  // A period of 999 is budgeted as 30 days. With a daily limit of 50 that gives 1,500, and after
  // spending 200 the remaining budget is 1,300. It never goes below zero.
  const days = booster.period === 999 ? 30 : booster.period;
  return {
    ...booster,
    state: boosterState(state, advert),
    ad: advert,
    totalClicks: sinceStart.clicks,
    budget: Math.max(0, booster.dailyLimit * days - sinceStart.price),
    dailySpendings: { amount: today.price, amountSinceStart: sinceStart.price },
  };
}

/**
 * Handles both creating and editing. Omitted amounts take the minimum and so pass the check, which
 * comes before any change to the advert.
 */
function start(advert: Advert, input: Settings, context: Context) {
  const { boosterBounds } = onSale(context.state);
  const { clickPrice = boosterBounds.minClickPrice, dailyLimit = boosterBounds.minDailyLimit } = input;
  if (clickPrice < boosterBounds.minClickPrice || dailyLimit < boosterBounds.minDailyLimit)
    throw refuse('error');
  // Optional chaining gives undefined for an advert without a booster, which is not null, so that
  // case counts as a new start.
  const running = advert.booster?.stoppedAt === null ? advert.booster : null;
  // Editing keeps the id and the start time, so totals since the start carry on. Other settings
  // are replaced, and those omitted return to their defaults instead of keeping earlier values.
  advert.booster = {
    id: running?.id ?? `b${advert.id}-${now()}`,
    state: 'RUNNING',
    clickPrice,
    dailyLimit,
    period: input.period ?? 999,
    republish: !!input.republish,
    startedAt: running?.startedAt ?? now(),
    stoppedAt: null,
  };
  recordEvent(context.state, advert, running ? 'BOOSTER_EDIT_SETTINGS' : 'BOOSTER_CREATE');
}

export const boosterResolvers: Resolvers = {
  Query: {
    getBoostersSettings: (_, { input }: Ids, context) => ({
      boosters: ownAdverts(context, input?.ids).map((advert) => ({
        ...onSale(context.state).boosterBounds,
        booster: boosterView(advert, context),
      })),
    }),
  },
  Mutation: {
    upsertBoosters(_, { input = {} }: { input?: Settings }, context) {
      // Adverts in subcategories without boosters are skipped, and the request is refused only if
      // none remain.
      const adverts = ownAdverts(context, input.ids).filter(
        ({ subcategoryId }) => !withoutBoosters.includes(subcategoryId),
      );
      if (adverts.length === 0) throw refuse('error');
      // The same input and bounds apply to all adverts, so an amount that is too low is refused at
      // the first one, before any booster has changed.
      for (const advert of adverts) start(advert, input, context);
      return { boosters: adverts.map((advert) => boosterView(advert, context)) };
    },
    stopBoosters(_, { input }: Ids, context) {
      // Adverts that never had a booster are left out, and an empty result is not an error here.
      const adverts = ownAdverts(context, input?.ids).filter(({ booster }) => booster);
      for (const advert of adverts) {
        advert.booster = { ...advert.booster!, state: 'STOPPED', stoppedAt: now() };
        recordEvent(context.state, advert, 'BOOSTER_STOP');
      }
      return { boosters: adverts.map((advert) => boosterView(advert, context)) };
    },
  },
};
