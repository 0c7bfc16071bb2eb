import type { ApolloClient } from '@apollo/client';
import { unanswered } from '@/api/alertWhenOffline';
import { Ad_BoosterState, type Ad_UpsertBoostersInput } from '@/config/schemaTypes';
import { GetBoostersSettingsDocument, type GetBoostersSettingsQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';

type Answer = NonNullable<GetBoostersSettingsQuery['getBoostersSettings']>;
export type BoosterEntry = NonNullable<Answer['boosters']>[number];

const { Running, OutOfMoney, BudgetExceeded, AdNotPublic } = Ad_BoosterState;

/** Whether an advert has a booster, even if it has to wait. */
export const isBoosted = (entry?: BoosterEntry) =>
  !!entry?.booster?.state && [Running, OutOfMoney, BudgetExceeded, AdNotPublic].includes(entry.booster.state);

export type WantedBooster = Required<
  Pick<Ad_UpsertBoostersInput, 'period' | 'republish' | 'dailyLimit' | 'clickPrice'>
>;

const runsAs = (entry: BoosterEntry, wanted: WantedBooster) => {
  const { period, republish, dailyLimit, clickPrice } = entry?.booster ?? {};
  return (
    isBoosted(entry) &&
    Number(period) === wanted.period &&
    !!republish === wanted.republish &&
    dailyLimit === wanted.dailyLimit &&
    clickPrice === wanted.clickPrice
  );
};

type Begun = { wanted: WantedBooster; allowedIds: string[] };

/** Adverts with these boosters: all or none. Of those that can't be boosted yet nobody could tell alone. */
export async function findBegunBoosters(
  client: ApolloClient<object>,
  ids: string[],
  { wanted, allowedIds }: Begun,
) {
  const { data } = await client.query<GetBoostersSettingsQuery>(
    onGateway({
      query: GetBoostersSettingsDocument,
      variables: { input: { ids: allowedIds } },
      fetchPolicy: 'no-cache' as const,
    }),
  );
  const boosters = data.getBoostersSettings?.boosters;
  if (!boosters) throw unanswered();
  const isAll = boosters.length === allowedIds.length && boosters.every((entry) => runsAs(entry, wanted));
  return isAll && allowedIds.length > 0 ? ids : [];
}
