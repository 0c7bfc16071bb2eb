/** @jest-environment node */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/**
 * Reads every entry as a file, so a subfolder in here would make the read throw.
 */
const textOf = (folder: string) =>
  readdirSync(folder)
    .map((name) => readFileSync(join(folder, name), 'utf8'))
    .join('\n');

/** No screen sends them. */
const unused = [
  'AdFormValidation',
  'CategoriesAutocomplete',
  'CheckFavorites',
  'GetAccountById',
  'GetAdForm',
  'GetRecommendations',
  'GetUserTrackingID',
  'RegisterRecommendationsImpression',
];
/** No screen waits for their answers. */
const reports = [
  'RegisterBoosterClick',
  'RegisterRecommendationsClick',
  'UpsertProfile',
  'UpsertViewCategory',
];
/** Sent by the code that also sends `PublishAd`. */
const sameAsOthers = ['PayPackage'];

it('lets every operation of the gateway fail on some screen', () => {
  const screens = textOf(join(__dirname, 'screens'));
  const operations = textOf(join(__dirname, '../../src/graphql/operations')).matchAll(
    /^(?:query|mutation) (\w+)/gm,
  );
  // An operation counts as covered if its name stands in single quotes anywhere in the screens'
  // sources. The comparison works both ways: an uncovered operation missing from the lists fails
  // the test, and so does a listed one that a screen now names.
  const missing = [...operations].flatMap(([, name = '']) => (screens.includes(`'${name}'`) ? [] : name));
  expect(missing.sort()).toEqual([...unused, ...reports, ...sameAsOthers].sort());
});
