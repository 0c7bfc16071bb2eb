// Runs before every npm script: installs the packages when node_modules is missing or older than the lock file.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, statSync } from 'node:fs';

/**
 * Expects the form `>=major.minor` in package.json.
 */
const needed = JSON.parse(readFileSync('package.json', 'utf8')).engines.node.replace('>=', '');
const [major, minor] = process.versions.node.split('.').map(Number);
const [neededMajor, neededMinor] = needed.split('.').map(Number);
// Compares numbers part by part: with 20.10 needed, 20.9 is refused, though as text it would come
// later.
if (major < neededMajor || (major === neededMajor && minor < neededMinor)) {
  console.error(`Tavlo needs Node.js ${needed} or later; this is ${process.versions.node}.`);
  process.exit(1);
}

/**
 * npm writes this file when it installs, so its time tells when the packages were last brought up
 * to date.
 */
const installed = 'node_modules/.package-lock.json';
const isFresh = existsSync(installed) && statSync(installed).mtimeMs >= statSync('package-lock.json').mtimeMs;

if (!isFresh) {
  console.log('Installing packages…');
  const { status } = spawnSync('npm', ['ci', '--no-progress', '--loglevel=error'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  // Also true when npm couldn't start or was killed, as the status is null then.
  if (status !== 0) {
    console.error('The packages could not be installed: see above, then run the command again.');
    process.exit(1);
  }
}
