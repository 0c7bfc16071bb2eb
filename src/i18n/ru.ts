/*
 * Joins the Russian texts of all areas into one flat dictionary. Its shape comes from the Romanian
 * one, imported as a type and so erased at run time.
 */
import type { Dictionary } from './ro';
import { account } from './ru/account';
import { adForm } from './ru/adForm';
import { adverts } from './ru/adverts';
import { cabinet } from './ru/cabinet';
import { chat } from './ru/chat';
import { common } from './ru/common';
import { counts } from './ru/counts';
import { events } from './ru/events';
import { favorites } from './ru/favorites';
import { map } from './ru/map';
import { onboarding } from './ru/onboarding';
import { payments } from './ru/payments';
import { promotion } from './ru/promotion';
import { search } from './ru/search';
import { sellers } from './ru/sellers';
import { signIn } from './ru/signIn';
import { units } from './ru/units';

/**
 * When two parts share a key, the later spread silently wins. A missing key fails to compile here,
 * but an extra one brought in by a spread does not.
 */
export const ru: Dictionary = {
  ...common,
  ...counts,
  ...units,
  ...search,
  ...favorites,
  ...adverts,
  ...map,
  ...adForm,
  ...chat,
  ...sellers,
  ...cabinet,
  ...events,
  ...account,
  ...signIn,
  ...promotion,
  ...payments,
  ...onboarding,
};
