/*
 * Saves the answers of the advert form, either as a finished advert or as a draft. Both mutations
 * start with `readForm`, which finds the account, the existing advert, the category and the
 * feature values. `upsertAd` then validates the values, and only after that creates or changes the
 * advert and lets `publish` choose its state. `upsertDraftAd` skips validation and `publish`, so
 * it accepts an incomplete form.
 */
import { subcategoryBy } from '../../catalogue/catalogue.ts';
import { publicationDays } from '../../catalogue/products.ts';
import type { Category, FeatureDefinition } from '../../catalogue/types.ts';
import { blankServices, recordEvent, renew } from '../../store/adverts.ts';
import { day, now } from '../../store/clock.ts';
import { onSale } from '../../store/sale.ts';
import type { Account, Advert, FeatureValues, Text } from '../../store/types.ts';
import { freeAllowance } from './adForm.ts';
import { type Context, Refusals, type Resolvers, refuse, signedIn } from './context.ts';
import { formGroups } from './form.ts';
import { type Answer, featuresFrom } from './formAnswers.ts';
import { ownAdvert } from './ownAdvert.ts';

type AdInput = {
  id?: string | null;
  categories?: { subcategoryId?: number | null } | null;
  package?: { id?: string | null; autoRenew?: boolean | null } | null;
  features?: Answer[] | null;
};

const measureTypes = ['FEATURE_PRICE', 'FEATURE_INT_UNIT', 'FEATURE_FLOAT_UNIT'];
const textTypes = ['FEATURE_TITLE', 'FEATURE_BODY'];

/** The part of an answer that is validated: the number of a measure, the text of a title, … */
function contentOf({ type }: FeatureDefinition, value: unknown): unknown {
  const answer = (value ?? {}) as {
    value?: unknown;
    ro?: string;
    phone_numbers?: string[];
    without_number?: boolean;
  };
  if (measureTypes.includes(type)) return answer.value;
  // The Romanian text alone decides whether a title or body is filled in, and one made only of
  // spaces counts as empty.
  if (textTypes.includes(type)) return answer.ro?.trim();
  // Choosing to show no number gives `true`, which counts as an answer, so a required contacts
  // field passes without a phone.
  if (type === 'FEATURE_CONTACTS') return answer.without_number || answer.phone_numbers;
  if (type === 'FEATURE_MAP_POINT') {
    const { lat, lon } = (value ?? {}) as { lat?: number; lon?: number };
    return lat && lon ? value : null;
  }
  return value;
}

/**
 * 0 and false are answers, so a plain falsy check would be wrong here.
 */
const isMissing = (content: unknown) =>
  content === undefined ||
  content === null ||
  content === '' ||
  (Array.isArray(content) && content.length === 0);

/**
 * Returns the first problem found, in the order missing, pattern, range, or null if the answer is
 * fine. An optional feature without an answer skips the other checks.
 */
function errorOf(definition: FeatureDefinition, value: unknown): Text | null {
  const { title, required, range, regexp, options } = definition;
  const content = contentOf(definition, value);
  if (isMissing(content))
    return required ? { ro: `Completați câmpul „${title.ro}”`, ru: `Заполните поле «${title.ru}»` } : null;
  if (regexp && !new RegExp(regexp).test(String(content)))
    return { ro: `„${title.ro}”: valoare neacceptată`, ru: `«${title.ru}»: недопустимое значение` };
  // The range limits the length of a text, the number of items in a list, or the number itself.
  // With a range of 5 to 50, a title of 3 letters is refused, and so is a price of 3.
  const size = typeof content === 'string' || Array.isArray(content) ? content.length : Number(content);
  // Features with options skip the range check.
  if (!range || options.length > 0 || (size >= range.min && size <= range.max)) return null;
  return {
    ro: `„${title.ro}”: de la ${range.min} până la ${range.max}`,
    ru: `«${title.ru}»: от ${range.min} до ${range.max}`,
  };
}

const refusal = (id: number, text: Text) =>
  refuse(text.ro, { code: 'BAD_USER_INPUT', field: `features.${id}`, i18n: text });

