import type { Booster_FilterInput } from '@/config/schemaTypes';

type SearchValues = {
  categoryId?: number;
  subcategoryId?: number;
  searchText?: string;
  userIdStrict?: string;
};

/** What promoted adverts have to match, out of the values that are known. */
export const getFilters = ({ variables = {} }: { variables?: SearchValues }): Booster_FilterInput => {
  const { categoryId, subcategoryId, searchText, userIdStrict } = variables;
  return {
    ...(categoryId && { categoryId }),
    ...(subcategoryId && { subcategoryIds: [subcategoryId] }),
    ...(searchText && { searchText }),
    ...(userIdStrict && { userIdStrict }),
  };
};
