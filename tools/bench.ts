// Measures how fast the app is: its start compared with an empty screen of the same libraries, single actions, scrolling
// through long lists, and sizes. `npm run bench -- PART …` measures only these parts, or only the lists of these routes.
// OTHER_BUILD is the folder of another web build, for example a copy of dist/web from before a change. Its starts
// alternate with those of the current build.
import { chromium } from '@playwright/test';
import { startSandboxProcess } from '../e2e/sandboxProcess.ts';
import { androidBundleSize, buildScreens, emptyFolder } from './bench/builds.ts';
import { dealersLists, megabytes, reportLists, scrollDealersLists } from './bench/lists.ts';
import { reportStarts } from './bench/starts.ts';
import { reportSteps } from './bench/steps.ts';
import { findBrowser } from './browser.ts';
import { serveApp } from './serveApp.ts';
import { webBuildFolder } from './webBuild.ts';

const parts = ['starts', 'steps', 'lists', 'sizes'];
const chosen = process.argv.slice(2);
const unknown = chosen.filter((name) => ![...parts, ...dealersLists].includes(name));
if (unknown.length) {
  console.error(
    `Unknown: ${unknown.join(', ')}. Parts: ${parts.join(', ')}. Single lists: ${dealersLists.join(', ')}.`,
  );
  process.exit(1);
}
const isWanted = (part: string) => !chosen.length || chosen.includes(part);
const chosenLists = dealersLists.filter((route) => chosen.includes(route));

const serve = async (folder: string, sandboxUrl: string) => {
  const server = await serveApp(folder, 0, sandboxUrl);
  return `http://localhost:${(server.address() as { port: number }).port}/`;
};

const browser = await chromium.launch({ executablePath: findBrowser() });
if (['starts', 'steps', 'lists', ...chosenLists].some(isWanted)) {
  console.log('Building the app, about a minute…');
  await buildScreens();
}

if (isWanted('starts')) {
  const { url: sandboxUrl } = await startSandboxProcess();
  await reportStarts(browser, {
    home: await serve(webBuildFolder, sandboxUrl),
    empty: await serve(emptyFolder, sandboxUrl),
    other: process.env.OTHER_BUILD && (await serve(process.env.OTHER_BUILD, sandboxUrl)),
    sandboxUrl,
  });
}
if (isWanted('steps')) {
  const { url } = await startSandboxProcess();
  await reportSteps(browser, await serve(webBuildFolder, url), url);
}
if (isWanted('lists') || chosenLists.length) {
  process.env.SANDBOX_ADVERTS ??= '10000';
  const { url } = await startSandboxProcess();
  const home = await serve(webBuildFolder, url);
  await (chosenLists.length ? scrollDealersLists(browser, home, chosenLists) : reportLists(browser, home));
}
await browser.close();
if (isWanted('sizes')) console.log(`Android bundle: ${megabytes(await androidBundleSize())}`);
// also stops the sandboxes
process.exit(0);
