import type {
  LazyQueryExecFunction,
  LazyQueryResult,
  MutationTuple,
  OperationVariables,
  QueryResult,
} from '@apollo/client';

const createRepoReturn = <Data, Variables extends OperationVariables>({
  data,
  previousData,
  error,
  loading,
  fetchMore,
  refetch,
  networkStatus,
}: QueryResult<Data, Variables>) => ({
  data,
  previousData,
  error,
  loading,
  fetchMore,
  refetch,
  networkStatus,
});

// The methods are hooks of the calling screen. Each takes one options object and hands it on as it is.

export const createClientRequest =
  <Options extends [options?: unknown], Data, Variables extends OperationVariables>({
    hook,
  }: {
    hook: (...options: Options) => QueryResult<Data, Variables>;
  }) =>
  (...options: Options) =>
    createRepoReturn(hook(...options));

export const createLazyQuery =
  <Options, Data, Variables extends OperationVariables>({
    hook,
  }: {
    hook: (options?: Options) => [LazyQueryExecFunction<Data, Variables>, LazyQueryResult<Data, Variables>];
  }) =>
  (options?: Options) => {
    const [execute, result] = hook(options);
    return { execute, result };
  };

export const createMutation =
  <Options, Data, Variables extends OperationVariables>({
    hook,
  }: {
    hook: (options?: Options) => MutationTuple<Data, Variables>;
  }) =>
  (options?: Options) => {
    const [mutate, result] = hook(options);
    return { mutate, result };
  };
