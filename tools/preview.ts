/*
 * Builds the production web app, then serves it and the sandbox from this process, whose open
 * servers keep it running.
 */
import { startServer } from '../sandbox/server/server.ts';
import { createStore } from '../sandbox/store/store.ts';
import { appPort, requirePort, sandboxPort } from './ports.ts';
import { serveApp } from './serveApp.ts';
import { signInHelp } from './signInHelp.ts';
import { buildWeb, webBuildFolder } from './webBuild.ts';

// Checked before the build, so that a taken port shows at once and not after a minute.
await requirePort(appPort, 'PORT');
await requirePort(sandboxPort, 'SANDBOX_PORT');

console.log('Building the app, about a minute…');
const { ok, output } = await buildWeb();
if (!ok) {
  console.error(output);
  process.exit(1);
}
await startServer(createStore(), sandboxPort);
await serveApp(webBuildFolder, appPort, `http://localhost:${sandboxPort}`);
console.log(`Open http://localhost:${appPort}
${signInHelp}`);
