import type { ApolloClient } from '@apollo/client';
import { subscribe } from '@/platform/account/session';
import { currentUserId } from '@/platform/account/userScope';
import { PAYMENT_LIMIT, REQUEST_LIMIT } from '@/platform/fetch';
import { judge, type Reply, replyOf } from './judge';
import { kinds } from './kinds';
import type { Ended, Wish } from './wish';

const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

export const until = (watch: (look: () => void) => () => void, isSo: () => boolean) =>
  new Promise<void>((resolve) => {
    const look = () => {
      if (!isSo()) return;
      stop();
      resolve();
    };
    const stop = watch(look);
    look();
  });

/** Nobody else hears of a person's wishes, and the servers tell nobody else how they ended. */
export const untilHere = (personId: string) => until(subscribe, () => currentUserId() === personId);

/**
 * Waits for the answer. When it takes long, or none can come any more, the servers are asked again and again what stands
 * by now, until it is known how the wish ended.
 */
export async function follow(
  client: ApolloClient<object>,
  wish: Wish,
  request?: Promise<unknown>,
): Promise<Ended> {
  const { ids, kind, before, noted = [], personId, sentAt } = wish;
  const heard: { reply: Reply; answer?: unknown; error?: Error } = { reply: request ? 'awaited' : 'none' };
  const replied = request?.then(
    (answer) => Object.assign(heard, answer ? { reply: 'done', answer } : { reply: 'finished' }),
    (error) => Object.assign(heard, { reply: replyOf(error), error }),
  );
  // a clock that is set meanwhile would end the wait, or never let it end
  const [begun, ageThen] = [performance.now(), Math.max(0, Date.now() - sentAt)];
  const ageNow = () => ageThen + performance.now() - begun;
  const wait = (ms: number) => (heard.reply === 'awaited' ? Promise.race([replied, pause(ms)]) : pause(ms));
  const look = async () => {
    const age = kinds[kind].isFree ? PAYMENT_LIMIT : ageNow();
    const found = await kinds[kind].look(client, ids, before as never, noted).catch(() => undefined);
    return judge({ ids, reply: heard.reply, found, age });
  };

  if (request) await wait(REQUEST_LIMIT);
  for (let ms = 1000; ; ms = Math.min(2 * ms, REQUEST_LIMIT)) {
    await untilHere(personId);
    // a bought report comes by the answer alone
    const needsAnswer = heard.reply === 'awaited' && !!kinds[kind].keep;
    const done = judge({ ids, reply: heard.reply, age: 0 }) ?? (needsAnswer ? undefined : await look());
    // what was found for somebody who has signed in meanwhile says nothing about it
    if (done && currentUserId() === personId) {
      const { reply, answer, error } = heard;
      return { wish, done, answer, error, isUnanswered: reply === 'awaited' || reply === 'none' };
    }
    await wait(ms);
  }
}
