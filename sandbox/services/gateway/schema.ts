/*
 * Turns the app's schema file into an executable GraphQL schema and attaches the domains'
 * resolvers to its fields. A type or field that the schema lacks throws while the schema is being
 * created, so a misspelt resolver shows up before the first request.
 */
import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { buildSchema, type GraphQLFieldResolver, isObjectType, isUnionType } from 'graphql';
import type { Context, Resolvers } from './context.ts';

/** The app's schema file, so that wrong documents and variables fail as they do at the real gateway. */
const schemaFile = resolve('src/graphql/schema.graphql');

export function createSchema(domains: Resolvers[]) {
  const schema = buildSchema(readFileSync(schemaFile, 'utf8'));
  for (const [typeName, fields] of domains.flatMap((domain) => Object.entries(domain))) {
    const type = schema.getType(typeName);
    if (!isObjectType(type)) throw new Error(`The schema has no object type "${typeName}"`);
    for (const [name, resolver] of Object.entries(fields)) {
      const field = type.getFields()[name];
      if (!field) throw new Error(`"${typeName}" has no field "${name}"`);
      // When two domains resolve the same field, the later one in the list wins.
      field.resolve = resolver as unknown as GraphQLFieldResolver<unknown, Context>;
    }
  }
  for (const type of Object.values(schema.getTypeMap())) {
    // Objects returned for a union must carry their own `__typename`.
    if (isUnionType(type)) type.resolveType = (value) => (value as { __typename: string }).__typename;
  }
  return schema;
}
