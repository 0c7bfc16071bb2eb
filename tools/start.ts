// `npm start`: the development build in the browser, with the sandbox behind it.
import { quietExpo } from './commands.ts';
import { appPort, requirePort, sandboxPort } from './ports.ts';
import { sandboxProgram, startTogether } from './programs.ts';
import { signInHelp } from './signInHelp.ts';

await requirePort(appPort, 'PORT');
await requirePort(sandboxPort, 'SANDBOX_PORT');

// Returns as soon as both programs are launched, so the code below has to wait for the web server
// itself.
startTogether(sandboxProgram, {
  args: ['node_modules/expo/bin/cli', 'start', '--web', '--port', String(appPort)],
  stdio: ['ignore', 'ignore', 'inherit'],
  env: { ...quietExpo, EXPO_PUBLIC_SANDBOX_URL: `http://localhost:${sandboxPort}` },
});

const address = `http://localhost:${appPort}`;
/**
 * The address stands in an HTML attribute, where "&" is written as "&amp;", so "a=1&amp;b=2" has
 * to become "a=1&b=2" before it can be fetched.
 */
const scriptOf = async () => {
  const page = await (await fetch(address)).text();
  return /<script src="([^"]+)"/.exec(page)?.[1]?.replaceAll('&amp;', '&');
};

console.log('Building the app, about half a minute the first time…');
// Until the server listens, fetch rejects; the catch turns that into another try after 300 ms.
for (;;) {
  const script = await scriptOf().catch(() => undefined);
  if (script) {
    // Requesting the script makes Expo bundle the app, so the address below is printed once the
    // bundle, or its error, is there.
    const built = await fetch(new URL(script, address));
    if (!built.ok) console.error((await built.text()).slice(0, 3000));
    break;
  }
  await new Promise((resolve) => setTimeout(resolve, 300));
}
console.log(`
  Open     ${address}
${signInHelp}
`);
