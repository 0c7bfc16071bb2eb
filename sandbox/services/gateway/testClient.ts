/*
 * Lets tests run the app's own operations against a new store without a server. The operation
 * files are read and parsed once, when the module loads; each client then opens a session for
 * every account and passes requests straight to the gateway's handler.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { type DocumentNode, parse, print, separateOperations } from 'graphql';
import { openSession } from '../../store/sessions.ts';
import { createStore } from '../../store/store.ts';
import { gateway } from './gateway.ts';

const folder = resolve('src/graphql/operations');
/**
 * The files are joined before parsing, so an operation can use a fragment from another file.
 */
const texts = readdirSync(folder).map((file) => readFileSync(join(folder, file), 'utf8'));

/** The app's operations, each with its fragments. */
export const operations: Record<string, DocumentNode> = separateOperations(parse(texts.join('\n')));

type Answer = {
  // biome-ignore lint/suspicious/noExplicitAny: tests read answers of every shape
  data: any;
  errors?: { message: string; extensions: Record<string, unknown> }[];
};

/** A new store, and a function that sends the app's operations to it as any user. */
export function createTestClient() {
  // Each client has its own store, so changes made through one aren't seen by another.
  const store = createStore();
  const people = Object.values(store.state.accounts);
  const tokens = Object.fromEntries(people.map(({ login, id }) => [login, openSession(store, id)]));

  return {
    state: store.state,
    idOf: (login: string) => people.find((account) => account.login === login)!.id,
    // An `operationName` that no file defines fails here in `print`, before the gateway is called.
    async run(operationName: string, variables: object = {}, login = 'ana', lang = 'ru'): Promise<Answer> {
      const reply = await gateway.handle(
        {
          method: 'POST',
          path: '/graphql/',
          query: new URLSearchParams(),
          headers: { lang, token: tokens[login] ?? '' },
          body: { operationName, variables, query: print(operations[operationName]!) },
          files: [],
          origin: 'http://localhost:4100',
        },
        store,
      );
      return reply!.json as Answer;
    },
  };
}
