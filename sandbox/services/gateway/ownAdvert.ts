/*
 * Looks up adverts by id for the signed-in account; an unknown, foreign or removed advert gets the
 * same refusal.
 */
import type { Advert } from '../../store/types.ts';
import { type Context, refuse, signedIn } from './context.ts';

/** Finds an advert of the signed-in user, or throws. */
export function ownAdvert(context: Context, id: string | null | undefined): Advert {
  const account = signedIn(context);
  const advert = context.state.adverts[id ?? ''];
  if (!advert || advert.ownerId !== account.id || advert.state === 'AD_STATE_REMOVED')
    throw refuse('ad_not_exist');
  return advert;
}

/**
 * One refused id throws for the whole list; a missing list gives an empty one.
 */
export const ownAdverts = (context: Context, ids: string[] | null | undefined) =>
  (ids ?? []).map((id) => ownAdvert(context, id));
