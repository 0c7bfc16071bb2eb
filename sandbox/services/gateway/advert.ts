/*
 * Resolves the fields of an advert that need work beyond reading the stored record: titles,
 * moderation, grouped characteristics, and the paid products shown on it. Labels and highlighting
 * can come from a separate purchase or from a package, so the display helpers consult both, while
 * packageProduct describes the package's contents alone. Prices are read from the current sale in
 * the state, not from the purchase.
 */
import { categoryById, ownFeatures } from '../../catalogue/catalogue.ts';
import { featureById, optionById } from '../../catalogue/features.ts';
import { labelByNumber, packageByAlias, productIds } from '../../catalogue/products.ts';
import type { FeatureDefinition } from '../../catalogue/types.ts';
import { packageRuns, productRuns } from '../../store/adverts.ts';
import { day } from '../../store/clock.ts';
import { highlightingOf, labelOfPackage } from '../../store/displayProducts.ts';
import { boosterState } from '../../store/promotion.ts';
import { onSale } from '../../store/sale.ts';
import { isExpired, titleOf } from '../../store/search.ts';
import type { Advert, AdvertPackage } from '../../store/types.ts';
import type { Context, Resolvers } from './context.ts';
import { featureValue } from './features.ts';

type Alias = { alias: string };
type PackageOf = AdvertPackage & { labelId: number | null };

const highlightingAliases: Record<string, string> = {
  FRAME: productIds.frame,
  ANIMATION: productIds.animation,
  ANIMATION_AND_FRAME: productIds.animationAndFrame,
};

/**
 * A label bought separately wins over the one in a package. If neither runs, the result is
 * undefined and no label is shown.
 */
function displayLabel(advert: Advert) {
  const fromPackage = packageRuns(advert.package) ? labelOfPackage(advert.package) : undefined;
  const label = productRuns(advert.label) ? labelByNumber(advert.label.labelId) : fromPackage;
  return (
    label && {
      __typename: 'DisplayLabel',
      enable: true,
      title: label.title,
      color: label.colour,
      gradient: null,
    }
  );
}

/**
 * The two sources are alternatives: either a running purchase or a running package with this
 * highlighting is enough.
 */
function displayHighlighting(advert: Advert, alias: string, typeName: string) {
  const wanted = highlightingAliases[alias];
  const isBought = productRuns(advert.highlighting) && advert.highlighting?.productId === wanted;
  const isPackaged = packageRuns(advert.package) && highlightingOf(advert.package) === wanted;
  return isBought || isPackaged ? { __typename: typeName, enable: true } : null;
}

const displayTypes: Record<string, string> = {
  FRAME: 'DisplayFrame',
  ANIMATION: 'DisplayAnimation',
  ANIMATION_AND_FRAME: 'DisplayAnimationAndFrame',
};

/**
 * The same aliases as in displayTypes, but with the type names for settings inside a package. The
 * keys of the three tables must stay in step, since one alias is looked up in them.
 */
const packageTypes: Record<string, string> = {
  FRAME: 'FrameSettings',
  ANIMATION: 'AnimationSettings',
  ANIMATION_AND_FRAME: 'AnimationAndFrameSettings',
};

/**
 * Describes one product of a bought package by alias. The period counts from the purchase, so a
 * duration of 7 ends 7 days after startedAt. A package that no longer runs is still described,
 * with enable set to false.
 */
function packageProduct(bought: AdvertPackage, alias: string) {
  const offer = packageByAlias(bought.alias);
  const enable = packageRuns(bought);
  const { duration } = offer;
  const activeUntil = bought.startedAt + duration * day;
  if (alias === 'AUTOREPUBLISH')
    return { __typename: 'AutoRepublishSettings', enable, schedule: offer.schedule };
  // A package without a booster returns the offer's own empty value here instead of settings.
  if (alias === 'BOOSTER')
    return offer.booster && { __typename: 'BoosterSettings', enable, state: 'RUNNING', republish: false };
  if (alias === 'LABEL') {
    const label = labelOfPackage(bought);
    return (
      label && {
        __typename: 'LabelSettings',
        labelId: label.number,
        enable,
        duration,
        activeUntil,
        color: label.colour,
      }
    );
  }
  // A package has at most one highlighting, so asking for one of the other aliases gives null.
  const productId = highlightingOf(bought);
  if (!productId || productId !== highlightingAliases[alias]) return null;
  return { __typename: packageTypes[alias], id: productId, enable, duration, activeUntil };
}

