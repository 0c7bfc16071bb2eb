import { signInScript } from './signInScript';

const address = 'https://quenta.example/?from=tavlo';

/** The cookies that the script sets on a page of that host. */
const cookiesAt = (host: string, script: string) => {
  const document = { cookie: '' };
  const result = new Function('location', 'document', `return eval(${JSON.stringify(script)})`)(
    { host },
    document,
  );
  expect(result).toBe(true);
  return document.cookie;
};

test.each([
  ['the opened page', 'quenta.example', 'auth="abc.def";'],
  ['the account service', 'localhost:4100', 'auth="abc.def";'],
  ['a page behind a link', 'elsewhere.example', ''],
  ['a host that only ends alike', 'evil-quenta.example', ''],
])('signs in to %s', (_, host, cookie) => {
  expect(cookiesAt(host, signInScript('auth="abc.def"; Path=/; HttpOnly', address))).toBe(cookie);
});

test('sets nothing without a value, and adds the wanted attributes', () => {
  for (const secureCookie of [undefined, '', 'auth=', 'auth=""']) {
    expect(cookiesAt('quenta.example', signInScript(secureCookie, address))).toBe('');
  }
  expect(cookiesAt('quenta.example', signInScript('auth="a"', address, 'path=/'))).toBe('auth="a";path=/');
});

test('takes the value as a text, never as a part of the script', () => {
  const value = "'; stolen = 1; </script>\\u0000 \n//";
  expect(cookiesAt('quenta.example', signInScript(`auth="${value}"`, address))).toBe(`auth="${value}";`);
  expect(signInScript(`auth="${value}"`, address)).not.toContain('</script>');
});
