/*
 * Checks which links `sitePagePath` turns into a path: the site's host, with or without scheme or
 * `m.`, and the app's own prefix.
 */
import { sitePagePath } from './sitePagePath';

// `tavloxexample` fails only because the host's dots are escaped in the pattern.
test.each([
  ['https://tavlo.example/ro/blog/12?from=app#end', '/ro/blog/12?from=app#end'],
  ['http://tavlo.example/12345', '/12345'],
  ['tavlo.example/ru/list/cars', '/ru/list/cars'],
  ['https://m.tavlo.example/ro/12345', '/ro/12345'],
  ['https://tavlo.example/robots', '/robots'],
  ['reactNativeAppTavlo://ro/12345', '/ro/12345'],
  ['https://tavlo.example/ro', undefined],
  ['https://tavlo.example/ru/', undefined],
  ['https://tavlo.example', undefined],
  ['https://tavloxexample/ro/12345', undefined],
  ['https://tavlo.example.evil.com/ro/12345', undefined],
  ['https://other.com/?to=https://tavlo.example/ro/12345', undefined],
])('%s opens %s in the app', (url, path) => {
  expect(sitePagePath(url)).toBe(path);
});
