/*
 * Keeps the money of accounts inside the shared state: a payment or top-up changes a wallet's
 * balance and adds an entry to its history in one call. The keys of the title table limit which
 * services can be booked. Callers have to check the result, as a refusal is returned and not
 * thrown.
 */
import { now } from './clock.ts';
import type { State, Text } from './types.ts';

/** The titles of paid services, by their names in the spending statistics. */
export const services = {
  topUp: { ro: 'Alimentarea contului', ru: 'Пополнение счёта' },
  publish: { ro: 'Publicarea anunțului', ru: 'Публикация объявления' },
  republish: { ro: 'Republicarea anunțului', ru: 'Обновление объявления' },
  autorepublish: { ro: 'Republicare automată', ru: 'Автоматическое обновление' },
  packages: { ro: 'Pachet de servicii', ru: 'Пакет услуг' },
  label: { ro: 'Etichetă', ru: 'Метка' },
  frame: { ro: 'Chenar', ru: 'Рамка' },
  animation: { ro: 'Animație', ru: 'Анимация' },
  frame_animation: { ro: 'Chenar și animație', ru: 'Рамка и анимация' },
  booster: { ro: 'Promovarea anunțului', ru: 'Продвижение объявления' },
  wide_card: { ro: 'Card lat', ru: 'Широкая карточка' },
  ad_block: { ro: 'Fără publicitate', ru: 'Без рекламы' },
  cadastre: { ro: 'Raport cadastral', ru: 'Кадастровый отчёт' },
} satisfies Record<string, Text>;

export type ServiceName = keyof typeof services;

/** Changes the balance by an amount in cents. Returns undefined, and changes nothing, if it would fall below 0. */
export function transact(
  state: State,
  accountId: string,
  amount: number,
  service: ServiceName,
  advertId: string | null = null,
) {
  const wallet = state.wallets[accountId];
  // Checked before anything is changed. With a balance of 500, an amount of -500 passes and leaves
  // 0, while -501 is refused, as is an account without a wallet.
  if (!wallet || wallet.balance + amount < 0) return undefined;
  wallet.balance += amount;
  state.lastId += 1;
  const transaction = {
    id: `t${state.lastId}`,
    amount,
    title: services[service],
    service,
    date: now(),
    advertId,
  };
  // Put in front to keep the history newest first.
  wallet.transactions.unshift(transaction);
  return transaction;
}

export const lei = (cents: number) => cents / 100;