function validate(category: Category, values: FeatureValues, account: Account) {
  // The form depends on the answer to feature 1, so only the features shown for that answer are
  // checked.
  const refusals = formGroups(category, values[1] as number | undefined)
    .flatMap(({ features }) => features)
    .flatMap((definition) => {
      // Collects a refusal for each wrong answer instead of stopping at the first, so the client
      // can mark them all at once.
      const text = errorOf(definition, values[definition.id]);
      return text ? [refusal(definition.id, text)] : [];
    });
  const numbers = (values[16] as { phone_numbers?: string[] } | undefined)?.phone_numbers ?? [];
  // A number of the account that isn't verified is refused just like a stranger's.
  const own = account.phones.filter(({ verified }) => verified).map(({ number }) => number);
  if (numbers.some((number) => !own.includes(number)))
    refusals.push(refusal(16, { ro: 'Numărul nu este confirmat', ru: 'Номер не подтверждён' }));
  if (refusals.length > 0) throw new Refusals(refusals);
}

const createAdvert = (state: Context['state'], { id: ownerId }: Account, subcategoryId: number): Advert => {
  // Raises the counter before using it: after 41 the new id is "42". The advert isn't in the store
  // yet; the caller puts it there.
  state.lastId += 1;
  return {
    id: String(state.lastId),
    ownerId,
    subcategoryId,
    state: 'AD_STATE_DRAFT',
    posted: now(),
    reseted: now(),
    expire: now() + publicationDays * day,
    features: {},
    ...blankServices(),
  };
};

/** Reads the form's answers. An existing advert keeps the features that the form doesn't send. */
function readForm(input: AdInput, context: Context) {
  const account = signedIn(context);
  const existing = input.id ? ownAdvert(context, input.id) : undefined;
  // The subcategory of an existing advert wins over the one in the input, so an edit can't move it
  // to another category.
  const category = subcategoryBy(existing?.subcategoryId ?? input.categories?.subcategoryId);
  if (!category) throw refuse('No such subcategory');
  return {
    account,
    existing,
    category,
    values: featuresFrom(input.features ?? [], context.media, existing ?? { subcategoryId: category.id }),
  };
}

function publish(
  advert: Advert,
  input: AdInput,
  { account, category }: ReturnType<typeof readForm>,
  context: Context,
) {
  const wasPublished = ['AD_STATE_PUBLIC', 'AD_STATE_HIDDEN'].includes(advert.state);
  const offer = onSale(context.state).packages.find(({ id }) => id === input.package?.id);
  // Only a different package replaces the current one, and it starts as unpaid. Choosing the same
  // package again keeps its state and start time and updates just the renewal flag. An unknown
  // package id changes nothing.
  if (offer && advert.package?.alias !== offer.alias)
    advert.package = {
      alias: offer.alias,
      state: 'AD_PRODUCT_STATE_UNPAID',
      startedAt: now(),
      renewAutomatically: !!input.package?.autoRenew,
    };
  else if (offer && advert.package) advert.package.renewAutomatically = !!input.package?.autoRenew;
  // Editing a public or hidden advert ends here, so it keeps its state and isn't renewed.
  if (wasPublished) return;
  // Must be read before the state changes below. A blocked advert goes back to moderation here,
  // even if it would be free.
  const isDoubtful =
    account.isSuspicious ||
    category.isPremoderated ||
    ['AD_STATE_BLOCKED', 'AD_STATE_PRE_MODERATION'].includes(advert.state);
  const isFree = freeAllowance(context.state, account, category, advert.id).freeAd;
  advert.blockReasons = [];
  renew(advert);
  if (isDoubtful) advert.state = 'AD_STATE_PRE_MODERATION';
  else advert.state = isFree ? 'AD_STATE_PUBLIC' : 'AD_STATE_NEED_PAY';
}

export const saveAdvertResolvers: Resolvers = {
  Mutation: {
    upsertAd(_, { input = {} }: { input?: AdInput }, context) {
      const form = readForm(input, context);
      const { account, existing, category, values } = form;
      validate(category, values, account);
      const advert = existing ?? createAdvert(context.state, account, category.id);
      advert.features = values;
      publish(advert, input, form, context);
      // Needed for a new advert; an existing one is already stored under this id.
      context.state.adverts[advert.id] = advert;
      recordEvent(context.state, advert, existing ? 'AD_EDIT' : 'AD_ADD');
      return advert;
    },
    upsertDraftAd(_, { input = {} }: { input?: AdInput }, context) {
      const { account, existing, category, values } = readForm(input, context);
      // A new advert starts as AD_STATE_DRAFT, and an existing one keeps the state that it has.
      const advert = existing ?? createAdvert(context.state, account, category.id);
      advert.features = values;
      context.state.adverts[advert.id] = advert;
      recordEvent(context.state, advert, existing ? 'DRAFT_EDIT' : 'DRAFT_ADD');
      return advert;
    },
  },
};
