import type { ApolloClient } from '@apollo/client';
import { Ad_State } from '@/config/schemaTypes';
import type { TextKey } from '@/i18n/textOf';
import { askAdverts } from '../askAdverts';
import { askBalance } from '../askBalance';
import { keepReport } from '../boughtReports';
import { findRepublished } from '../findRepublished';
import { shortageOf } from '../money';
import { isRunning } from '../packages/runningPackage';

type Client = ApolloClient<object>;

/**
 * Of each product an advert gets one wish at a time. Publishing, raising and packaging it are one product: a package does
 * all three, and who pays for the others meanwhile pays for nothing.
 */
export type Product = 'placement' | 'report';

type Look<Before> = (client: Client, ids: string[], before: Before) => Promise<string[]>;

/** Keeps on the phone what no server tells later. Gives the news, where they aren't those of the wish. */
type Keep = (ids: string[], answer?: unknown) => Promise<TextKey | undefined>;

/**
 * `look` asks the servers which of the adverts have by now what was wished for. It may be asked long after the wish, in
 * an app that was opened anew: what it compares with is kept as `before`, and is plain data.
 */
const kind = <Before = undefined>(product: Product, look: Look<Before>, keep?: Keep) => ({
  product,
  look,
  keep,
});

type Asked = Awaited<ReturnType<typeof askAdverts>>[number];

const whichAdverts =
  <Before>(isDone: (advert: Asked, before: Before) => boolean): Look<Before> =>
  async (client, ids, before) =>
    (await askAdverts(client, ids)).flatMap((advert) => (isDone(advert, before) ? advert.id : []));

export const isPublished = ({ state }: Pick<Asked, 'state'>) => state !== Ad_State.AdStateNeedPay;

type WantedPackage = { alias?: string; renew?: boolean };

const hasPackage = ({ package: own }: Asked, { alias, renew }: WantedPackage) =>
  isRunning(own) && own?.name === alias && (renew === undefined || renew === !!own?.renewAutomatically);

const findSpent: Look<{ price: number; cash: number }> = async (client, ids, { price, cash }) => {
  const now = await askBalance(client);
  return shortageOf(price, shortageOf(cash, now)) === 0 ? ids : [];
};

const keepBought: Keep = async ([adId = ''], answer) => {
  const { reportId = '' } = (answer ?? {}) as { reportId?: string };
  await keepReport(adId, reportId);
  return reportId ? undefined : 'cadastr_no_report';
};

export const kinds = {
  publication: kind('placement', whichAdverts(isPublished)),
  republication: kind('placement', findRepublished),
  package: kind('placement', whichAdverts(hasPackage)),
  renewal: kind('placement', whichAdverts(hasPackage)),
  packageEnd: kind(
    'placement',
    whichAdverts(({ package: own }) => !isRunning(own)),
  ),
  report: kind('report', findSpent, keepBought),
};

export type Kind = keyof typeof kinds;

export type Before<Wished extends Kind> = Parameters<(typeof kinds)[Wished]['look']>[2];
