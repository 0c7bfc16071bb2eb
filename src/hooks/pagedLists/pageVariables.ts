import type { OperationVariables } from '@apollo/client';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';

/** The gateway takes a page's place in `input.pagination`, the other services among the variables. */
export type PageVariables = OperationVariables & {
  input?: { pagination?: { skip?: number; limit?: number } };
};

/** The context of each page's request. Without it a new request would join an equal one that hangs. */
export const pageContext = { queryDeduplication: false };

export const pageSizeOf = ({ input, limit, take }: PageVariables): number =>
  input?.pagination?.limit ?? limit ?? take ?? DEFAULT_PAGE_SIZE;

/** The variables of another page; without a size it is as long as the others. */
export function pageAt(variables: PageVariables, skip: number, size = pageSizeOf(variables)): PageVariables {
  const { input } = variables;
  if (input?.pagination)
    return { ...variables, input: { ...input, pagination: { ...input.pagination, skip, limit: size } } };
  return { ...variables, skip, ['take' in variables ? 'take' : 'limit']: size };
}
