// tsx shots.ts outdir person lang theme width route[:json] ...
import { chromium } from '@playwright/test';

const [out, person, lang, theme, width, ...routes] = process.argv.slice(2);
const PORT = process.env.PORT ?? '8100';
const b = await chromium.launch({
  executablePath: '/usr/bin/chromium',
  args: ['--enable-unsafe-swiftshader'],
});
const c = await b.newContext({
  viewport: { width: Number(width), height: 844 },
  hasTouch: true,
  locale: lang === 'ru' ? 'ru-RU' : 'ro-RO',
  timezoneId: 'Europe/Chisinau',
  colorScheme: theme as 'dark',
});
// Runs before the page's own scripts: a stored value wins, and a missing key that starts with
// `onboarding_` reads as viewed, so that the fresh context doesn't look like a first visit.
await c.addInitScript(
  `const g=Storage.prototype.getItem;Storage.prototype.getItem=function(k){return g.call(this,k)??(k.startsWith('onboarding_')?'{"isViewed":true}':null)}`,
);
const p = await c.newPage();
p.on('pageerror', (e) => console.log('PAGEERROR', e.message.slice(0, 300)));
p.on('console', async (m) => {
  if (m.type() !== 'error') return;
  for (const a of m.args())
    console.log(
      '  arg',
      String(await a.evaluate((x) => (x instanceof Error ? x.message : String(x))).catch(() => ''))
        .replace(/\(http\S+\)/g, '')
        .slice(0, 1500),
    );
});
await p.goto(`http://localhost:${PORT}/`);
await p.waitForFunction('window.phone?.open', null, { timeout: 60000 });
const open = (r: string, q?: object) =>
  p.evaluate(`window.phone.open(${JSON.stringify(r)}, ${JSON.stringify(q ?? {})})`);
// A `-` as the person takes the pictures signed out. Without the wait at the end, the first route
// could be opened while the sign-in is still running.
if (person !== '-') {
  await open('login');
  const tb = p.getByRole('textbox');
  await tb.nth(0).fill(person);
  await tb.nth(1).fill('parola123');
  await tb.nth(1).press('Enter');
  await p.waitForFunction(`window.phone.route() !== 'login'`);
}
for (const r of routes) {
  // Only the first colon splits, since the JSON has colons of its own: `map:{"id":"5"}` gives
  // `map` and an object with `id`.
  const i = r.indexOf(':');
  const name = i < 0 ? r : r.slice(0, i);
  const q = i < 0 ? undefined : JSON.parse(r.slice(i + 1));
  await open(name, q);
  await p.waitForTimeout(Number(process.env.WAIT ?? 1800));
  const f = `${out}/${name}-${person}-${lang}-${theme}-${width}.png`;
  await p.screenshot({ path: f });
  // The route is printed beside the file, which shows when the app ended up elsewhere than asked.
  console.log(f, await p.evaluate('window.phone.route()'));
}
await b.close();
