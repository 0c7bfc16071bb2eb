type CategoryNode<Title> = {
  id?: number | null;
  title?: Title | null;
  parent?: CategoryNode<Title> | null;
};

/** The ids and titles of an advert's subcategory and top category. */
export function getCategoriesInfo<Title>(subCategory?: CategoryNode<Title> | null) {
  const parent = subCategory?.parent;
  const grandparent = parent?.parent;

  return {
    categoryId: grandparent?.id || parent?.id || undefined,
    categoryTitle: grandparent?.title || parent?.title || undefined,
    subcategoryId: subCategory?.id || undefined,
    subcategoryTitle: subCategory?.title || undefined,
  };
}
