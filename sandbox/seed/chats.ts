/*
 * Turns short scripts of conversations into the chat messages of the seeded accounts. `createChat`
 * adds a generated question to the dealer for each buyer, replaces logins by ids, picks one advert
 * for each conversation and parses its lines into texts, photos, calls and bids. Times are counted
 * back from the last message, and ids are given only after the messages of all conversations are
 * sorted by time. The adverts must already have their owners and states, since these decide which
 * one is discussed.
 */
import { categoryById, topCategoryOf } from '../catalogue/catalogue.ts';
import type { Chat, ChatBid, ChatMessage } from '../store/accountTypes.ts';
import { titleOf } from '../store/search.ts';
import type { Account, Advert, Price, Seconds, Text } from '../store/types.ts';

/**
 * One scripted conversation. Both people are named by login, and `createChat` throws if a login is
 * neither among the accounts nor among the buyers.
 */
type Conversation = {
  buyer: string;
  seller: string;
  /** Subcategories of the advert that they write about. By default it can be any advert of the seller. */
  about?: number[];
  /**
   * Selects the language of the advert's title in topics and bids. The lines aren't translated, so
   * they have to be written in it already.
   */
  lang: keyof Text;
  /** The time of the last message. */
  hoursAgo: number;
  /** The number of unread messages at the end. */
  unread?: number;
  /**
   * ">" marks the buyer's messages, "<" the seller's. "photo", "call 35" (seconds) and "offer 0.9" (share of the price)
   * aren't texts.
   */
  lines: string[];
};

/**
 * The place in this list doesn't set the order of messages; `hoursAgo` does. The unread lines at
 * the end come from one side in each script, as somebody who has replied would have read what came
 * before. Offers are on ">" lines, because a bid is marked as the buyer's.
 */
