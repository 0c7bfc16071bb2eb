/*
 * Makes the builds to be measured: the web app, an empty screen beside it, and an Android bundle
 * whose size in bytes is returned. A failed build throws its output, so the files of an earlier
 * run aren't measured in its place.
 */
import { mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type CommandResult, quietExpo, run } from '../commands.ts';
import { buildFolder, buildWeb, webBuildFolder } from '../webBuild.ts';

export const emptyFolder = join(buildFolder, 'empty');
const androidFolder = join(buildFolder, 'android');
const production = { ...quietExpo, NODE_ENV: 'production' };

const throwIfFailed = async (build: Promise<CommandResult>) => {
  const { ok, output } = await build;
  if (!ok) throw new Error(output);
};

/** Builds the app and the empty screen that its start is compared with. */
export async function buildScreens() {
  await throwIfFailed(buildWeb());
  mkdirSync(emptyFolder, { recursive: true });
  const entry = [
    '--entry-file',
    'tools/bench/EmptyScreen.tsx',
    '--bundle-output',
    join(emptyFolder, 'empty.js'),
  ];
  await throwIfFailed(
    run('expo', ['export:embed', '--platform', 'web', '--dev', 'false', ...entry], production),
  );
  // Needs the finished web build, whose page is reused. The pattern isn't global, so only the
  // first src in the page is pointed at /empty.js; that has to be the app's script.
  const page = readFileSync(join(webBuildFolder, 'index.html'), 'utf8');
  writeFileSync(join(emptyFolder, 'index.html'), page.replace(/src="[^"]+"/, 'src="/empty.js"'));
}

export async function androidBundleSize() {
  await throwIfFailed(
    run('expo', ['export', '--platform', 'android', '--output-dir', androidFolder], production),
  );
  const scripts = join(androidFolder, '_expo/static/js/android');
  const bundle = readdirSync(scripts).find((name) => name.endsWith('.hbc'))!;
  return statSync(join(scripts, bundle)).size;
}
