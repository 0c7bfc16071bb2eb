// Writes the typed hooks of the gateway's operations. `--register` also records that the gateway's team has registered
// all current operations. `--check` writes nothing and fails when the committed hooks are out of date.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { codegen } from '@graphql-codegen/core';
import type { Types } from '@graphql-codegen/plugin-helpers';
import * as typescript from '@graphql-codegen/typescript';
import * as operations from '@graphql-codegen/typescript-operations';
import * as reactApollo from '@graphql-codegen/typescript-react-apollo';
import { parse } from 'graphql';
import { findUnregistered, hashesOf, registryFile } from '../sandbox/services/gateway/registeredDocuments.ts';

const source = join(import.meta.dirname, '..', 'src');
const schema = parse(readFileSync(join(source, 'graphql', 'schema.graphql'), 'utf8'));
const operationsFolder = join(source, 'graphql', 'operations');
/**
 * Sorted, because the order of the documents shapes the written code and a folder's own order may
 * differ between machines.
 */
const documents: Types.DocumentFile[] = readdirSync(operationsFolder)
  .filter((name) => name.endsWith('.graphql'))
  .sort()
  .map((name) => {
    const location = join(operationsFolder, name);
    return { location, document: parse(readFileSync(location, 'utf8')) };
  });

/**
 * Merges the hashes of all documents into one table; an operation name used twice would keep the
 * later hash.
 */
const hashes = Object.assign({}, ...documents.map(({ document }) => document && hashesOf(document)));
// Replaces the whole registry, so operations that no longer exist drop out of it.
if (process.argv.includes('--register')) writeFileSync(registryFile, `${JSON.stringify(hashes, null, 2)}\n`);
const unregistered = findUnregistered(hashes);

/**
 * Types for the schema's own scalars, shared by both outputs so that they agree.
 */
const scalars = { JSON: 'unknown', UnixTime: 'number | string' };
const header = '// Written by `npm run codegen`: change the .graphql files instead.\n/* eslint-disable */\n';

/**
 * The second file imports its schema types from the first, so `filename` there and
 * `importSchemaTypesFrom` here have to change together.
 */
const outputs: { filename: string; plugins: string[]; config: object }[] = [
  {
    // in src/config, so that constants and state can import the enums, too
    filename: 'config/schemaTypes.ts',
    plugins: ['typescript'],
    config: { enumType: 'native', scalars },
  },
  {
    filename: 'graphql/generated.ts',
    plugins: ['operations', 'reactApollo'],
    config: {
      enumType: 'native',
      scalars,
      importSchemaTypesFrom: 'src/config/schemaTypes',
      gqlImport: './gql#gql',
      addDocBlocks: false,
      withResultType: false,
      withMutationOptionsType: false,
    },
  },
];

const check = process.argv.includes('--check');
/**
 * Collects names instead of stopping at the first, so one run tells every file that is out of
 * date.
 */
const stale: string[] = [];

// enum members have an underscore before the product's name: `Ad_Tavlo`, `EventType_TavloCall`
const separateProductName = (code: string) => code.replace(/^( {2}\w+)(Tavlo\w* = ')/gm, '$1_$2');

for (const { filename, plugins, config } of outputs) {
  const target = join(source, filename);
  // Operations are handed over just to the output that has the `operations` plugin; the schema
  // types come from the schema alone.
  const generated = await codegen({
    filename: target,
    schema,
    documents: plugins.includes('operations') ? documents : [],
    plugins: plugins.map((name) => ({ [name]: {} })),
    pluginMap: { typescript, operations, reactApollo },
    config,
  });
  // Header and renaming belong to the compared text, too: a change to either makes the committed
  // files out of date under `--check`. A line `  AdTavlo = 'x'` becomes `  Ad_Tavlo = 'x'`.
  const code = header + separateProductName(generated);
  // With `--check` the file on disk must equal the new code character for character; a missing
  // file makes the read throw.
  if (!check) writeFileSync(target, code);
  else if (readFileSync(target, 'utf8') !== code) stale.push(filename);
}

if (!check) console.log('Wrote the typed hooks.');
// After writing, unregistered operations are just a notice, so work on a new one can go on. With
// `--check` they fail the run, before any files that are out of date are named.
if (unregistered.length > 0) {
  console.log(
    `New or changed operations: ${unregistered.join(', ')}.\n` +
      'The gateway refuses them until its team has registered them, and so does the sandbox.\n' +
      'Ask the team to register them, then run "npm run codegen -- --register".',
  );
  if (check) process.exit(1);
}
// The list stays empty unless `--check` is given.
if (stale.length > 0) {
  console.error(`Out of date: ${stale.join(', ')}. Run "npm run codegen" and commit the result.`);
  process.exit(1);
}
