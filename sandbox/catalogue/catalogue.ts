import { featureById } from './features.ts';
import { type Node, tree } from './tree.ts';
import type { Category, FeatureDefinition } from './types.ts';

const byId = new Map<number, Category>();

function build(node: Node, parent: Category | null): Category {
  const [ro = '', ru = ro] = node.title.split('|');
  const category: Category = {
    id: node.id,
    url: node.url,
    type: node.type ?? (parent ? 'SUBCATEGORY' : 'CATEGORY'),
    title: { ro, ru },
    icon: `${node.url}.svg`,
    parentId: parent?.id ?? null,
    children: [],
    features: node.features ?? [],
    scene: node.scene ?? parent?.scene ?? 'box',
    target: node.target ?? null,
    targetFilters: node.targetFilters ?? [],
    freeAdverts: node.freeAdverts ?? 5,
    priceOptional: !!node.priceOptional,
    isPremoderated: !!node.isPremoderated,
  };
  category.children = (node.children ?? []).map((child) => build(child, category));
  byId.set(category.id, category);
  return category;
}

/** The top categories; the catalogue never changes while the sandbox runs. */
export const catalogue = tree.map((node) => build(node, null));

export const categories = [...byId.values()];
export const categoryById = (id: number | null | undefined) => (id ? byId.get(id) : undefined);
export const categoryByUrl = (url: string) => categories.find((category) => category.url === url);
export const parentOf = (category: Category) => categoryById(category.parentId);

/** The categories that contain adverts. */
export const subcategories = categories.filter(({ type }) => type === 'SUBCATEGORY');

/** The subcategory with this id, or the target if the id belongs to a link. */
export function subcategoryBy(id: number | null | undefined) {
  const node = categoryById(id);
  const category = node?.target ? categoryById(node.target) : node;
  return category?.type === 'SUBCATEGORY' ? category : undefined;
}

/** The category on the first level that contains this one. */
export function topCategoryOf(category: Category): Category {
  const parent = parentOf(category);
  return parent ? topCategoryOf(parent) : category;
}

/** All subcategories in a category, a group or the target of a link; a subcategory gives itself. */
export function subcategoriesOf(category: Category): Category[] {
  if (category.target) return subcategoriesOf(categoryById(category.target)!);
  return category.type === 'SUBCATEGORY' ? [category] : category.children.flatMap(subcategoriesOf);
}

/** Features that adverts of every subcategory have, in the order of the advert form. */
export const commonFeatures = {
  offer: [1],
  text: [12, 13, 1404],
  price: [2, 1640],
  media: [14, 15],
  place: [5, 7, 8, 9, 10, 11, 3],
  contacts: [16],
};

export const ownFeatures = (category: Category): FeatureDefinition[] =>
  category.features.flatMap((id) => featureById(id) ?? []);
