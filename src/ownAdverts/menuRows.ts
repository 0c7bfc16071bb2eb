/*
 * Decides which actions the menu offers, what they are called and which are greyed out. `factsOf`
 * reduces the adverts to flags, and `menuRows` combines these with two options into a list in
 * fixed order. Nothing is run here: the `action` of a row is the key by which the hook finds its
 * handler. The flags depend on the clock through the expiry check, so the same adverts can give
 * other rows later.
 */
import type { IconName } from '@/components/iconName';
import { UniqTestIdEnum } from '@/components/testIds';
import type { TextKey } from '@/i18n/textOf';
import { factsOf, type MenuAdvert } from './menuAdvert';

export enum SettingsItemBadge {
  /**
   * Says only that the row shows a package; `RightBadge` finds out whether one is active.
   */
  PACKAGE = 'package',
  GREEN = 'green',
}

/**
 * A new action also needs a handler in `useAdModalSettingsProps`, whose record is keyed by this
 * type. `pay` and `republish` share one row, so they don't appear together.
 */
export type MenuAction =
  | 'edit'
  | 'hide'
  | 'show'
  | 'pay'
  | 'republish'
  | 'autoRepublish'
  | 'packages'
  | 'label'
  | 'highlight'
  | 'booster'
  | 'statistics'
  | 'history'
  | 'delete';

type MenuRow = {
  action: MenuAction;
  icon: IconName;
  title: TextKey;
  testId: string;
  visible: boolean;
  badge: SettingsItemBadge | null;
  /** Greyed out and disabled. */
  inactive: boolean;
};

type Options = {
  /** The menu was opened by a promote button, and has only rows that promote the advert. */
  isPromoting: boolean;
  /**
   * Matters only to the `show` row, and only if the selection isn't a single advert.
   */
  canShowMultipleAds: boolean;
};

const testIds = UniqTestIdEnum.MULTIACTIONS;

/**
 * Expiry outranks a due payment: a single advert with both gets `extend_ad`, and with it the
 * action `republish` instead of `pay`. Several adverts get `republication` whatever their state.
 */
const republicationTitle = ({ isSingle, isExpired, isPaymentDue }: ReturnType<typeof factsOf>): TextKey => {
  if (isSingle && isExpired) return 'extend_ad';
  return isSingle && isPaymentDue ? 'need_pay' : 'republication';
};

/** All rows in order. Rows that don't fit the adverts have `visible: false`. */
export function menuRows(ads: MenuAdvert[], { isPromoting, canShowMultipleAds }: Options): MenuRow[] {
  const facts = factsOf(ads);
  const { isSingle, isOutOfService, isHidden, isDueOrExpired } = facts;
  // No green badge for several adverts, since the flags behind it describe the first one alone.
  const green = (isOn: boolean) => (isSingle && isOn ? SettingsItemBadge.GREEN : null);

  const title = republicationTitle(facts);
  // Taken from the title, so that title, action and test id of the shared row agree.
  const isPayment = title === 'need_pay';
  // For the label and highlight rows. The booster row has its own condition, because it may also
  // appear for several adverts, judged by the first.
  const isInLists = isSingle && !isOutOfService && !isDueOrExpired && !isHidden;

  const row = (
    action: MenuAction,
    icon: IconName,
    title: TextKey,
    testId: string,
    visible: boolean,
    badge: MenuRow['badge'] = null,
    inactive = false,
  ): MenuRow => ({ action, icon, title, testId, visible, badge, inactive });

  // `isPromoting` removes the rows for editing, hiding, statistics, history and deletion. The
  // package row stays for a single advert that is hidden, expired or to be paid, but greyed out. A
  // package that republishes removes the automatic republication row only when several adverts are
  // selected.
  return [
    row('edit', 'edit', 'edit', testIds.EDIT, isSingle && !isPromoting),
    row('hide', 'eye_hidden', 'hide', testIds.HIDE_AD, facts.isSomePublic && !isPromoting),
    row(
      'show',
      'eye_hidden_visible',
      'unhide',
      testIds.SHOW_AD,
      (isSingle || canShowMultipleAds) && facts.isAllHidden,
    ),
    row(
      isPayment ? 'pay' : 'republish',
      'refresh',
      title,
      isPayment ? testIds.PUBLISH : testIds.REPUBLISH,
      !isOutOfService,
    ),
    row(
      'autoRepublish',
      'autorepublicator',
      facts.isAutoRepublicationOn ? 'edit_auto_republication' : 'set_auto_republication',
      testIds.AUTOREPUBLISH,
      !isOutOfService && !facts.isExpired && !isHidden && (isSingle || !facts.packageRepublishes),
      green(facts.isAutoRepublicationOn),
    ),
    row(
      'packages',
      'packages',
      'lift_package',
      testIds.PACKAGES,
      isSingle && !isOutOfService,
      SettingsItemBadge.PACKAGE,
      isDueOrExpired || isHidden,
    ),
    row('label', 'label', 'add_label', testIds.LABEL, isInLists, green(facts.isLabelOn)),
    row(
      'highlight',
      'paint',
      'colorize',
      testIds.HIGHLIGHT,
      isInLists && !facts.packageHighlights,
      green(facts.isHighlightOn),
    ),
    row(
      'booster',
      'booster',
      facts.isBoosterOn ? 'booster_edit' : 'booster',
      testIds.BOOSTER,
      facts.isPublic && !isDueOrExpired && !isOutOfService && !facts.packageBoosts,
      green(facts.isBoosterOn),
    ),
    row(
      'statistics',
      'statistics',
      'ad_statistic',
      testIds.STATISTICS,
      isSingle && !facts.isDraft && !isPromoting,
    ),
    row('history', 'history', 'my_ad_event_history', testIds.HISTORY, isSingle && !isPromoting),
    row('delete', 'trash', 'remove', testIds.DELETE, !isPromoting),
  ];
}
