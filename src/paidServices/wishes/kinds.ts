import type { ApolloClient } from '@apollo/client';
import { Ad_ProductState, Ad_State } from '@/config/schemaTypes';
import { askAdverts } from '../askAdverts';
import { findRepublished } from '../findRepublished';

type Client = ApolloClient<object>;

/**
 * Of each product an advert gets one wish at a time. Publishing, raising and packaging it are one product: a package does
 * all three, and who pays for the others meanwhile pays for nothing.
 */
export type Product = 'placement';

type Look<Before> = (client: Client, ids: string[], before: Before) => Promise<string[]>;

/**
 * `look` asks the servers which of the adverts have by now what was wished for. It may be asked long after the wish, in
 * an app that was opened anew: what it compares with is kept as `before`, and is plain data.
 */
const kind = <Before = undefined>(product: Product, look: Look<Before>) => ({ product, look });

type Asked = Awaited<ReturnType<typeof askAdverts>>[number];

const whichAdverts =
  <Before>(isDone: (advert: Asked, before: Before) => boolean): Look<Before> =>
  async (client, ids, before) =>
    (await askAdverts(client, ids)).flatMap((advert) => (isDone(advert, before) ? advert.id : []));

export const isPublished = ({ state }: Pick<Asked, 'state'>) => state !== Ad_State.AdStateNeedPay;

export const hasPackage = ({ package: own }: Pick<Asked, 'package'>, { alias }: { alias?: string }) =>
  own?.state === Ad_ProductState.AdProductStateActive && own.name === alias;

export const kinds = {
  publication: kind('placement', whichAdverts(isPublished)),
  republication: kind('placement', findRepublished),
  package: kind('placement', whichAdverts(hasPackage)),
};

export type Kind = keyof typeof kinds;

export type Before<Wished extends Kind> = Parameters<(typeof kinds)[Wished]['look']>[2];
