import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { pluralTables } from '@/shared/translations/pluralTables';
import { specialisedResources } from '@/shared/translations/translate';
import { translations } from './index';

const sourceFolder = join(__dirname, '../../../src');

const sources = readdirSync(sourceFolder, { recursive: true, encoding: 'utf8' })
  .filter(file => /\.tsx?$/.test(file) && !/\.test\.tsx?$|generated/.test(file))
  .map(file => readFileSync(join(sourceFolder, file), 'utf8'));

/** Strings that look like keys of texts: by their family's prefix, or because `translate` gets them. */
const keyInSource =
  /(?<=['"`])(?:hdb|hbd|BC|LABEL|HOTELS_LABEL|hotels_price|hotels_main)_\w+(?:\$\{)?|(?<=\btranslate\(\s*['"`])\w+(?:\$\{)?/g;

/** Names of other things that share a prefix: identifiers of views. */
const otherNames = new Set(['hdb_search_result_card_${']);

/** The rest of some keys is put together at run time: `hdb_stars_${stars}`. */
const isBeginning = /^\w+_$|^\w+\$\{$/;

const hasText = (key: string) => {
  if (otherNames.has(key) || Object.hasOwn(specialisedResources, key)) return true;
  if (!isBeginning.test(key)) return Object.hasOwn(translations, key);
  return Object.keys(translations).some(known => known.startsWith(key.replace('${', '')));
};

test('every key that the app uses has a text', () => {
  const used = new Set([
    ...sources.flatMap(source => source.match(keyInSource) ?? []),
    ...Object.values(pluralTables).flat(),
  ]);
  expect([...used].filter(key => !hasText(key)).sort()).toEqual([]);
});