/**
 * Builds the page's groups from the features that the advert has a value for. Values such as false
 * or 0 count as given, since the test is for undefined alone.
 */
function characteristics(advert: Advert, context: Context) {
  const { lang } = context;
  const given = (definitions: FeatureDefinition[]) =>
    definitions.filter(({ id }) => advert.features[id] !== undefined);
  // An id without a definition is dropped by flatMap instead of leaving a hole in the list.
  const common = (ids: number[]) => given(ids.flatMap((id) => featureById(id) ?? []));
  const own = given(ownFeatures(categoryById(advert.subcategoryId)!));
  // The option title is looked up by treating the value as an option id, and is empty when no
  // option matches. A link needs both a filter and options to choose from.
  const control = (definition: FeatureDefinition) => ({
    type: definition.control,
    title: definition.title[lang],
    feature: featureValue(advert, definition.id, context),
    option_title: optionById(advert.features[definition.id] as number)?.title[lang] ?? '',
    with_link: !!definition.filter && definition.options.length > 0,
  });
  // Boolean features form their own group, and the remaining ones follow the common features in
  // the first group.
  const ticks = own.filter(({ type }) => type === 'FEATURE_BOOLEAN');
  const others = own.filter(({ type }) => type !== 'FEATURE_BOOLEAN');
  // Titles match the lists below by position, and are assigned before empty groups are dropped. An
  // advert without ticks therefore still gets the third title, not the second, for its contacts.
  const titles = {
    ro: ['Caracteristici', 'Dotări', 'Contacte'],
    ru: ['Характеристики', 'Комплектация', 'Контакты'],
  }[lang];
  // includes features that the app shows elsewhere on the page and leaves out here
  return [[...common([1, 2, 12]), ...others], ticks, common([16])]
    .map((list, i) => ({ title: titles[i], controls: list.map(control) }))
    .filter(({ controls }) => controls.length > 0);
}

export const advertResolvers: Resolvers = {
  Advert: {
    title: (advert: Advert, _, { lang }) => titleOf(advert)[lang],
    isExpired,
    owner: (advert: Advert, _, { state }) => state.accounts[advert.ownerId],
    moderation: ({ state, blockReasons }: Advert) => ({
      status: state === 'AD_STATE_BLOCKED' ? 'blocked' : 'accepted',
      blockReasons,
    }),
    subCategory: (advert: Advert) => categoryById(advert.subcategoryId),
    // without a package that has expired
    package: ({ package: own }: Advert) =>
      own?.state === 'AD_PRODUCT_STATE_UNPAID' || packageRuns(own) ? own : null,
    groups: (advert: Advert, _, context) => characteristics(advert, context),
    autoRepublish: ({ autoRepublish }: Advert, _, { state }) => ({
      ...autoRepublish,
      republishPrice: onSale(state).prices.autoRepublish,
    }),
    feature: (advert: Advert, { id }: { id: number }, context) => featureValue(advert, id, context),
    // A booster stays visible after it has stopped or expired, with enable false, and an advert
    // that never had one gives null.
    product: (advert: Advert, { alias }: Alias, { state }) =>
      alias === 'BOOSTER' && advert.booster
        ? {
            __typename: 'BoosterSettings',
            enable: !['STOPPED', 'EXPIRED'].includes(boosterState(state, advert)!),
            state: boosterState(state, advert),
            republish: advert.booster.republish,
          }
        : null,
    displayProduct: (advert: Advert, { alias }: Alias) =>
      alias === 'LABEL'
        ? displayLabel(advert)
        : displayHighlighting(advert, alias, displayTypes[alias] ?? ''),
  },
  DisplayLabel: {
    // displayLabel passes the title in both languages, and the request's language is picked here.
    title: ({ title }: { title: Record<string, string> }, _, { lang }) => title[lang],
  },
  Package: {
    name: ({ alias }: PackageOf) => alias,
    // Matched by alias among the packages now on sale, so it can differ from what was paid, and is
    // undefined when the alias is not offered.
    price: (bought: PackageOf, _, { state }) =>
      onSale(state).packages.find(({ alias }) => alias === bought.alias)?.price,
    duration: ({ alias }: PackageOf) => packageByAlias(alias).duration,
    product: (bought: PackageOf, { alias }: Alias) => packageProduct(bought, alias),
  },
};
