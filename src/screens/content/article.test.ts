/*
 * Checks how readArticle turns a blog item into a cover, a body, a title and a share address. The
 * helper fixes every field except the long description and the title, so each case states only its
 * HTML and what should come out.
 */
import { EMPTY_LOGO_PATH, THUMBOR_URL_PATH } from '@/config/pictures';
import { readArticle } from './article';

const article = (long: string, title = {}) =>
  readArticle(
    {
      id: '',
      url: '12',
      title: { long: 'Long', short: '', ...title },
      description: { intro: null, long },
      thumbnail: null,
      dates: null,
      counters: null,
    },
    '#fff',
  );

// In the first row the cover's address has its &amp; decoded to &, and the img tag is gone from
// the body.
test.each([
  [
    'the first remote picture',
    '<p>a<img alt="1" src="https://x.md/1.jpg?a=1&amp;b=2">b</p>',
    'https://x.md/1.jpg?a=1&b=2',
    '<p>ab</p>',
  ],
  ['a WebP picture as JPEG', '<img src="http://x.md/1.webp"/>', `${THUMBOR_URL_PATH}x.md/1.webp`, ''],
  ['the placeholder', '<p>a</p>', EMPTY_LOGO_PATH, '<p>a</p>'],
  [
    'no embedded picture, which stays in the text',
    '<img src="data:1"><img src="https://x.md/2.png"><img src="https://x.md/3.png">',
    'https://x.md/2.png',
    '<img src="data:1"><img src="https://x.md/3.png">',
  ],
])('the cover is %s', (_, html, cover, body) => {
  expect(article(html)).toMatchObject({ cover, body });
});

test('takes the short title, quotation marks and colours as the page shows them', () => {
  expect(article('<b style="color:#313131">a</b>', { short: '&#34;Știri&#34;' })).toMatchObject({
    title: '"Știri"',
    body: '<b style="color:#fff">a</b>',
    shareAddress: 'https://tavlo.example/blog/12',
  });
  // The helper's short title is empty, so the long one is used.
  expect(article('').title).toBe('Long');
});
