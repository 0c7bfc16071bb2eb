/*
 * Finds an executable Chrome or Chromium and returns its path. A path chosen in the environment
 * comes first, then the folders of PATH, then the usual places. If these give nothing, a Debian
 * package is installed where possible and the search runs once more.
 */
import { spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/** Without a window the browser needs half the processor time. */
const headlessBrowser = 'chromium-headless-shell';
/**
 * In order of preference.
 */
const names = [
  headlessBrowser,
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
];
const usualPlaces = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

const isExecutable = (file: string) => {
  // `accessSync` reports a missing file or missing rights by throwing, which becomes a plain false
  // here.
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

const findInstalled = () => {
  const folders = (process.env.PATH ?? '').split(delimiter);
  // Names are the outer loop, so a preferred name in the last folder wins over a later name in the
  // first folder.
  const onPath = names.flatMap((name) => folders.map((folder) => join(folder, name)));
  return [...onPath, ...usualPlaces].find(isExecutable);
};

const installDebianPackage = () => {
  // Needs apt and root. Windows has no `getuid`, so the comparison fails there and nothing is
  // installed.
  if (!existsSync('/usr/bin/apt-get') || process.getuid?.() !== 0) return;
  console.log('Installing Chromium…');
  const options = { stdio: 'ignore' as const, env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } };
  // Exit codes are not looked at; the caller searches again to learn whether it worked.
  spawnSync('apt-get', ['update', '-qq'], options);
  spawnSync('apt-get', ['install', '-y', '-qq', headlessBrowser], options);
};

/** The browser for journeys: CHROME_PATH, an installed one, or Debian's package, which is installed on the way. */
export function findBrowser(): string {
  const chosen = process.env.CHROME_PATH;
  if (chosen) {
    if (isExecutable(chosen)) return chosen;
    // A wrong choice ends the search instead of silently using another browser.
    throw new Error(`CHROME_PATH is "${chosen}", which isn't an executable file.`);
  }
  if (!findInstalled()) installDebianPackage();
  const found = findInstalled();
  if (found) return found;
  throw new Error('No Chrome or Chromium found: install one, or set CHROME_PATH to its executable file.');
}
