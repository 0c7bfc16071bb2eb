/*
 * Builds the starting state of the account service from accounts and adverts that already exist.
 * Notifications are made from published adverts, while the chat gets the full list. Cards,
 * business groups and ad-free periods are written down by login and turned into account ids, and
 * several other collections start empty. Dates are counted from the one `now` passed in, so they
 * stay consistent with each other.
 */
import type { AccountServiceState, Notification, PaymentCard, SiteState } from '../store/accountTypes.ts';
import { day } from '../store/clock.ts';
import { titleOf } from '../store/search.ts';
import type { Account, Advert, Seconds, Text } from '../store/types.ts';
import { createChat } from './chats.ts';

/**
 * One sort of notification about an advert. `isAbout` decides which adverts suit an account, and
 * `body` is then called with the chosen advert's title and link.
 */
type NotificationKind = {
  subject: Text;
  body: (title: string, link: string) => Text;
  isAbout: (advert: Advert, accountId: string) => boolean;
};

const isOthers = ({ ownerId }: Advert, accountId: string) => ownerId !== accountId;

const notificationKinds: NotificationKind[] = [
  {
    subject: { ro: 'Preț mai mic', ru: 'Цена снижена' },
    body: (title, link) => ({
      ro: `Un anunț din favorite costă acum mai puțin: <a href="${link}">${title}</a>`,
      ru: `Объявление из избранного подешевело: <a href="${link}">${title}</a>`,
    }),
    isAbout: (advert, accountId) => isOthers(advert, accountId) && !!advert.features[1640],
  },
  {
    subject: { ro: 'Anunț nou la o căutare salvată', ru: 'Новое по сохранённому поиску' },
    body: (title, link) => ({ ro: `<a href="${link}">${title}</a>`, ru: `<a href="${link}">${title}</a>` }),
    isAbout: isOthers,
  },
  {
    subject: {
      ro: 'Un vânzător pe care îl <b>urmăriți</b> a publicat un anunț',
      ru: 'Продавец из ваших <b>подписок</b> опубликовал объявление',
    },
    body: (title, link) => ({
      ro: `Vedeți <a href="${link}">${title}</a>`,
      ru: `Смотрите <a href="${link}">${title}</a>`,
    }),
    isAbout: isOthers,
  },
  {
    subject: { ro: 'Anunțul dumneavoastră', ru: 'Ваше объявление' },
    // Takes no link, so this text is plain while the other kinds contain HTML.
    body: (title) => ({
      ro: `„${title}” a fost văzut de 50 de ori săptămâna aceasta.`,
      ru: `«${title}» за неделю посмотрели 50 раз.`,
    }),
    isAbout: (advert, accountId) => !isOthers(advert, accountId),
  },
];

/**
 * Makes `count` notifications for one account, newest first. With a count of 0 the callback never
 * runs, so such an account needs no fitting adverts. Otherwise each kind that is reached must have
 * at least one fitting advert, or reading the chosen advert throws.
 */
const createNotifications = (
  account: Account,
  count: number,
  adverts: Advert[],
  now: Seconds,
): Notification[] =>
  Array.from({ length: count }, (_, i) => {
    // The kinds take turns: with four kinds, notifications 0 and 4 are both of the first kind, and
    // a count of 4 or more reaches the account's own adverts.
    const { subject, body, isAbout } = notificationKinds[i % notificationKinds.length]!;
    const fitting = adverts.filter((advert) => isAbout(advert, account.id));
    // Wraps around when there are fewer fitting adverts than notifications: with 3 of them,
    // notification 4 takes the one at index 1.
    const advert = fitting[i % fitting.length]!;
    const { id, features } = advert;
    const title = titleOf(advert);
    const path = `/ro/${id}`;
    // `body` is called once per language and just the matching half is kept, since title and link
    // differ between the two. Feature 14 has to be a list; an empty one gives the placeholder
    // image. Dates go back by 0.7 of a day per step plus 25 minutes, so notification 2 is 1.4 days
    // and 25 minutes old. The first three are unread.
    return {
      accountId: account.id,
      subject,
      body: { ro: body(title.ro, path).ro, ru: body(title.ru, `/ru/${id}`).ru },
      image: (features[14] as string[])[0] ?? 'noimage.gif',
      path,
      date: now - i * day * 0.7 - 1500,
      unread: i < 3,
    };
  });

