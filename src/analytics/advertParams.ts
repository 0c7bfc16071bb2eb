import { getCategories } from '@/config/utils/getCategories';

type ReportedAdvert = { id?: string | null; subCategory?: Parameters<typeof getCategories>[0] };

/** The parameters of an advert in the events of all paid services. */
export function advertParams({ id, subCategory }: ReportedAdvert = {}) {
  const { category, subcategory } = getCategories(subCategory);
  return { ad_id: id, category: Number(category.id), subcategory: Number(subcategory.id) };
}