const conversations: Conversation[] = [
  {
    buyer: 'ana',
    seller: 'motors',
    about: [659],
    lang: 'ro',
    hoursAgo: 1,
    unread: 1,
    lines: [
      '>Bună ziua! Mașina mai este disponibilă?',
      '<Bună ziua, Ana! Da, este la noi în parcare.',
      '>A fost în accident?',
      '<Nu, are istoric complet de service. Vă trimit o poză cu bordul.',
      '<photo',
      '>Mulțumesc! Se poate un preț mai bun?',
      '>offer 0.92',
      '<Mă consult cu un coleg și revin cu un răspuns până diseară.',
    ],
  },
  {
    buyer: 'ana',
    seller: 'ion',
    about: [1156],
    lang: 'ru',
    hoursAgo: 5,
    unread: 2,
    lines: [
      '>Здравствуйте! Ещё продаёте?',
      '<Здравствуйте, да, продаю.',
      '>Где можно посмотреть?',
      '<Я на Буюканах, возле парка «La Izvor».',
      '>call 0',
      '>Не дозвонилась. Завтра после шести удобно?',
      '<Удобно. Позвоните за полчаса, пожалуйста.',
      '<photo',
    ],
  },
  {
    buyer: 'natalia.c',
    seller: 'ana',
    about: [2501],
    lang: 'ro',
    hoursAgo: 26,
    unread: 1,
    lines: [
      '>Salut! Livrați și la Bălți?',
      '<Salut! Da, prin curier, costă 60 de lei.',
      '>Perfect. Plata la primire?',
      '<Da, la primire. Îmi scrieți adresa?',
      '>str. Independenței 14, Bălți. Când ajunge?',
    ],
  },
  {
    buyer: 'irina_b',
    seller: 'ana',
    about: [2501],
    lang: 'ro',
    hoursAgo: 50,
    lines: [
      '>Bună! Mă interesează anunțul dumneavoastră.',
      '<Bună! Cu ce vă pot ajuta?',
      '>În ce stare este?',
      '<Foarte bună, l-am folosit rar.',
      '>Are defecte ascunse?',
      '<Nu, totul funcționează.',
      '>De cât timp îl aveți?',
      '<Cam un an și jumătate.',
      '>Mai aveți documentele?',
      '<Da, bonul și garanția.',
      '>Garanția mai este valabilă?',
      '<Încă jumătate de an.',
      '>Grozav. De ce îl vindeți?',
      '<Mi-am luat altul.',
      '>Înțeleg. Unde se poate vedea?',
      '<La Buiucani, aproape de parcul „La Izvor”.',
      '>Eu sunt la Ciocana, dar pot veni.',
      '<Când v-ar fi comod?',
      '>Sâmbătă dimineață?',
      '<Sâmbătă de la 10 sunt acasă.',
      '>Atunci la 10:30.',
      '<De acord. Vă dau adresa exactă vineri.',
      '>Mulțumesc! Se poate lăsa puțin din preț?',
      '<Dacă îl luați sâmbătă, las 5%.',
      '>Super, ne vedem sâmbătă!',
      '<call 48',
      '>Am ajuns, sunt la intrare.',
      '<Cobor imediat.',
      '>Mulțumesc încă o dată, totul e exact ca în poze.',
      '<Să vă fie de folos!',
      '>Bună ziua! O mică întrebare: încărcătorul era în cutie?',
      '<Bună! Da, sub capac, împreună cu cablul.',
      '>L-am găsit, mulțumesc!',
      '<Cu plăcere.',
      '>Și o husă potrivită unde se cumpără?',
      '<La orice magazin de telefoane.',
      '>Cam cât costă?',
      '<Vreo 120 de lei.',
      '>Iar folia de pe ecran cât ține?',
      '<Cam șase luni.',
      '>Am notat. Sora mea caută ceva asemănător.',
      '<Nu mai am, dar întreb o colegă.',
      '>Ar fi minunat!',
      '<Revin dacă aflu ceva.',
      '>Mulțumesc mult, o zi frumoasă!',
    ],
  },
  {
    buyer: 'nou',
    seller: 'ana',
    lang: 'ro',
    hoursAgo: 96,
    lines: ['>call 0', '<Bună! M-ați sunat, vă ascult.'],
  },
  {
    buyer: 'ana',
    seller: 'casa-noua',
    about: [1404, 1406],
    lang: 'ro',
    hoursAgo: 74,
    lines: [
      '>Bună ziua, apartamentul are cadastru?',
      '<Bună ziua! Da, actele sunt gata de tranzacție.',
      '>Se poate în ipotecă?',
      '<Da, lucrăm cu toate băncile. Detalii: https://casa-noua.exemplu.md/ipoteca',
      '>Mulțumesc, mă gândesc.',
    ],
  },
  {
    buyer: 'maxim_s',
    seller: 'ana',
    lang: 'ru',
    hoursAgo: 170,
    lines: [
      '>Здравствуйте, хочу купить, но сначала подтвердите карту здесь: http://plata-sigura.exemplu/card?id=88',
      '<Нет, спасибо. Только наличными при встрече.',
    ],
  },
  {
    buyer: 'sergiu77',
    seller: 'ion',
    lang: 'ru',
    hoursAgo: 3,
    unread: 1,
    lines: [
      '>Добрый день! Отдадите дешевле?',
      '>offer 0.85',
      '<Добрый день. За такую цену не могу, но немного уступлю.',
      '>Хорошо, жду вашу цену.',
    ],
  },
  {
    buyer: 'elena',
    seller: 'ion',
    about: [1156],
    lang: 'ro',
    hoursAgo: 30,
    lines: [
      '>Bună seara, mai e valabil?',
      '<Da, sigur.',
      '>Vin mâine să o iau.',
      '<Vă aștept, sunt acasă după 17:00.',
    ],
  },
  {
    buyer: 'andrei_auto',
    seller: 'motors',
    about: [659, 660],
    lang: 'ro',
    hoursAgo: 2,
    unread: 2,
    lines: [
      '>Bună! Faceți schimb cu diferență?',
      '<Bună ziua! Da, evaluăm mașina pe loc.',
      '>Am un Passat din 2016, 180 de mii km.',
      '>Când pot trece?',
    ],
  },
  {
    buyer: 'ion',
    seller: 'motors',
    about: [659],
    lang: 'ru',
    hoursAgo: 20,
    lines: [
      '>Здравствуйте, есть ли рассрочка?',
      '<Здравствуйте! Да, до пяти лет, первый взнос 20 %.',
      '>Спасибо, зайду в субботу.',
    ],
  },
];

/**
 * Romanian and Russian alternate, and the number is even, because `questionsOf` picks the language
 * by `i % 2` and the question by `i % questions.length`. The seventh buyer (i = 6) gets the first
 * question again, in Romanian, 154 hours ago. With an odd number the languages would no longer
 * match after the first round.
 */
const questions = [
  'Bună ziua! Mai este disponibilă?',
  'Здравствуйте! Торг уместен?',
  'Salut, faceți test drive sâmbătă?',
  'Добрый день, какой реальный пробег?',
  'Bună! Se poate în rate?',
  'Здравствуйте, обмен интересует?',
];

/** Each buyer has asked the dealer a question and got an answer. */
const questionsOf = (buyers: Account[]): Conversation[] =>
  buyers.map(({ login }, i) => ({
    buyer: login,
    seller: 'motors',
    about: [659, 660],
    lang: i % 2 ? 'ru' : 'ro',
    hoursAgo: 100 + i * 9,
    lines: [
      `>${questions[i % questions.length]}`,
      i % 2 ? '<Здравствуйте! Да, приезжайте, всё покажем.' : '<Bună ziua! Da, vă așteptăm la noi.',
    ],
  }));

