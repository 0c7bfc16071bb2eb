// Writes the typed hooks of the gateway's operations; `--check` only compares them with what is committed.
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { codegen } from '@graphql-codegen/core';
import type { Types } from '@graphql-codegen/plugin-helpers';
import * as typescript from '@graphql-codegen/typescript';
import * as operations from '@graphql-codegen/typescript-operations';
import * as reactApollo from '@graphql-codegen/typescript-react-apollo';
import { parse, print } from 'graphql';

const source = join(import.meta.dirname, '..', 'src');
const schema = parse(readFileSync(join(source, 'graphql', 'schema.graphql'), 'utf8'));
const operationsFolder = join(source, 'graphql', 'operations');
const documents: Types.DocumentFile[] = readdirSync(operationsFolder)
  .filter((name) => name.endsWith('.graphql'))
  .sort()
  .map((name) => {
    const location = join(operationsFolder, name);
    return { location, document: parse(readFileSync(location, 'utf8')) };
  });

/** The gateway takes no other documents than these, as they stand: `npm run codegen -- --known` notes what it was given. */
const knownFile = join(import.meta.dirname, 'gatewayDocuments.json');
const present: Record<string, string> = {};
for (const definition of documents.flatMap(({ document }) => document?.definitions ?? [])) {
  const name = 'name' in definition && definition.name?.value;
  if (name) present[name] = createHash('sha256').update(print(definition)).digest('hex').slice(0, 12);
}
if (process.argv.includes('--known')) writeFileSync(knownFile, `${JSON.stringify(present, null, 2)}\n`);
const known: Record<string, string> = JSON.parse(readFileSync(knownFile, 'utf8'));
const unknown = Object.keys(present).filter((name) => present[name] !== known[name]);

const scalars = { JSON: 'unknown', UnixTime: 'number | string' };
const header = '// Written by `npm run codegen`: change the .graphql files instead.\n/* eslint-disable */\n';

const outputs: { filename: string; plugins: string[]; config: object }[] = [
  {
    // below the gateway's room, so that constants and state can use the same enums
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
const stale: string[] = [];

// enum members keep the product's name apart: `Ad_Tavlo`, `EventType_TavloCall`
const keepProductNameApart = (code: string) => code.replace(/^( {2}\w+)(Tavlo\w* = ')/gm, '$1_$2');

for (const { filename, plugins, config } of outputs) {
  const target = join(source, filename);
  const generated = await codegen({
    filename: target,
    schema,
    documents: plugins.includes('operations') ? documents : [],
    plugins: plugins.map((name) => ({ [name]: {} })),
    pluginMap: { typescript, operations, reactApollo },
    config,
  });
  const code = header + keepProductNameApart(generated);
  if (!check) writeFileSync(target, code);
  else if (readFileSync(target, 'utf8') !== code) stale.push(filename);
}

if (unknown.length > 0) {
  console.error(`The gateway refuses documents that it doesn't know: ${unknown.join(', ')}.`);
  process.exit(1);
}
if (stale.length > 0) {
  console.error(`Out of date: ${stale.join(', ')}. Run "npm run codegen" and commit the result.`);
  process.exit(1);
}
