// `npm run journeys -- WORDS` runs the journeys whose names contain this phrase, `-- "ONE PHRASE" "ANOTHER PHRASE"` those
// that contain one of several. Options are passed on to Playwright: `--list` only prints the names.
import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { findBrowser } from '../tools/browser.ts';
import { appPort, isFree, sandboxPort } from '../tools/ports.ts';
import { webBuildFolder } from '../tools/webBuild.ts';
import { isLive } from './live.ts';

const stop = (reason: string) => {
  console.error(reason);
  process.exit(1);
};

const given = process.argv.slice(2);

async function checkApp() {
  if (isLive) {
    for (const port of [appPort, sandboxPort])
      if (await isFree(port))
        stop(
          `LIVE=1 tests the app that \`npm start\` runs, but nothing runs on port ${port}. ` +
            'Start it first, with the same PORT and SANDBOX_PORT.',
        );
    return;
  }
  const page = join(webBuildFolder, 'index.html');
  if (!existsSync(page))
    stop('There is no web build yet. Make one with `npm run preview`, or set LIVE=1 while `npm start` runs.');
  const built = statSync(page).mtime.toLocaleString('sv');
  console.log(`Testing the web build of ${built}. \`npm run preview\` makes a new one.`);
}

// the project "development" starts its own server
if (!given.some((option) => ['--list', '--project=development'].includes(option))) await checkApp();
try {
  findBrowser();
} catch (error) {
  stop((error as Error).message);
}

const words = given.filter((text) => !text.startsWith('-'));
// without quotation marks all words are one phrase
const phrases = words.some((text) => text.includes(' ')) ? words : [words.join(' ')];
const pattern = phrases.map((phrase) => phrase.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')).join('|');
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
