import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type DocumentNode, InMemoryCache } from '@apollo/client';
import { getOperationDefinition } from '@apollo/client/utilities';
import {
  buildSchema,
  execute,
  type GraphQLOutputType,
  getNullableType,
  isEnumType,
  isListType,
  isScalarType,
  Kind,
  validate,
} from 'graphql';
import { typePolicies } from '@/api/client/cachePolicies';
import * as gateway from './generated';

const schema = buildSchema(readFileSync(join(__dirname, 'schema.graphql'), 'utf8'));

let count = 0;
const inventValue = (given: GraphQLOutputType): unknown => {
  const type = getNullableType(given);
  if (isListType(type)) return [inventValue(type.ofType), inventValue(type.ofType)];
  if (isEnumType(type)) return type.getValues()[0]?.value;
  count += 1;
  return isScalarType(type) ? count : {};
};

const answer = (document: DocumentNode, variableValues: Record<string, unknown>) =>
  execute({
    schema,
    document,
    variableValues,
    fieldResolver: (_source, _args, _context, info) => inventValue(info.returnType),
    // a paid product is answered with the type that the query selects
    typeResolver: (_value, _context, { fieldNodes }) => {
      const [fragment] =
        fieldNodes[0]?.selectionSet?.selections.filter(({ kind }) => kind === Kind.INLINE_FRAGMENT) ?? [];
      return fragment?.kind === Kind.INLINE_FRAGMENT ? fragment.typeCondition?.name.value : undefined;
    },
  }) as { data: Record<string, unknown>; errors?: unknown };

const operations = Object.entries(gateway).flatMap(([name, value]) =>
  name.endsWith('Document') ? [[name, value as DocumentNode] as const] : [],
);

test.each(operations)('%s is valid, and the cache can store its complete answer', (_, source) => {
  const cache = new InMemoryCache({ typePolicies });
  const document = cache.transformDocument(source);
  const operation = getOperationDefinition(document)!;
  const variables = Object.fromEntries(
    (operation.variableDefinitions ?? []).map(({ variable, type }) => {
      const name =
        type.kind === Kind.NON_NULL_TYPE && type.type.kind === Kind.NAMED_TYPE && type.type.name.value;
      return [variable.name.value, { String: '1', Boolean: true }[String(name)] ?? {}];
    }),
  );

  expect(validate(schema, document)).toEqual([]);
  const { data, errors } = answer(document, variables);
  expect(errors).toBeUndefined();
  if (operation.operation === 'query') {
    cache.writeQuery({ query: document, variables, data });
    expect(cache.diff({ query: document, variables, optimistic: false }).missing).toBeUndefined();
  } else {
    cache.write({ dataId: 'ROOT_MUTATION', query: document, variables, result: data });
  }
});
