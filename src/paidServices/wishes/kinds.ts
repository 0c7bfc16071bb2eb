import type { ApolloClient } from '@apollo/client';
import { isPackageActive } from '@/adverts/activePackage';
import { Ad_ProductState, Ad_ProductType, Ad_State } from '@/config/schemaTypes';
import type { TextKey } from '@/i18n/textOf';
import { captureException } from '@/platform/errorReporter';
import type { WeekSchedule } from '@/state/autoRepublication';
import { isAdFree } from '../adFree';
import { askAdverts } from '../askAdverts';
import { findBegunBoosters } from '../boosters';
import { keepReport } from '../boughtReports';
import { findRepublished } from '../findRepublished';
import { toCents } from '../money';
import { askPaidSince } from '../payments';
import { askProductSettings, type ProductSettings, runningHighlight, runningLabel } from '../productSettings';
import { isSameWeek, wholeWeek } from '../weekSchedule';
import { hasWideCard } from '../wideCard';

type Client = ApolloClient<object>;

/**
 * Of each product an advert gets one wish at a time. Publishing, raising and packaging it are one product: a package does
 * all three, and who pays for the others meanwhile pays for nothing. A wide card and a highlight exclude each other.
 */
export type Product = 'placement' | 'report' | 'booster' | 'schedule' | 'label' | 'highlight' | 'adFree';

type Look<Before> = (client: Client, ids: string[], before: Before, noted: string[]) => Promise<string[]>;

/** Keeps on the phone what no server tells later. Gives the news, where they aren't those of the wish. */
type Keep = (ids: string[], answer?: unknown) => Promise<TextKey | undefined>;

/**
 * `look` asks the servers which of the adverts have by now what was wished for. It may be asked long after the wish, in
 * an app that was opened anew: what it compares with is kept as `before`, and is plain data.
 */
const kind = <Before = undefined>(product: Product, look: Look<Before>, keep?: Keep) => ({
  product,
  look,
  keep,
  isFree: false,
  /** A stop that comes late would end it, too. */
  isStoppable: true,
  /** Only the wallet tells that it was paid for: `noted` are the payments that stood there before. */
  isSeenInWallet: false,
});

/**
 * Ends a service. Asked for twice it does no harm: who has lost the network needn't wait until it can't come any more.
 * Only what it would end waits.
 */
const end = (product: Product, look: Look<undefined>) => ({
  ...kind(product, look),
  isFree: true,
  isStoppable: false,
});

type Asked = Awaited<ReturnType<typeof askAdverts>>[number];

const whichAdverts =
  <Before>(isDone: (advert: Asked, before: Before) => boolean): Look<Before> =>
  async (client, ids, before) =>
    (await askAdverts(client, ids)).flatMap((advert) => (isDone(advert, before) ? advert.id : []));

const { AdStateNeedPay, AdStateDraft, AdStateRemoved, AdStateUnspecified } = Ad_State;

/** One that is deleted while it is being paid for never gets there. */
export const isPublished = ({ state }: Pick<Asked, 'state'>) =>
  !!state && ![AdStateNeedPay, AdStateDraft, AdStateRemoved, AdStateUnspecified].includes(state);

type WantedPackage = { alias?: string; renew?: boolean };

const hasPackage = ({ package: own }: Asked, { alias, renew }: WantedPackage) =>
  isPackageActive(own) && own?.name === alias && (renew === undefined || renew === !!own?.renewAutomatically);

const findPaid: Look<{ price: number }> = async (client, ids, { price }, noted) => {
  const paid = await askPaidSince(client, noted);
  return paid.some((amount) => toCents(amount) === toCents(price)) ? ids : [];
};

const keepBought: Keep = async ([adId = ''], answer) => {
  const { reportId = '' } = (answer ?? {}) as { reportId?: string };
  // a full storage mustn't keep the wish from its end
  await keepReport(adId, reportId).catch(captureException);
  return reportId ? undefined : 'cadastr_no_report';
};

/** For products of a single advert, or of the person. */
const single =
  <Before = undefined>(
    isDone: (client: Client, id: string, before: Before) => Promise<boolean>,
  ): Look<Before> =>
  async (client, ids, before) =>
    (await isDone(client, ids[0] ?? '', before)) ? ids : [];

const inSettings = <Before = undefined>(
  type: Ad_ProductType,
  isDone: (settings: ProductSettings, before: Before) => boolean,
) => single<Before>(async (client, id, before) => isDone(await askProductSettings(client, id, type), before));

const { AdProductTypeLabel: LABEL, AdProductTypeListHighlighting: HIGHLIGHT } = Ad_ProductType;

const isLabelled = (settings: ProductSettings, { labelId }: { labelId?: number | null }) =>
  runningLabel(settings)?.labelId === labelId;
const hasNothingBought = ({ selectedProduct }: ProductSettings) =>
  selectedProduct?.state !== Ad_ProductState.AdProductStateActive;

const hasWeek = ({ autoRepublish }: Pick<Asked, 'autoRepublish'>, { week }: { week: WeekSchedule }) =>
  !!autoRepublish?.enabled && isSameWeek(wholeWeek(autoRepublish.schedule ?? {}), week);

export const kinds = {
  publication: { ...kind('placement', whichAdverts(isPublished)), isStoppable: false },
  republication: { ...kind('placement', findRepublished), isSeenInWallet: true, isStoppable: false },
  package: kind('placement', whichAdverts(hasPackage)),
  renewal: kind('placement', whichAdverts(hasPackage)),
  packageEnd: end(
    'placement',
    whichAdverts(({ package: own }) => !isPackageActive(own)),
  ),
  report: { ...kind('report', findPaid, keepBought), isSeenInWallet: true },
  booster: kind('booster', findBegunBoosters),
  boosterEnd: end(
    'booster',
    whichAdverts(({ booster }) => !booster?.enable),
  ),
  schedule: kind('schedule', whichAdverts(hasWeek)),
  scheduleEnd: end(
    'schedule',
    whichAdverts(({ autoRepublish }) => !autoRepublish?.enabled),
  ),
  label: kind('label', inSettings(LABEL, isLabelled)),
  labelChange: kind('label', inSettings(LABEL, isLabelled)),
  labelEnd: end('label', inSettings(LABEL, hasNothingBought)),
  highlight: kind(
    'highlight',
    inSettings(
      HIGHLIGHT,
      (settings, { productId }: { productId: string }) => runningHighlight(settings).bought?.id === productId,
    ),
  ),
  highlightEnd: end('highlight', inSettings(HIGHLIGHT, hasNothingBought)),
  wideCard: kind('highlight', single(hasWideCard)),
  wideCardEnd: end(
    'highlight',
    single(async (client, id) => !(await hasWideCard(client, id))),
  ),
  adFree: kind('adFree', single(isAdFree)),
  adFreeEnd: end(
    'adFree',
    single(async (client) => !(await isAdFree(client))),
  ),
};

export type Kind = keyof typeof kinds;

export type Before<Wished extends Kind> = Parameters<(typeof kinds)[Wished]['look']>[2];