/** Notifications that aren't about adverts, with all kinds of links, without a link or without a date. */
const createOtherNotifications = (accountId: string, image: string, now: Seconds): Notification[] => {
  const texts: [path: string | null, ro: string, ru: string][] = [
    ['/ru/profile/motors', 'Motors Grup are anunțuri noi', 'У Motors Grup новые объявления'],
    ['/ru/blog/3', 'Un articol nou pe blog', 'Новая статья в блоге'],
    [
      'https://ajutor.example/plati',
      'Cum se plătește cu cardul: <a href="/ru/blog/2">pe scurt</a>',
      'Как платить картой: <a href="/ru/blog/2">коротко</a>',
    ],
    [null, 'Contul dumneavoastră a fost verificat', 'Ваш аккаунт подтверждён'],
    [null, 'Bun venit pe Tavlo!', 'Добро пожаловать в Tavlo!'],
  ];
  // The first four are one to four days old. The last gets 0, which stands for a missing date.
  return texts.map(([path, ro, ru], i) => ({
    accountId,
    subject: { ro: 'Tavlo', ru: 'Tavlo' },
    body: { ro, ru },
    image,
    path,
    date: i === texts.length - 1 ? 0 : now - (i + 1) * day,
    unread: i === 0,
  }));
};

/** The number of notifications by login. */
const notificationCounts: Record<string, number> = { ana: 23, ion: 10, motors: 4 };

/**
 * Needs the accounts whose logins are named below and at least one published advert, because the
 * first of those lends its image to Vlad's notifications.
 */
export function createAccountService(
  accounts: Account[],
  buyers: Account[],
  adverts: Advert[],
  now: Seconds,
): AccountServiceState & SiteState {
  const published = adverts.filter(({ state }) => state === 'AD_STATE_PUBLIC');
  // Throws for a login that isn't among the accounts, so renaming a seeded user means changing the
  // login here too.
  const idOf = (login: string) => accounts.find((account) => account.login === login)!.id;
  // Card ids come from the position in the list, such as `card-ana-2` for Ana's second card.
  // Append new cards to keep the existing ids.
  const cardsOf = (login: string, cards: [string, string, PaymentCard['provider']][]) =>
    cards.map(([type, mask, provider], i) => ({
      id: `card-${login}-${i + 1}`,
      accountId: idOf(login),
      type,
      mask,
      provider,
    }));

  // Vlad has no entry in `notificationCounts`, so he gets just the notifications that aren't about
  // adverts. Both ad-free periods last 30 days and are still running at `now`: a canceled one
  // keeps its end date, 5 days ahead for Ion.
  return {
    chat: createChat(accounts, buyers, adverts, now),
    notifications: [
      ...accounts.flatMap((account) =>
        createNotifications(account, notificationCounts[account.login] ?? 0, published, now),
      ),
      ...createOtherNotifications(idOf('vlad'), (published[0]!.features[14] as string[])[0]!, now),
    ],
    cards: [
      ...cardsOf('ana', [
        ['Visa', '4255********1881', 'platon'],
        ['MasterCard', '5314********7720', 'paynet'],
      ]),
      ...cardsOf('motors', [['Visa', '4111********0042', 'platon']]),
    ],
    startedPayments: [],
    deletionRequests: [],
    businessGroups: [
      { parentId: idOf('motors'), memberIds: [idOf('andrei_auto'), idOf('ion')], isActive: true },
      { parentId: idOf('angajari'), memberIds: [idOf('elena')], isActive: false },
    ],
    companySubscriptions: [],
    adFree: {
      [idOf('vlad')]: { from: now - 18 * day, until: now + 12 * day, canceled: false },
      [idOf('ion')]: { from: now - 25 * day, until: now + 5 * day, canceled: true },
    },
    cadastreReports: [],
    wideCards: {},
    linkedBots: [],
  };
}
