/**
 * Kinds that take money. `NewAction` requires the shown prices for them, and a journey changes the prices before each
 * is sent.
 *
 * @public
 */
export const paidKinds = [
  'publication',
  'republication',
  'package',
  'report',
  'booster',
  'schedule',
  'label',
  'highlight',
  'wideCard',
  'adFree',
] as const;

export type PaidKind = (typeof paidKinds)[number];

export type FreeKind =
  | 'renewal'
  | 'packageEnd'
  | 'unpaidPackageEnd'
  | 'boosterEnd'
  | 'scheduleEnd'
  | 'labelChange'
  | 'labelEnd'
  | 'highlightEnd'
  | 'wideCardEnd'
  | 'adFreeResumption'
  | 'adFreeEnd'
  | 'hiding'
  | 'showing'
  | 'deletion'
  | 'saving';
