/** @jest-environment node */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const root = join(__dirname, '..');
const read = (name: string) => readFileSync(join(root, name), 'utf8');
/**
 * Names keep their room in front, such as `src/config/schemaTypes.ts`, so they can be read from
 * the root and compared with paths in the text.
 */
const files = ['src', 'sandbox', 'e2e', 'tools'].flatMap((room) =>
  readdirSync(join(root, room), { recursive: true, encoding: 'utf8' }).map((name) => join(room, name)),
);
/**
 * This file is left out, or the names in its own patterns and messages would count as existing.
 */
const sources = files.filter((name) => /\.(tsx?|graphql)$/.test(name) && name !== 'tools/files.test.ts');

test('every file, command and name in ARCHITECTURE.md exists', () => {
  const words = new Set(sources.flatMap((name) => read(name).match(/\w+/g) ?? []));
  const { scripts } = JSON.parse(read('package.json'));

  // Decides by the form of the code: an npm script, another program, a path, or else words that
  // must all occur in the sources.
  const exists = (code: string) => {
    const [program, ...args] = code.split(' ');
    // "npm start" is short for "npm run start"
    if (program === 'npm') return args.find((word) => word !== 'run')! in scripts;
    if (program === 'git' || program === 'npx') return true;
    // also the end of a path whose folder was named before
    if (/^[\w./]+$/.test(code) && /\/|\.(tsx?|graphql)$/.test(code))
      return files.some((name) => `/${name}/`.includes(`/${code}`));
    // Quoted texts are examples: of `open('login')` just `open` has to exist.
    const withoutTexts = code.replace(/'[^']*'/g, '');
    return (withoutTexts.match(/\w+/g) ?? []).every((word) => words.has(word));
  };
  const codes = [...read('ARCHITECTURE.md').matchAll(/`([^`]+)`/g)].map(([, code = '']) => code);
  // Comparing with an empty list makes a failure show the names that are missing.
  expect(codes.filter((code) => !exists(code))).toEqual([]);
});

test('no `name.web.tsx` stands beside a `name.ts`, which the bundler would take for browsers, too', () => {
  // Names without the ending are unchanged by the replacement and so find themselves; the next
  // line removes them.
  const passedOver = files.filter((name) => files.includes(name.replace(/\.web\.tsx$/, '.ts')));
  expect(passedOver.filter((name) => name.endsWith('.web.tsx'))).toEqual([]);
});

test('no styled component has a `box-shadow`, which Android ignores: it belongs into `style`', () => {
  // Files ending in `.web.tsx` are exempt, as they are for browsers.
  const components = sources.filter((name) => /^src\/.*(?<!\.web)\.tsx?$/.test(name));
  expect(components.filter((name) => /^\s*box-shadow:/m.test(read(name)))).toEqual([]);
});
