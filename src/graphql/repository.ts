import type {
  DefaultContext,
  LazyQueryExecFunction,
  LazyQueryResult,
  MutationTuple,
  OperationVariables,
  QueryResult,
} from '@apollo/client';
import { useCallback } from 'react';
import { HostsName } from '@/config/backends';

/** Sends a request to the gateway, unless its context names another backend. */
export const onGateway = <Options extends object>(options?: Options) => {
  const { context }: { context?: DefaultContext } = options ?? {};
  return { ...options, context: { host: HostsName.master, ...context } } as Options;
};

/** A context that is passed with the call replaces the hook's context, so it needs the gateway's host again. */
const useCallOnGateway = <Options extends { context?: DefaultContext }, Answer>(
  call: (options?: Options) => Answer,
) => useCallback((options?: Options) => call(options?.context ? onGateway(options) : options), [call]);

const createRepoReturn = <Data, Variables extends OperationVariables>({
  data,
  previousData,
  error,
  loading,
  fetchMore,
  refetch,
  networkStatus,
  observable,
}: QueryResult<Data, Variables>) => ({
  data,
  previousData,
  error,
  loading,
  fetchMore,
  refetch,
  networkStatus,
  /** For `useCachedPages`. */
  observable,
});

// Each of these creates a hook.

export const createClientRequest =
  <Options extends [options?: object], Data, Variables extends OperationVariables>({
    hook,
  }: {
    hook: (...options: Options) => QueryResult<Data, Variables>;
  }) =>
  (...[options]: Options) =>
    createRepoReturn(hook(...([onGateway(options)] as [options?: object] as Options)));

/**
 * What the hook has requested once is requested again for each new user. For a one-time question take `client.query`.
 */
export const createLazyQuery =
  <Options extends object, Data, Variables extends OperationVariables>({
    hook,
  }: {
    hook: (options?: Options) => [LazyQueryExecFunction<Data, Variables>, LazyQueryResult<Data, Variables>];
  }) =>
  (options?: Options) => {
    // the request may leave after its screen has closed: it must not be sent in the name of the next user
    const context = { onlyForSender: true, ...(options as { context?: DefaultContext })?.context };
    const [execute, result] = hook(onGateway({ ...options, context } as unknown as Options));
    return { execute: useCallOnGateway(execute), result };
  };

export const createMutation =
  <Options extends object, Data, Variables extends OperationVariables>({
    hook,
  }: {
    hook: (options?: Options) => MutationTuple<Data, Variables>;
  }) =>
  (options?: Options) => {
    const [mutate, result] = hook(onGateway(options));
    return { mutate: useCallOnGateway(mutate), result };
  };
