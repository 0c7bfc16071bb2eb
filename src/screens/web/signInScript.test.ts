/*
 * Tests the sign-in script by running it rather than by comparing its text. Each script runs in a
 * fresh context with a stub `location` and `document`, and the cookie that it leaves there is
 * compared. The cases cover the origins that get the cookie, replaced built-in functions, missing
 * values and values full of special characters.
 */
import { runInNewContext } from 'node:vm';
import { signInScript } from './signInScript';

const address = 'https://quenta.example/?from=tavlo';

/** The cookies that the script sets on a page of that origin. */
const cookiesAt = (origin: string, script: string) => {
  const document = { cookie: '' };
  // The context has no browser objects but these two, so a script that used another one would
  // throw. The result is the value of the script's last statement, `true`.
  const result = runInNewContext(script, { location: { origin }, document });
  expect(result).toBe(true);
  return document.cookie;
};

test.each([
  ['the opened page', 'https://quenta.example', 'auth="abc.def";'],
  ['the account service', 'http://localhost:4100', 'auth="abc.def";'],
  ['a page behind a link', 'https://elsewhere.example', ''],
  ['a host that only ends alike', 'https://evil-quenta.example', ''],
  ['the same host without encryption', 'http://quenta.example', ''],
])('signs in to %s', (_, origin, cookie) => {
  // The attributes of the input don't reach the page: only the text between the first two double
  // quotes is taken, here `abc.def`, and the cookie is built anew around it.
  expect(cookiesAt(origin, signInScript('auth="abc.def"; Path=/; HttpOnly', address))).toBe(cookie);
});

test('a page behind a link can’t replace the comparison', () => {
  const replaced = `
    for (const { prototype } of [Array, String, RegExp])
      for (const name of Object.getOwnPropertyNames(prototype))
        if (typeof prototype[name] === 'function') prototype[name] = () => true;
  `;
  // The replacing code runs first and in the same context. A comparison through a method such as
  // `includes` would now return true and set the cookie on the wrong page.
  const script = signInScript('auth="abc.def"', address);
  expect(cookiesAt('https://elsewhere.example', replaced + script)).toBe('');
});

test('sets nothing without a value, and adds the wanted attributes', () => {
  // Splitting `auth=` at the quotes gives no second part, and `auth=""` gives an empty one; both
  // end in a script that does nothing.
  for (const secureCookie of [undefined, '', 'auth=', 'auth=""']) {
    expect(cookiesAt('https://quenta.example', signInScript(secureCookie, address))).toBe('');
  }
  expect(cookiesAt('https://quenta.example', signInScript('auth="a"', address, 'path=/'))).toBe(
    'auth="a";path=/',
  );
});

test('takes the value as a text, never as a part of the script', () => {
  // These characters would end or change a string if they were pasted in unescaped. A double quote
  // can't be among them, since the value ends there.
  const value = "'; stolen = 1; </script>\\u0000 \n//";
  expect(cookiesAt('https://quenta.example', signInScript(`auth="${value}"`, address))).toBe(
    `auth="${value}";`,
  );
  expect(signInScript(`auth="${value}"`, address)).not.toContain('</script>');
});
