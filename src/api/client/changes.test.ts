/*
 * Checks the table in `changes` against the documents that the app's modules export, then runs
 * `changesLink` and `pendingQueriesLink` over a fake transport. The first test compares names in
 * both directions, so neither a forgotten mutation nor a misspelt entry gets through. The second
 * leaves its requests unanswered, so that a mutation can fail while queries are still pending.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { ApolloLink, type DocumentNode, execute, gql, Observable } from '@apollo/client';
import { getOperationDefinition } from '@apollo/client/utilities';
import { type FieldNode, Kind } from 'graphql';
import * as gateway from '@/graphql/generated';
import { changes, changesLink, currentMoment, hasChangedSince } from './changes';
import { pendingQueriesLink } from './pendingQueries';

const restRoom = join(__dirname, '..', 'rest');
const restModules = readdirSync(restRoom)
  .filter((name) => !name.includes('.test.'))
  .map((name) => require(join(restRoom, name)));

const operations = [gateway, ...restModules].flatMap((module: object) =>
  Object.values(module).flatMap((value?: DocumentNode) => {
    // These modules may export more than documents, and a document of fragments alone has no
    // operation: both are skipped.
    const operation = value?.kind === Kind.DOCUMENT && getOperationDefinition(value);
    if (!operation) return [];
    const fields = operation.selectionSet.selections as readonly FieldNode[];
    return { kind: operation.operation, name: operation.name?.value ?? '', fields };
  }),
);

it('lists every mutation, and only fields that a query asks for', () => {
  const names = operations.map(({ name }) => name);
  const mutations = operations.filter(({ kind }) => kind === 'mutation').map(({ name }) => name);
  const queryFields = operations
    .filter(({ kind }) => kind === 'query')
    .flatMap(({ fields }) => fields.map(({ name }) => name.value));

  expect(mutations.filter((name) => !(name in changes))).toEqual([]);
  // Compared with operations of every kind, because the table isn't limited to mutations.
  expect(Object.keys(changes).filter((name) => !names.includes(name))).toEqual([]);
  expect(
    Object.values(changes)
      .flat()
      .filter((field) => !queryFields.includes(field)),
  ).toEqual([]);
});

const requests: { name: string; lose: () => void }[] = [];
const link = ApolloLink.from([
  changesLink,
  pendingQueriesLink,
  new ApolloLink(
    ({ operationName: name }) =>
      new Observable((observer) => {
        // A request stays open until `lose` is called, which keeps the queries pending.
        requests.push({ name, lose: () => observer.error(new Error('lost')) });
      }),
  ),
]);
const send = (query: DocumentNode) => void execute(link, { query }).subscribe({ error: () => {} });
/**
 * `splice` empties the list, so each call returns only what was sent since the previous one.
 */
const sent = () => requests.splice(0).map(({ name }) => name);

it('outdates fields when a mutation is sent and when it fails, and sends their pending queries again', () => {
  const before = currentMoment();
  send(gql`mutation UpsertFavorite { upsertFavorite }`);
  const { lose } = requests.splice(0)[0]!;
  const meanwhile = currentMoment();
  expect(hasChangedSince('favorites', before)).toBe(true);
  // Sending moved the count from 0 to 1, and 1 > 1 is false. The failure makes it 2, so the same
  // check turns true below.
  expect(hasChangedSince('favorites', meanwhile)).toBe(false);

  send(gql`query Favorites { favorites }`);
  send(gql`query UserViews { userViews }`);
  expect(sent()).toEqual(['Favorites', 'UserViews']);
  lose();
  expect(sent()).toEqual(['Favorites']);
  expect(hasChangedSince('favorites', meanwhile)).toBe(true);
  expect(hasChangedSince('userViews', before)).toBe(false);
});
