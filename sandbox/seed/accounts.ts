/*
 * Creates the seeded users in two groups: the named accounts of the `people` table, with their
 * businesses and extra phones, and buyers made by combining first names with initials. Ids are
 * computed from positions, not drawn at random, so they are the same on each run and other seed
 * code can refer to a user by number. Named accounts count from 1 and buyers from 101, which keeps
 * the two ranges apart.
 */
import { day } from '../store/clock.ts';
import type { Account, Business, Phone, Seconds } from '../store/types.ts';

/** All users have the same password. */
const password = 'parola123';

/**
 * Pads the number to the last 12 digits of a UUID, so 1 becomes
 * `5a7d1c00-0000-4000-8000-000000000001`.
 */
export const accountId = (n: number) => `5a7d1c00-0000-4000-8000-${String(n).padStart(12, '0')}`;

/**
 * `number` is the country code and the national number joined without a plus sign: '373' and
 * '69123401' give '37369123401'. A null `verified` means that the phone isn't confirmed.
 */
const phone = (nationalNumber: string, verified: Seconds | null, countryCode = '373'): Phone => ({
  number: countryCode + nationalNumber,
  nationalNumber,
  countryCode,
  verified,
});

// login, full name, phone, age of the account in days
const people: [string, string, string, number][] = [
  ['ana', 'Ana Rusu', '69123401', 1460],
  ['ion', 'Ion Ceban', '69123402', 2900],
  ['motors', 'Motors Grup', '22123403', 2100],
  ['vlad', 'Vlad Munteanu', '69123404', 12],
  ['nou', 'Nicu Olaru', '69123405', 0],
  ['casa-noua', 'Casa Nouă', '22123406', 1800],
  ['gadget-md', 'Gadget MD', '22123407', 900],
  ['irina_b', 'Irina Botnaru', '69123408', 640],
  ['sergiu77', 'Sergiu Popa', '79123409', 1200],
  ['natalia.c', 'Natalia Ciobanu', '68123410', 320],
  ['andrei_auto', 'Andrei Moraru', '79123411', 2450],
  ['elena', 'Elena Grosu', '60123412', 75],
  ['fermierul', 'Gheorghe Lungu', '67123413', 1500],
  ['angajari', 'Angajări Plus', '22123414', 480],
  ['maxim_s', 'Maxim Sîrbu', '78123415', 210],
];

/**
 * Keyed by login. The omitted fields are derived from the account in `createAccounts`, and a login
 * without an entry here becomes a private user.
 */
const businesses: Record<string, Omit<Business, 'id' | 'name' | 'logo' | 'site'>> = {
  motors: {
    plan: 'PREMIUM',
    description: {
      ro: 'Automobile verificate, cu garanție și finanțare.',
      ru: 'Проверенные автомобили с гарантией и в кредит.',
    },
    hasDelivery: false,
  },
  'casa-noua': {
    plan: 'PRO',
    description: {
      ro: 'Agenție imobiliară în Chișinău din 2009.',
      ru: 'Агентство недвижимости в Кишиневе с 2009 года.',
    },
    hasDelivery: false,
  },
  'gadget-md': {
    plan: 'ENTERPRISE',
    description: {
      ro: 'Telefoane și electronice cu livrare în toată țara.',
      ru: 'Телефоны и электроника с доставкой по всей стране.',
    },
    hasDelivery: true,
  },
  angajari: {
    plan: 'PRO',
    description: { ro: 'Locuri de muncă în țară și peste hotare.', ru: 'Работа в стране и за рубежом.' },
    hasDelivery: false,
  },
};

/** Further phone numbers, also foreign ones. */
const otherPhones: Record<string, [countryCode: string, nationalNumber: string][]> = {
  motors: [['373', '69123433']],
  // the agency's agents
  'casa-noua': ['69123441', '69123442', '78123443', '78123444', '60123445'].map((number) => ['373', number]),
  sergiu77: [['40', '722123439']],
};

/**
 * Splits at spaces: the first word is the first name and the rest is the last name, which is empty
 * for a single word. Company names are split the same way.
 */
const namesOf = (fullName: string) => {
  const [firstName = '', ...lastNames] = fullName.split(' ');
  return { firstName, lastName: lastNames.join(' ') };
};

/** Users whose phone isn't confirmed yet. */
const unconfirmed = ['vlad', 'nou'];

/**
 * The order of `people` matters: a row inserted in the middle shifts the ids of those after it,
 * and with them the fixed ids used for activity. Append new users at the end.
 */
export function createAccounts(now: Seconds): Account[] {
  return people.map(([login, fullName, number, age], i) => {
    const id = accountId(i + 1);
    const created = now - age * day;
    const business = businesses[login];
    // The user `nou` has no phone at all, despite the number in the table. Vlad's is unconfirmed,
    // and the others were confirmed a day after the account was created.
    const phones = login === 'nou' ? [] : [phone(number, unconfirmed.includes(login) ? null : created + day)];
    // Extra phones count as confirmed 30 days after creation, so an account that gets one should
    // be older than that.
    for (const [countryCode, nationalNumber] of otherPhones[login] ?? [])
      phones.push(phone(nationalNumber, created + 30 * day, countryCode));
    // The business id is the account id with another first block, so the two share their number
    // but never coincide. Every third account, starting with the third, stays unverified even if
    // its phone is confirmed.
    return {
      id,
      login,
      password,
      email: `${login}@exemplu.md`,
      ...namesOf(fullName),
      avatar: login === 'nou' ? null : `${login}.png`,
      coverImage: business || login === 'ion' ? `${login}.jpg` : null,
      created,
      phones,
      business: business
        ? {
            id: id.replace('5a7d1c00', 'c0a70000'),
            name: fullName,
            logo: `${login}.png`,
            site: `https://${login}.exemplu.md`,
            ...business,
          }
        : null,
      verified: unconfirmed.includes(login) || i % 3 === 2 ? null : created + 2 * day,
      isSuspicious: login === 'vlad',
      currency: 'mdl',
      hideAutoRepublishPopup: false,
      reviewsClosed: false,
    };
  });
}

const firstNames = [
  'alina',
  'bogdan',
  'corina',
  'denis',
  'eugen',
  'felicia',
  'grigore',
  'iulia',
  'lilia',
  'mihai',
  'olga',
  'pavel',
  'radu',
  'stela',
  'tudor',
];

/** Users without adverts, who have only written to sellers. */
export const createBuyers = (now: Seconds): Account[] =>
  ['a', 'g', 'p'].flatMap((initial, i) =>
    firstNames.map((name, j) => {
      // Runs from 101 to 145 and serves three purposes: the id, the age of the account in days and
      // the end of the phone number. For `bogdan.g` it is 101 + 1 * 15 + 1 = 117, which gives the
      // phone 69000117. Three digits keep that number at eight.
      const n = 101 + i * firstNames.length + j;
      const created = now - n * day;
      const login = `${name}.${initial}`;
      return {
        id: accountId(n),
        login,
        password,
        email: `${login}@exemplu.md`,
        firstName: `${name[0]!.toUpperCase()}${name.slice(1)}`,
        lastName: `${initial.toUpperCase()}.`,
        avatar: `${login}.png`,
        coverImage: null,
        created,
        phones: [phone(`69000${n}`, created)],
        business: null,
        verified: null,
        isSuspicious: false,
        currency: 'mdl',
        hideAutoRepublishPopup: false,
        reviewsClosed: false,
      };
    }),
  );
