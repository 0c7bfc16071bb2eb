/*
 * Compares the Romanian and Russian dictionaries and looks for faulty texts in each. Both are
 * flattened to maps from a dotted key to its text, and each text is reduced to the parts that a
 * translation has to keep.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { pickInterval } from './intervals';
import { ro } from './ro';
import { ru } from './ru';

type Texts = { [key: string]: string | Texts };

/**
 * Joins nested keys with dots: { a: { b: 'x' } } becomes [['a.b', 'x']].
 */
const flatten = (texts: Texts, prefix = ''): [string, string][] =>
  Object.entries(texts).flatMap(([key, text]) =>
    typeof text === 'string' ? [[prefix + key, text] as [string, string]] : flatten(text, `${prefix}${key}.`),
  );

const languages = { ro: new Map(flatten(ro)), ru: new Map(flatten(ru)) };

/** What must be the same in both languages of a text: placeholders, numbered tags, and whether it is a list of intervals. */
const form = (text: string) => [
  ...(text.match(/\{\{.*?\}\}/g) ?? []).map((placeholder) => placeholder.replaceAll(' ', '')).sort(),
  ...(text.match(/<\/?\d>/g) ?? []).sort(),
  ...(/^(\([^()]+\)\[[^[\]]*\];)+$/.test(text) ? ['intervals'] : []),
];
/**
 * An object by key, so that the order of keys doesn't matter and a failure names the key.
 */
const forms = (texts: Map<string, string>) =>
  Object.fromEntries([...texts].map(([key, text]) => [key, form(text)]));

it('has each key in one file only: the dictionary would show the last text', () => {
  const files = readdirSync(join(__dirname, 'ro')).flatMap((name) =>
    Object.values<object>(require(`./ro/${name}`)).flatMap((texts) => Object.keys(texts)),
  );
  // A key in two files is twice in the left list but once in the merged dictionary.
  expect(files.sort()).toEqual(Object.keys(ro).sort());
});

it('has the same keys, placeholders, tags and interval texts in both languages', () => {
  expect(forms(languages.ru)).toEqual(forms(languages.ro));
});

it.each(Object.entries(languages))('has valid texts in %s', (_language, texts) => {
  const counts = [...Array(22).keys(), 0.5, 3.2, 12.75];
  const faults = [...texts].filter(([, text]) => {
    const counted = form(text).includes('intervals');
    // A word that is empty or still has brackets counts as missing.
    const withoutWord = counted && counts.some((count) => !/^[^()[\]]+$/.test(pickInterval(text, count)));
    const looksLikeBrokenIntervals = !counted && /\)\[|\];/.test(text);
    // Romanian is written with a comma below, as in "ș" and "ț"; the cedilla letters only look
    // alike.
    const cedilla = /[şţŞŢ]/.test(text);
    return !text || withoutWord || looksLikeBrokenIntervals || cedilla;
  });

  expect(faults).toEqual([]);
});
