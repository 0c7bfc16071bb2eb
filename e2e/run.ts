// `npm run journeys -- WORDS` walks the journeys whose names hold these words, `-- "ONE NAME" "ANOTHER"` several; the
// runner's own options work too.
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { findBrowser } from '../tools/browser.ts';
import { webBuildFolder } from '../tools/webBuild.ts';
import { isLive } from './live.ts';

const stop = (reason: string) => {
  console.error(reason);
  process.exit(1);
};

if (!isLive && !existsSync(webBuildFolder))
  stop('There is no web build yet: `npm run preview` makes one, or set LIVE=1 while `npm start` runs.');
try {
  findBrowser();
} catch (error) {
  stop((error as Error).message);
}

const given = process.argv.slice(2);
const words = given.filter((text) => !text.startsWith('-'));
// the words of one name, or several names in quotation marks
const names = words.some((text) => text.includes(' ')) ? words : [words.join(' ')];
const pattern = names.map((name) => name.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')).join('|');
const { status } = spawnSync(
  'npx',
  [
    '--no-install',
    'playwright',
    'test',
    '--config',
    'e2e',
    ...given.filter((text) => text.startsWith('-')),
    ...(pattern ? ['--grep', pattern] : []),
  ],
  { stdio: 'inherit' },
);
process.exit(status ?? 1);
