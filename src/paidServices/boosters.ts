import type { ApolloClient } from '@apollo/client';
import { emptyAnswerError } from '@/api/failures';
import { Ad_BoosterState, type Ad_UpsertBoostersInput } from '@/config/schemaTypes';
import { GetBoostersSettingsDocument, type GetBoostersSettingsQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';

type Answer = NonNullable<GetBoostersSettingsQuery['getBoostersSettings']>;
export type BoosterEntry = NonNullable<Answer['boosters']>[number];

const { Running, OutOfMoney, BudgetExceeded, AdNotPublic } = Ad_BoosterState;

/** Whether the advert has a booster, even a paused one. */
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

/** The boosters of these adverts, with the limits for new ones. */
export async function fetchBoosters(client: ApolloClient<object>, ids: string[]) {
  const { data } = await client.query<GetBoostersSettingsQuery>(
    onGateway({
      query: GetBoostersSettingsDocument,
      variables: { input: { ids } },
      fetchPolicy: 'no-cache' as const,
    }),
  );
  if (!data.getBoostersSettings?.boosters) throw emptyAnswerError();
  return data.getBoostersSettings.boosters;
}

/** All ids if every advert has the wanted booster, else none: the answer doesn't tell which adverts it leaves out. */
export async function findBegunBoosters(
  client: ApolloClient<object>,
  ids: string[],
  { wanted }: { wanted: WantedBooster },
) {
  const boosters = await fetchBoosters(client, ids);
  const haveAll = boosters.length === ids.length && boosters.every((entry) => runsAs(entry, wanted));
  return haveAll ? ids : [];
}
