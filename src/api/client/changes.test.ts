import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { ApolloLink, type DocumentNode, execute, gql, Observable } from '@apollo/client';
import { getOperationDefinition } from '@apollo/client/utilities';
import { type FieldNode, Kind } from 'graphql';
import * as gateway from '@/graphql/generated';
import { changesLink, currentMoment, hasChangedSince, outdatedBy } from './changes';

const restRoom = join(__dirname, '..', 'rest');
const restModules = readdirSync(restRoom)
  .filter((name) => !name.includes('.test.'))
  .map((name) => require(join(restRoom, name)));

const operations = [gateway, ...restModules].flatMap((module: object) =>
  Object.values(module).flatMap((value?: DocumentNode) => {
    const operation = value?.kind === Kind.DOCUMENT && getOperationDefinition(value);
    if (!operation) return [];
    const fields = operation.selectionSet.selections as readonly FieldNode[];
    return { kind: operation.operation, name: operation.name?.value ?? '', fields };
  }),
);

it('knows of every operation what it outdates, and only questions that are asked', () => {
  const names = operations.map(({ name }) => name);
  const changes = operations.filter(({ kind }) => kind === 'mutation').map(({ name }) => name);
  const questions = operations
    .filter(({ kind }) => kind === 'query')
    .flatMap(({ fields }) => fields.map(({ name }) => name.value));

  expect(changes.filter((name) => !outdatedBy[name])).toEqual([]);
  expect(Object.keys(outdatedBy).filter((name) => !names.includes(name))).toEqual([]);
  expect(
    Object.values(outdatedBy)
      .flat()
      .filter((question) => !questions.includes(question)),
  ).toEqual([]);
});

it('remembers what a change outdates from its leaving on, and once more when its answer comes or gets lost', async () => {
  const link = ApolloLink.from([
    changesLink,
    new ApolloLink(
      () => new Observable((observer) => void setTimeout(() => observer.error(new Error('lost')))),
    ),
  ]);
  const before = currentMoment();
  const request = execute(link, { query: gql`mutation UpsertFavorite { upsertFavorite }` });
  const lost = new Promise((resolve) => request.subscribe({ error: resolve }));
  const meanwhile = currentMoment();

  expect(hasChangedSince('favorites', before)).toBe(true);
  expect(hasChangedSince('favorites', meanwhile)).toBe(false);
  expect(hasChangedSince('userViews', before)).toBe(false);
  await lost;
  expect(hasChangedSince('favorites', meanwhile)).toBe(true);
});
