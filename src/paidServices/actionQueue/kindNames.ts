/** These take money. `NewAction` demands the prices that the screen shows, and a journey changes them before the press. */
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
