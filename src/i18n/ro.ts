/*
 * Merges the Romanian texts of all topics into one dictionary, and derives from it the type that
 * gives the translation keys their types. The topics share one level of keys, without a prefix for
 * their file.
 */
import { account } from './ro/account';
import { adForm } from './ro/adForm';
import { adverts } from './ro/adverts';
import { cabinet } from './ro/cabinet';
import { chat } from './ro/chat';
import { common } from './ro/common';
import { counts } from './ro/counts';
import { events } from './ro/events';
import { favorites } from './ro/favorites';
import { map } from './ro/map';
import { onboarding } from './ro/onboarding';
import { payments } from './ro/payments';
import { promotion } from './ro/promotion';
import { search } from './ro/search';
import { sellers } from './ro/sellers';
import { signIn } from './ro/signIn';
import { units } from './ro/units';

/**
 * Where two parts have the same key, the later spread wins without an error, so keys must be
 * unique across them.
 */
export const ro = {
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

export type Dictionary = typeof ro;
