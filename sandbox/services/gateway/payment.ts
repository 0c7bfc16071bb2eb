import type { Advert } from '../../store/types.ts';
import { type ServiceName, transact } from '../../store/wallet.ts';
import { type Context, refuse } from './context.ts';

export const notEnoughMoney = () => refuse('not_enough_money', { code: 'NOT_ENOUGH_MONEY' });

/** Takes the price of an advert's service from its owner's wallet, or throws. */
export function pay({ state }: Context, advert: Advert, cents: number, service: ServiceName) {
  const transaction = transact(state, advert.ownerId, -cents, service, advert.id);
  if (!transaction) throw notEnoughMoney();
  return transaction;
}
