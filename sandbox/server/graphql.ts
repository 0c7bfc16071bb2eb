/*
 * Runs GraphQL requests against a schema that is built once, when the handler is created.
 * Resolvers receive the request and the store as their context, and the result goes back as a JSON
 * reply.
 */
import { buildSchema, graphql } from 'graphql';
import type { Store } from '../store/store.ts';
import type { Reply, SandboxRequest } from './types.ts';

export type GraphContext = { request: SandboxRequest; store: Store };
type RootField = (args: never, context: GraphContext) => unknown;
type Body = { query?: string; operationName?: string; variables?: Record<string, unknown> };

/** Serves GraphQL from a schema and a resolver for each root field. */
export function graphqlHandler(schemaText: string, rootValue: Record<string, RootField>) {
  const schema = buildSchema(schemaText);
  return async (context: GraphContext): Promise<Reply> => {
    const { query = '', operationName, variables } = (context.request.body ?? {}) as Body;
    const json = await graphql({
      schema,
      rootValue,
      source: query,
      operationName,
      variableValues: variables,
      contextValue: context,
    });
    // Data is missing altogether when the query can't be parsed or validated, so nothing ran: 400.
    // When a resolver fails, data is null or partial and the status stays 200, with the errors in
    // the JSON.
    return { status: json.data === undefined ? 400 : 200, json };
  };
}
