import { commonFeatures, ownFeatures, topCategoryOf } from '../../catalogue/catalogue.ts';
import { featureById } from '../../catalogue/features.ts';
import {
  boosterBounds,
  labels,
  packages,
  prices,
  productIds,
  withoutAutoRepublish,
  withoutBoosters,
} from '../../catalogue/products.ts';
import type { Category, FeatureDefinition } from '../../catalogue/types.ts';
import type { Text } from '../../store/types.ts';
import type { Context, Resolvers } from './context.ts';
import { featureView } from './features.ts';
import { controlView, formGroups, offerTypesOf } from './form.ts';
import { packageView } from './packages.ts';

/** Filters over several features have a name of their own. */
const filterTitles: Record<number, Text> = {
  1: { ro: 'Marca și modelul', ru: 'Марка и модель' },
  2: { ro: 'Producătorul și modelul', ru: 'Производитель и модель' },
  32: { ro: 'Regiunea', ru: 'Регион' },
  4900: { ro: 'Dotări', ru: 'Комплектация' },
  4901: { ro: 'Facilități', ru: 'Удобства' },
};

/** What adverts of a category can be searched by: the features that they carry. */
function filters(category: Category) {
  const carried = [
    ...[...commonFeatures.offer, ...commonFeatures.price].flatMap((id) => featureById(id) ?? []),
    ...ownFeatures(category),
    ...commonFeatures.place.flatMap((id) => featureById(id) ?? []),
  ];
  const groups = new Map<number, FeatureDefinition[]>();
  for (const definition of carried) {
    const { filter } = definition;
    if (filter) groups.set(filter.id, [...(groups.get(filter.id) ?? []), definition]);
  }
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

export const productsOf = ({ id }: Category) => [
  {
    type: 'PRODUCT_PUBLISH',
    productId: productIds.publish,
    price: prices.publish,
    i18NCode: 'publication',
    available: true,
  },
  {
    type: 'PRODUCT_REPUBLISH',
    productId: productIds.republish,
    price: prices.republish,
    i18NCode: 'ad_republish',
    available: true,
  },
  {
    type: 'PRODUCT_AUTOREPUBLISH',
    productId: productIds.autoRepublish,
    price: prices.autoRepublish,
    i18NCode: 'autorepublicator',
    available: !withoutAutoRepublish.includes(id),
  },
  {
    type: 'PRODUCT_BOOST',
    productId: productIds.boost,
    price: boosterBounds.minClickPrice,
    i18NCode: 'booster',
    available: !withoutBoosters.includes(id),
  },
  {
    type: 'PRODUCT_AD_LABEL',
    productId: productIds.label,
    price: 500,
    i18NCode: 'buy_label',
    available: true,
  },
  {
    type: 'PRODUCT_AD_FRAME',
    productId: productIds.frame,
    price: 500,
    i18NCode: 'buy_frame',
    available: true,
  },
  {
    type: 'PRODUCT_AD_ANIMATION',
    productId: productIds.animation,
    price: 700,
    i18NCode: 'buy_animation',
    available: true,
  },
  {
    type: 'PRODUCT_AD_ANIMATION_AND_FRAME',
    productId: productIds.animationAndFrame,
    price: 1000,
    i18NCode: 'buy_animation_and_frame',
    available: true,
  },
];

const labelsOf = (category: Category) =>
  labels
    .filter(({ onlyIn }) => !onlyIn || onlyIn === topCategoryOf(category).id)
    .map(({ number, title, colour }) => ({ id: number, title, background: colour }));

const zones = (os: string, { id }: Category) => ({
  categoryZoneId: `${os}-list-${id}`,
  adZoneId: `${os}-ad-${id}`,
});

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
    products: productsOf,
    filters,
    groups,
    labels: labelsOf,
    bundle: (_, __, context: Context) => ({
      dates: { added: { seconds: 1_700_000_000, nanos: 0 }, edited: { seconds: 1_750_000_000, nanos: 0 } },
      businessPlans: ['PREMIUM', 'PRO', 'ENTERPRISE'],
      packages: packages.map((offer) => packageView(offer, context)),
    }),
    prices: () => ({ boosterMin: boosterBounds.minClickPrice }),
    limits: ({ id, freeAdverts }: Category) => ({
      freeAds: freeAdverts,
      preModeration: false,
      isAgeRestriction: [1187, 1188].includes(id),
    }),
    titleFeatures: ({ id }: Category) => (id === 659 ? { delimiter: ' ', featureIds: [20, 21] } : null),
    access: () => 'public',
    paid: ({ freeAdverts }: Category) => freeAdverts <= 1,
    column: () => 1,
    availableViews: () => ['horizontal', 'vertical'],
    bargain: () => true,
    downPayment: ({ id }: Category) => id === 1404,
  },
};
