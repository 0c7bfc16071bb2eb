import type { ApolloClient } from '@apollo/client';
import { isPackageActive } from '@/adverts/activePackage';
import { Ad_ProductState, Ad_ProductType, Ad_State } from '@/config/schemaTypes';
import type { TextKey } from '@/i18n/textOf';
import { captureException } from '@/platform/errorReporter';
import type { WeekSchedule } from '@/state/autoRepublication';
import { isAdFree } from '../adFree';
import { findBegunBoosters } from '../boosters';
import { saveReport } from '../boughtReports';
import { fetchAdvertStates, fetchAdverts } from '../fetchAdverts';
import { findRepublished } from '../findRepublished';
import { toCents } from '../money';
import { fetchPaymentsSince, isForReport } from '../payments';
import {
  fetchProductSettings,
  type ProductSettings,
  runningHighlight,
  runningLabel,
} from '../productSettings';
import { isSameWeek, wholeWeek } from '../weekSchedule';
import { hasWideCard } from '../wideCard';
import type { FreeKind, PaidKind } from './kindNames';

type Client = ApolloClient<object>;

/**
 * What an action changes. Publishing, republishing and buying a package are one product, because a package does all
 * three. So are a wide card and a highlight, which exclude each other.
 */
export type Product =
  | 'placement'
  | 'booster'
  | 'schedule'
  | 'label'
  | 'highlight'
  | 'visibility'
  | 'content'
  | 'report'
  | 'adFree';

type FindDone<Details> = (
  client: Client,
  ids: string[],
  details: Details,
  paymentsBefore: string[],
) => Promise<string[]>;

/** Stores on the phone what no server returns later. May replace the text of the success alert. */
type SaveResult = (ids: string[], answer?: unknown) => Promise<TextKey | undefined>;

/**
 * `findDoneIds` asks the servers which of the adverts have the wanted state now. `details` are plain data, since the
 * app may have been restarted after the request.
 */
const define = <Details = undefined>(
  product: Product,
  findDoneIds: FindDone<Details>,
  saveResult?: SaveResult,
) => ({
  product,
  findDoneIds,
  saveResult,
  /** Free, and harmless if it is sent twice. */
  isRepeatable: false,
  /**
   * It can be pressed at any time, is sent after the earlier actions of its adverts, and its caller shows the outcome.
   * Other kinds can't be pressed while another action of the advert is pending.
   */
  waitsForTurn: false,
  /** The advert doesn't show whether it was paid for, so the wallet's new payments tell the outcome. */
  isSeenInWallet: false,
});

/** Stops a service. Repeating it does no harm, so after a lost answer it can be pressed again at once. */
const defineStop = (product: Product, findDoneIds: FindDone<undefined>) => ({
  ...define(product, findDoneIds),
  isRepeatable: true,
});

/** A free change outside the paid screens. */
const defineFreeChange = (product: Product, findDoneIds: FindDone<undefined>) => ({
  ...defineStop(product, findDoneIds),
  waitsForTurn: true,
});

const inState =
  (state: Ad_State): FindDone<undefined> =>
  async (client, ids) => {
    const states = await fetchAdvertStates(client, ids);
    return ids.filter((id) => states.get(id) === state);
  };

type Asked = Awaited<ReturnType<typeof fetchAdverts>>[number];

const whichAdverts =
  <Details>(isDone: (advert: Asked, details: Details) => boolean): FindDone<Details> =>
  async (client, ids, details) =>
    (await fetchAdverts(client, ids)).flatMap((advert) => (isDone(advert, details) ? advert.id : []));

const { AdStateNeedPay, AdStateDraft, AdStateRemoved, AdStateUnspecified } = Ad_State;

export const isPublished = ({ state }: Pick<Asked, 'state'>) =>
  !!state && ![AdStateNeedPay, AdStateDraft, AdStateRemoved, AdStateUnspecified].includes(state);

type WantedPackage = { alias?: string; renew?: boolean };

const hasPackage = ({ package: own }: Asked, { alias, renew }: WantedPackage) =>
  isPackageActive(own) && own?.name === alias && (renew === undefined || renew === !!own?.renewAutomatically);

const findPaidReport: FindDone<{ price: number }> = async (client, ids, { price }, paymentsBefore) => {
  const payments = await fetchPaymentsSince(client, paymentsBefore);
  const isPaid = payments.some(
    (payment) => toCents(payment.amount) === toCents(price) && isForReport(payment),
  );
  return isPaid ? ids : [];
};

