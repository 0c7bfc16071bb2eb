/*
 * Works out the details of a category when a query asks for them: its filters, form groups,
 * products on sale, labels, advertising zones and limits. Features and labels come from the
 * catalogue, while prices and packages come from onSale with the request's state. Each resolver
 * gets the category as its source, and this code stores no results between calls. Filters and form
 * groups both pass their features through featureView, so the app gets a feature in the same shape
 * in either place.
 */
import { commonFeatures, ownFeatures, topCategoryOf } from '../../catalogue/catalogue.ts';
import { featureById } from '../../catalogue/features.ts';
import { labels, productIds, withoutAutoRepublish, withoutBoosters } from '../../catalogue/products.ts';
import type { Category, FeatureDefinition } from '../../catalogue/types.ts';
import { onSale } from '../../store/sale.ts';
import type { State, Text } from '../../store/types.ts';
import type { Context, Resolvers } from './context.ts';
import { featureView } from './features.ts';
import { controlView, formGroups, offerTypesOf } from './form.ts';
import { packageView } from './packages.ts';

/** Titles of filters that combine several features. */
const filterTitles: Record<number, Text> = {
  1: { ro: 'Marca și modelul', ru: 'Марка и модель' },
  2: { ro: 'Producătorul și modelul', ru: 'Производитель и модель' },
  32: { ro: 'Regiunea', ru: 'Регион' },
  4900: { ro: 'Dotări', ru: 'Комплектация' },
  4901: { ro: 'Facilități', ru: 'Удобства' },
};

/** The filters of a category: its adverts' features, grouped by filter. */
function filters(category: Category) {
  // The order here becomes the order of the filters, because a Map keeps its keys in order of
  // insertion: offer and price first, then the category's own features, then the place. The
  // flatMap drops ids that featureById doesn't know.
  const allFeatures = [
    ...[...commonFeatures.offer, ...commonFeatures.price].flatMap((id) => featureById(id) ?? []),
    ...ownFeatures(category),
    ...commonFeatures.place.flatMap((id) => featureById(id) ?? []),
  ];
  const groups = new Map<number, FeatureDefinition[]>();
  for (const definition of allFeatures) {
    const { filter } = definition;
    // A feature without a filter can't be filtered by and is left out. Features with the same
    // filter id join one group in order: two features with filter 1 give [first], then [first,
    // second], under the title "Marca și modelul".
    if (filter) groups.set(filter.id, [...(groups.get(filter.id) ?? []), definition]);
  }
  // The first feature speaks for its whole group: it gives the type, the units, the search box
  // and, unless filterTitles has the id, the title. The assertions hold because a group starts
  // with a feature that has a filter. Ten options give no search box, eleven do.
  return [...groups].map(([id, features]) => ({
    id,
    type: features[0]!.filter!.type,
    title: filterTitles[id] ?? features[0]!.title,
    units: features[0]!.units ?? [],
    hasSearch: features[0]!.options.length > 10,
    features: features.map((definition) =>
      featureView(definition, definition.id === 1 ? offerTypesOf(category) : definition.options),
    ),
  }));
}

