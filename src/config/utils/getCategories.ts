import type { CategoryChoice } from '../adForm';
import { CategoryType } from '../schemaTypes';

type CategoryNode = {
  type?: string | null;
  id?: string | number | null;
  title?: { translated?: string | null } | null;
  url?: string | null;
  parent?: CategoryNode | null;
};

const toChoice = ({ id, title, url }: CategoryNode): CategoryChoice => ({
  id: id ?? '',
  title: title?.translated ?? '',
  url: url ?? '',
});

/** The subcategory and category of a node, in the advert form's format. A missing one has the id 0. */
export function getCategories(node?: CategoryNode | null) {
  const none: CategoryChoice = { id: 0, title: '', url: '' };
  const above = node?.parent?.parent ?? node?.parent;

  return {
    category: above?.type === CategoryType.Category ? toChoice(above) : none,
    subcategory: node?.type === CategoryType.Subcategory ? toChoice(node) : none,
  };
}
