import { type ApolloClient, ApolloError } from '@apollo/client';
import { namesOf, titleOf } from '@/adverts/titleOf';
import { alertFailure } from '@/api/alertWhenOffline';
import { outdate, outdatedBy } from '@/api/client/changes';
import { i18n } from '@/i18n/i18n';
import { currentUserId, userStorage } from '@/platform/account/userScope';
import { showAlert } from '@/platform/alert';
import { captureException } from '@/platform/errorReporter';
import { NETWORK_FAILED, PAYMENT_LIMIT, REQUEST_LIMIT } from '@/platform/fetch';
import { isConnected } from '@/platform/reachability';
import { openRoute } from '@/routes/openRoute';
import { notePayments } from '../payments';
import { follow, until, untilHere } from './follow';
import { type Kind, kinds, type Product } from './kinds';
import { type Ended, isAbout, type Wish } from './wish';

type Client = ApolloClient<object>;

type Screen = {
  shows: (wish: Wish) => boolean;
  /** Whether the screen tells the end, or leads on from it: then nobody else has to. */
  take: (ended: Ended) => boolean;
  readAnew: () => Promise<unknown>;
};

/** What everybody has wished for and that isn't over. It outlives the screens, which come and go meanwhile. */
let wishes: readonly Wish[] = [];
const readers = new Set<() => void>();
/** In the order in which they were opened. */
const screens = new Set<Screen>();

const write = (next: readonly Wish[]) => {
  wishes = next;
  for (const reader of readers) reader();
};

const mark = (key: string, marks: Partial<Pick<Wish, 'isLate' | 'isOver' | 'noted' | 'sentAt'>>) =>
  write(wishes.map((wish) => (wish.key === key ? { ...wish, ...marks } : wish)));

const remove = (key: string) => write(wishes.filter((wish) => wish.key !== key));

export const watchBook = (reader: () => void) => {
  readers.add(reader);
  return () => {
    readers.delete(reader);
  };
};

export const enterScreen = (screen: Screen) => {
  screens.add(screen);
  return () => {
    screens.delete(screen);
  };
};

/** The wish that isn't over, whichever screen has sent it. */
export const findWish = (product: Product, ids: string[], ownKey = '') =>
  wishes.find((wish) => wish.key !== ownKey && !wish.isStray && isAbout(wish, product, ids));

const hasStray = ({ kind, ids, personId }: Wish) =>
  wishes.some((wish) => wish.isStray && isAbout(wish, kinds[kind].product, ids, personId));

const kept = userStorage('paidWishes');

async function keep(personId: string) {
  // nobody needs to look for one that has never left
  const unknown = wishes.filter((wish) => wish.personId === personId && wish.sentAt && !wish.isOver);
  try {
    await (unknown.length ? kept.write(unknown, personId) : kept.remove(personId));
  } catch (error) {
    // they hold until the app ends
    captureException(error as Error);
  }
}

/** It can't arrive later than a payment. */
function forgetInTime({ key, personId, sentAt }: Wish) {
  const age = Math.max(0, Date.now() - sentAt);
  setTimeout(() => {
    remove(key);
    keep(personId);
  }, PAYMENT_LIMIT - age);
}

/** Where an earlier stop is astray, that one may have done what this one was sent for. */
function noteStray({ wish, done, isUnanswered }: Ended) {
  const isDone = done.length === wish.ids.length && !hasStray(wish);
  if (!kinds[wish.kind].isFree || !isUnanswered || isDone) return;
  const stray = { ...wish, key: `${wish.key} stray`, isStray: true };
  write([...wishes, stray]);
  forgetInTime(stray);
}

/** To a person who sees none of its screens any more. */
function tell(client: Client, { wish, done, error }: Ended) {
  const { news, way, ids, title } = wish;
  // of several it may have worked for some
  const names = ids.length === 1 ? title : namesOf(client.cache, done.length ? done : ids);
  if (done.length) {
    const show = way && { text: i18n.t('display'), onPress: () => openRoute(way.route, way.params as never) };
    showAlert(
      i18n.t(news),
      names ?? '',
      show ? [{ text: i18n.t('close'), style: 'cancel' }, show] : [{ text: 'OK' }],
    );
  } else alertFailure((error as ApolloError) ?? new ApolloError({ errorMessage: 'cadastr_error' }), names);
}

