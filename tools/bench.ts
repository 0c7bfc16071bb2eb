// How quick the app is: its start beside that of an empty screen with the same libraries, long lists, and sizes.
// `npm run bench -- starts` measures one part: starts, steps, lists, sizes, or one of a dealer's lists by its route, such
// as favorites. OTHER_BUILD names the folder of another web build, as a copy of dist/web from before a change: its starts
// take turns with this one's.
import { chromium } from '@playwright/test';
import { startSandboxProcess } from '../e2e/sandboxProcess.ts';
import { androidBundleSize, buildScreens, emptyFolder } from './bench/builds.ts';
import { dealersLists, megabytes, reportLists, scrollDealersLists } from './bench/lists.ts';
import { reportStarts } from './bench/starts.ts';
import { reportSteps } from './bench/steps.ts';
import { findBrowser } from './browser.ts';
import { serveApp } from './serveApp.ts';
import { webBuildFolder } from './webBuild.ts';

const chosen = process.argv.slice(2);
const isWanted = (part: string) => !chosen.length || chosen.includes(part);
const chosenLists = dealersLists.filter((route) => chosen.includes(route));

const serve = async (folder: string, sandboxUrl: string) => {
  const server = await serveApp(folder, 0, sandboxUrl);
  return `http://localhost:${(server.address() as { port: number }).port}/`;
};

const browser = await chromium.launch({ executablePath: findBrowser() });
if (['starts', 'steps', 'lists', ...chosenLists].some(isWanted)) await buildScreens();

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
// ends the sandboxes, too
process.exit(0);