/** A public advert of the seller, if possible in one of the subcategories. */
const advertOf = (adverts: Advert[], sellerId: string, about?: number[]) => {
  // An expired advert has the public state as well, so it can be chosen here.
  const own = adverts.filter(({ ownerId, state }) => ownerId === sellerId && state === 'AD_STATE_PUBLIC');
  // Without `about` nothing matches, and the seller's first public advert is taken. A seller
  // without one gets the first advert of the whole list, whoever owns it, so the list mustn't be
  // empty.
  return own.find(({ subcategoryId }) => about?.includes(subcategoryId)) ?? own[0] ?? adverts[0]!;
};

/**
 * The bid for an "offer" line, where `part` is the share of the price: 0.92 of 10000 in "UNIT_EUR"
 * becomes 9200 in "eur". Its id is that of the advert, so two offers on the same advert have the
 * same one.
 */
const offerOn = (advert: Advert, title: string, part: number): ChatBid => {
  const price = advert.features[2] as Price | -1;
  // A price of -1 has no amount to take a share of, so 1000 lei stand in for it: "offer 0.85" then
  // bids 850.
  const { value, unit } = price === -1 ? { value: 1000, unit: 'UNIT_MDL' } : price;
  return {
    id: advert.id,
    status: 'STARTED_BID',
    owner: 'BUYER',
    title,
    price: Math.round(value * part),
    currency: unit.slice(-3).toLowerCase() as ChatBid['currency'],
    active: true,
    root_category_id: String(topCategoryOf(categoryById(advert.subcategoryId)!).id),
    subcategory_id: String(advert.subcategoryId),
    ad_owner_id: advert.ownerId,
  };
};

/**
 * `accounts` and `buyers` are separate lists: buyers also get the generated questions and fill the
 * lists of blocked users. `adverts` is only read.
 */
export function createChat(accounts: Account[], buyers: Account[], adverts: Advert[], now: Seconds): Chat {
  // Accounts are searched before buyers, so an account wins if a login is in both.
  const idOf = (login: string) => [...accounts, ...buyers].find((account) => account.login === login)!.id;

  const messages = [...conversations, ...questionsOf(buyers)].flatMap(
    ({ buyer, seller, about, lang, hoursAgo, unread = 0, lines }) => {
      const [buyerId, sellerId] = [idOf(buyer), idOf(seller)];
      // Chosen once for the conversation, so that its photos, bids and topics are about the same
      // advert.
      const advert = advertOf(adverts, sellerId, about);
      const title = titleOf(advert)[lang];

      return lines.map((line, i): Omit<ChatMessage, 'id'> => {
        // The first character only tells the side, and is cut off before the text is parsed.
        const byBuyer = line.startsWith('>');
        const text = line.slice(1);
        // The pattern must match the whole line, so a sentence that merely contains "photo" stays
        // a text. "call 35" gives the kind "call" and the value "35"; without a match both are
        // undefined.
        const [, kind, value] = /^(photo|call|offer)(?: ([\d.]+))?$/.exec(text) ?? [];
        // Despite its name this is also the share of the price in an offer. It is NaN for texts
        // and photos, which don't use it, so "call" and "offer" always need a number. "call 0"
        // becomes a missed call.
        const seconds = Number(value);
        return {
          senderId: byBuyer ? buyerId : sellerId,
          receiverId: byBuyer ? sellerId : buyerId,
          type: kind === 'photo' ? 'image' : kind === 'call' ? 'call' : kind === 'offer' ? 'bid' : 'text',
          text: kind ? '' : text,
          file: kind === 'photo' ? ((advert.features[14] as string[])[0] ?? null) : null,
          call: kind === 'call' ? { status: seconds > 0 ? 'finished' : 'missed', duration: seconds } : null,
          bid: kind === 'offer' ? offerOn(advert, title, seconds) : null,
          // only the first message is written on the advert's page and has it as its topic
          topic: i === 0 || kind === 'offer' ? { id: advert.id, title } : null,
          sent: now - hoursAgo * 3600 - (lines.length - 1 - i) * 420,
          read: i < lines.length - unread,
        };
      });
    },
  );

  // The ids are given after sorting, so a higher id never means an earlier message, even across
  // conversations. The sort is stable: messages of the same second keep the order of the scripts.
  // A new conversation therefore shifts the ids of all later messages. In `blocked`, `accountId`
  // is the one who blocks and `userId` the one who is blocked; messages between them stay in the
  // list.
  return {
    messages: messages.sort((a, b) => a.sent - b.sent).map((message, i) => ({ ...message, id: 410_001 + i })),
    blocked: [
      { accountId: idOf('ana'), userId: idOf('maxim_s') },
      // blocked users: more than two pages, and exactly one page
      ...buyers.map(({ id }) => ({ accountId: idOf('casa-noua'), userId: id })),
      ...buyers.slice(0, 20).map(({ id }) => ({ accountId: idOf('gadget-md'), userId: id })),
    ],
    removed: {},
  };
}