/** Its screens lead on, or read what stands by now: only then can they be pressed again. */
async function finish(client: Client, { wish, ...end }: Ended) {
  const { key, personId, kind, ids } = wish;
  const news = (end.done.length && (await kinds[kind].keep?.(ids, end.answer))) || wish.news;
  const ended = { ...end, wish: { ...wish, news } };
  // a service that worked late has changed more since its answer was given up
  if (end.done.length && !end.answer) outdate(outdatedBy('StartPackage'));
  noteStray(ended);
  mark(key, { isOver: true });
  keep(personId);
  const concerned = [...screens].reverse().filter((screen) => screen.shows(wish));
  if (!concerned.some((screen) => screen.take(ended))) tell(client, ended);
  await Promise.all(concerned.map((screen) => screen.readAnew()));
  remove(key);
}

const opened = new Map<string, Promise<void>>();

async function takeUp(client: Client, personId: string) {
  const stored = ((await kept.read(personId)) ?? []) as Wish[];
  const known = stored.filter(({ kind }) => kind in kinds).map((wish) => ({ ...wish, isLate: true }));
  write([...wishes, ...known]);
  for (const wish of known) {
    if (wish.isStray) forgetInTime(wish);
    else follow(client, wish).then((ended) => finish(client, ended));
  }
}

/** Finds out what became of what the person had wished for when the app was closed. */
export function openBook(client: Client) {
  const personId = currentUserId();
  const opening = opened.get(personId) ?? takeUp(client, personId);
  opened.set(personId, opening);
  return opening;
}

/** What a request is sent with that takes money. */
const patient = { fetchOptions: { limit: PAYMENT_LIMIT } };

export type PaymentContext = typeof patient;

export type Wanted<Wished extends Kind, Answer> = Pick<
  Wish<Wished>,
  'kind' | 'ids' | 'before' | 'news' | 'way'
> & {
  /** An answer without a result doesn't say that it has worked. */
  send: (context: PaymentContext) => Promise<Answer | null | undefined>;
  /** Rejects when what the screen shows doesn't hold any more, as after another phone's payment: then nothing is sent. */
  check?: () => Promise<unknown>;
  /** Events, and what the cache doesn't learn by itself: wherever the person is. No `answer` when it got lost. */
  onDone?: (answer?: Answer) => void;
};

const offline = () => new ApolloError({ networkError: new TypeError(NETWORK_FAILED) });

/** A request leaves once no stray stop can end what it asks for, and the phone has kept what its end is told by. */
async function prepare(client: Client, wish: Wish, check?: () => Promise<unknown>): Promise<Wish> {
  if (!(await isConnected())) throw offline();
  if (kinds[wish.kind].isStoppable) await until(watchBook, () => !hasStray(wish));
  await check?.();
  const noted = kinds[wish.kind].isSeenInWallet ? await notePayments(client) : undefined;
  const ready = { noted, sentAt: Date.now() };
  mark(wish.key, ready);
  await keep(wish.personId);
  return { ...wish, ...ready };
}

/** Sends a wish, unless another one for the same is on its way. */
export async function makeWish<Wished extends Kind, Answer>(
  client: Client,
  { send, check, onDone, ...wanted }: Wanted<Wished, Answer>,
) {
  const { product } = kinds[wanted.kind];
  const personId = currentUserId();
  if (!personId || findWish(product, wanted.ids)) return;
  const key = `${wanted.kind} ${wanted.ids} ${Date.now()}`;
  const [onlyId = ''] = wanted.ids.length === 1 ? wanted.ids : [];
  const title = titleOf(client.cache, onlyId);
  const wish = { ...wanted, title, key, personId, sentAt: 0, isLate: false, isOver: false } as Wish;
  write([...wishes, wish]);
  await openBook(client);
  if (findWish(product, wanted.ids, key)) {
    remove(key);
    return;
  }

  const timer = setTimeout(() => mark(key, { isLate: true }), REQUEST_LIMIT / 4);
  const ended = await prepare(client, wish, check).then(
    // nobody pays with the next person's sign-in
    (ready) => follow(client, ready, currentUserId() === personId ? send(patient) : undefined),
    async (error): Promise<Ended> => {
      await untilHere(personId);
      return { wish, done: [], error };
    },
  );
  clearTimeout(timer);
  try {
    if (ended.done.length === wish.ids.length) onDone?.(ended.answer as Answer | undefined);
  } catch (error) {
    // an event that fails mustn't keep the button there for a second payment
    captureException(error as Error);
  }
  await finish(client, ended);
}