const saveBoughtReport: SaveResult = async ([adId = ''], answer) => {
  const { reportId = '' } = (answer ?? {}) as { reportId?: string };
  // the action has to finish even if the phone's storage is full
  await saveReport(adId, reportId).catch(captureException);
  return reportId ? undefined : 'cadastr_no_report';
};

/** For products of a single advert or of the user. */
const single =
  <Details = undefined>(
    isDone: (client: Client, id: string, details: Details) => Promise<boolean>,
  ): FindDone<Details> =>
  async (client, ids, details) =>
    (await isDone(client, ids[0] ?? '', details)) ? ids : [];

const inSettings = <Details = undefined>(
  type: Ad_ProductType,
  isDone: (settings: ProductSettings, details: Details) => boolean,
) =>
  single<Details>(async (client, id, details) =>
    isDone(await fetchProductSettings(client, id, type), details),
  );

const { AdProductTypeLabel: LABEL, AdProductTypeListHighlighting: HIGHLIGHT } = Ad_ProductType;

const isLabelled = (settings: ProductSettings, { labelId }: { labelId?: number | null }) =>
  runningLabel(settings)?.labelId === labelId;
const hasNothingBought = ({ selectedProduct }: ProductSettings) =>
  selectedProduct?.state !== Ad_ProductState.AdProductStateActive;

const hasWeek = ({ autoRepublish }: Pick<Asked, 'autoRepublish'>, { week }: { week: WeekSchedule }) =>
  !!autoRepublish?.enabled && isSameWeek(wholeWeek(autoRepublish.schedule ?? {}), week);

export const actionKinds = {
  publication: define('placement', whichAdverts(isPublished)),
  republication: { ...define('placement', findRepublished), isSeenInWallet: true },
  package: define('placement', whichAdverts(hasPackage)),
  renewal: define('placement', whichAdverts(hasPackage)),
  packageEnd: defineStop(
    'placement',
    whichAdverts(({ package: own }) => !isPackageActive(own)),
  ),
  unpaidPackageEnd: defineFreeChange(
    'placement',
    whichAdverts(({ package: own }) => !own),
  ),
  hiding: defineFreeChange('visibility', inState(Ad_State.AdStateHidden)),
  showing: defineFreeChange('visibility', inState(Ad_State.AdStatePublic)),
  deletion: defineFreeChange('visibility', inState(Ad_State.AdStateRemoved)),
  // the form finds out by itself whether a save without an answer has worked
  saving: defineFreeChange('content', async () => []),
  report: { ...define('report', findPaidReport, saveBoughtReport), isSeenInWallet: true },
  booster: define('booster', findBegunBoosters),
  boosterEnd: defineStop(
    'booster',
    whichAdverts(({ booster }) => !booster?.enable),
  ),
  schedule: define('schedule', whichAdverts(hasWeek)),
  scheduleEnd: defineStop(
    'schedule',
    whichAdverts(({ autoRepublish }) => !autoRepublish?.enabled),
  ),
  label: define('label', inSettings(LABEL, isLabelled)),
  labelChange: define('label', inSettings(LABEL, isLabelled)),
  labelEnd: defineStop('label', inSettings(LABEL, hasNothingBought)),
  highlight: define(
    'highlight',
    inSettings(
      HIGHLIGHT,
      (settings, { productId }: { productId: string }) => runningHighlight(settings).bought?.id === productId,
    ),
  ),
  highlightEnd: defineStop('highlight', inSettings(HIGHLIGHT, hasNothingBought)),
  wideCard: define('highlight', single(hasWideCard)),
  wideCardEnd: defineStop(
    'highlight',
    single(async (client, id) => !(await hasWideCard(client, id))),
  ),
  adFree: define('adFree', single(isAdFree)),
  adFreeResumption: define('adFree', single(isAdFree)),
  adFreeEnd: defineStop(
    'adFree',
    single(async (client) => !(await isAdFree(client))),
  ),
} satisfies Record<PaidKind | FreeKind, object>;

export type ActionKind = keyof typeof actionKinds;

export type DetailsOf<Kind extends ActionKind> = Parameters<(typeof actionKinds)[Kind]['findDoneIds']>[2];
