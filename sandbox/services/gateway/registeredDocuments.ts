import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { type DocumentNode, Kind, print, visit } from 'graphql';

/** The gateway answers only registered operations, and only with the registered text. */
export const registryFile = resolve('sandbox/services/gateway/registeredDocuments.json');

/** The client adds `__typename` to the operations that it sends. */
const withoutTypename = (document: DocumentNode): DocumentNode =>
  visit(document, { Field: ({ name }) => (name.value === '__typename' ? null : undefined) });

/** The name and hash of each operation and fragment. */
export const hashesOf = (document: DocumentNode): Record<string, string> =>
  Object.fromEntries(
    withoutTypename(document).definitions.flatMap((definition) => {
      if (definition.kind !== Kind.OPERATION_DEFINITION && definition.kind !== Kind.FRAGMENT_DEFINITION)
        return [];
      const hash = createHash('sha256').update(print(definition)).digest('hex').slice(0, 12);
      return [[definition.name?.value ?? 'without a name', hash]];
    }),
  );

export function findUnregistered(hashes: Record<string, string>): string[] {
  const registered: Record<string, string> = JSON.parse(readFileSync(registryFile, 'utf8'));
  return Object.keys(hashes).filter((name) => hashes[name] !== registered[name]);
}
