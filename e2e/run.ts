// `npm run journeys -- WORDS` walks the journeys whose names hold these words; the runner's own options work too.
import { spawnSync } from 'node:child_process';

const given = process.argv.slice(2);
const words = given.filter((text) => !text.startsWith('-')).join(' ');
const name = words.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
const { status } = spawnSync(
  'npx',
  [
    '--no-install',
    'playwright',
    'test',
    '--config',
    'e2e',
    ...given.filter((text) => text.startsWith('-')),
    ...(name ? ['--grep', name] : []),
  ],
  { stdio: 'inherit' },
);
process.exit(status ?? 1);
