import { splitWebAddresses } from './webAddresses';

it.each([
  ['Detalii: https://exemplu.md/a?b=1.', ['Detalii: ', '>exemplu.md/a?b=1', '.']],
  ['HTTP://Exemplu.info și www.exemplu.com', ['>Exemplu.info', ' și ', '>www.exemplu.com']],
  // neither e-mail addresses nor other schemes may become "https://…"
  ['ana@exemplu.md, ftp://exemplu.md, mailto:ana@exemplu.md', null],
  // a missing space between sentences makes no address
  ['Stare bună.La telefon mai multe.Info seara', null],
])('finds the web addresses of %j', (text, runs) => {
  const found = splitWebAddresses(text).map((run) => (run.isLink ? `>${run.text}` : run.text));
  expect(found).toEqual(runs ?? [text]);
});