export function productsOf({ id }: Category, state: State) {
  // These labels are the ones on sale, with prices. Inside this function they hide the imported
  // catalogue labels, which labelsOf uses.
  const { prices, boosterBounds, labels, highlightings } = onSale(state);
  // Gives undefined, not zero, for a product that isn't among the highlightings.
  const highlightingPrice = (productId: string) =>
    highlightings.find((product) => product.productId === productId)?.price;
  // A product that a category doesn't allow stays in the list with available set to false. Just
  // automatic republishing and boosters depend on the category; the others keep the default.
  const product = (type: string, productId: string, i18NCode: string, price?: number, available = true) => ({
    type: `PRODUCT_${type}`,
    productId,
    price,
    i18NCode,
    available,
  });

  // Labels have several prices, so AD_LABEL shows the lowest: with labels at 5, 3 and 8 it shows
  // 3. The booster likewise shows its minimum price per click.
  return [
    product('PUBLISH', productIds.publish, 'publication', prices.publish),
    product('REPUBLISH', productIds.republish, 'ad_republish', prices.republish),
    product(
      'AUTOREPUBLISH',
      productIds.autoRepublish,
      'autorepublicator',
      prices.autoRepublish,
      !withoutAutoRepublish.includes(id),
    ),
    product('BOOST', productIds.boost, 'booster', boosterBounds.minClickPrice, !withoutBoosters.includes(id)),
    product('AD_LABEL', productIds.label, 'buy_label', Math.min(...labels.map(({ price }) => price))),
    product('AD_FRAME', productIds.frame, 'buy_frame', highlightingPrice(productIds.frame)),
    product('AD_ANIMATION', productIds.animation, 'buy_animation', highlightingPrice(productIds.animation)),
    product(
      'AD_ANIMATION_AND_FRAME',
      productIds.animationAndFrame,
      'buy_animation_and_frame',
      highlightingPrice(productIds.animationAndFrame),
    ),
  ];
}

/**
 * A label without onlyIn suits every category. One with onlyIn is compared with the top category,
 * so it also reaches the subcategories below that one.
 */
const labelsOf = (category: Category) =>
  labels
    .filter(({ onlyIn }) => !onlyIn || onlyIn === topCategoryOf(category).id)
    .map(({ number, title, colour }) => ({ id: number, title, background: colour }));

/**
 * For example, "ios" and category 659 give "ios-list-659" and "ios-ad-659".
 */
const zones = (os: string, { id }: Category) => ({
  categoryZoneId: `${os}-list-${id}`,
  adZoneId: `${os}-ad-${id}`,
});

/**
 * No offer type is passed, so formGroups takes the first one that the category allows, while
 * controlView falls back to 776. Titles keep both languages here; formView picks one.
 */
const groups = (category: Category) =>
  formGroups(category).map(({ title, collapsed, features }) => ({
    title,
    collapsed,
    place: 'form',
    controls: features.map((definition) => ({
      ...controlView(definition, category),
      title: definition.title,
      shortTitle: definition.title,
      feature: featureView(definition),
      withLink: !!definition.filter,
    })),
  }));

export const categoryDetails: Resolvers = {
  Category: {
    iconWhite: ({ icon }: Category) => icon,
    admixer: (category: Category) => ({
      dmpId: String(category.id),
      ios: zones('ios', category),
      android: zones('android', category),
    }),
    products: (category: Category, _, { state }) => productsOf(category, state),
    filters,
    groups,
    labels: labelsOf,
    bundle: (_, __, context: Context) => ({
      dates: { added: { seconds: 1_700_000_000, nanos: 0 }, edited: { seconds: 1_750_000_000, nanos: 0 } },
      businessPlans: ['PREMIUM', 'PRO', 'ENTERPRISE'],
      packages: onSale(context.state).packages.map((offer) => packageView(offer, context)),
    }),
    // The same amount as the price of the BOOST product in productsOf, so the two can't differ
    // within a request.
    prices: (_, __, { state }) => ({ boosterMin: onSale(state).boosterBounds.minClickPrice }),
    limits: ({ id, freeAdverts }: Category) => ({
      freeAds: freeAdverts,
      preModeration: false,
      isAgeRestriction: [1187, 1188].includes(id),
    }),
    // Category 659 joins the values of features 20 and 21 with a space; the others answer null.
    titleFeatures: ({ id }: Category) => (id === 659 ? { delimiter: ' ', featureIds: [20, 21] } : null),
    access: () => 'public',
    // Zero or one free advert counts as paid, two or more don't.
    paid: ({ freeAdverts }: Category) => freeAdverts <= 1,
    column: () => 1,
    availableViews: () => ['horizontal', 'vertical'],
    bargain: () => true,
    downPayment: ({ id }: Category) => id === 1404,
  },
};
