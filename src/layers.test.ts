import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { groupBy } from 'es-toolkit/array/groupBy';
import { uniq } from 'es-toolkit/array/uniq';

/** From the ground up. What stands on one line may use each other and everything above. */
const layers = [['platform'], ['store'], ['services', 'analytics'], ['shared'], ['app'], ['features']];
const levelOf = (file: string) => layers.findIndex(folders => folders.includes(file.split('/')[0]!));

/** The back end leaves the names of two places to the app. */
const exceptions = ['services/poiFilterState.ts imports shared/translations/translate'];

/** Within the feature, in the same manner. */
const floors = ['payment', 'components', 'scenes'];
const floorOf = (file: string) => floors.indexOf(/^features\/[^/]+\/([^/]+)/.exec(file)?.[1] ?? '');

const screenOf = (file: string) => /^features\/[^/]+\/scenes\/([^/]+)/.exec(file)?.[1];

const files = readdirSync(__dirname, { recursive: true, encoding: 'utf8' })
  .map(file => file.replaceAll(path.sep, '/'))
  .filter(file => /\.tsx?$/.test(file) && !/\.test\.|testing|\/generated\//.test(file));

/** Paths below `src/` of what a file imports. Types leave nothing behind in the app, so any layer may name them. */
const importsOf = (file: string) =>
  [
    ...readFileSync(path.join(__dirname, file), 'utf8').matchAll(
      /^(?:import|export) (?!type )[^;]*? from '([^']+)'/gm,
    ),
  ]
    .map(([, name = '']) => {
      if (name.startsWith('@/')) return name.slice(2);
      return name.startsWith('.') ? path.posix.join(path.posix.dirname(file), name) : '';
    })
    .filter(Boolean);

const imports = files.flatMap(file => importsOf(file).map(imported => ({ file, imported })));
const tell = (wrong: typeof imports) => wrong.map(({ file, imported }) => `${file} imports ${imported}`);

test('each layer stands on those below it', () => {
  expect(imports.length).toBeGreaterThan(1000);
  expect(tell(imports.filter(({ file, imported }) => levelOf(file) < levelOf(imported)))).toEqual(exceptions);
});

test('in the feature, payment knows no components, and these know no screen', () => {
  const leadsUp = ({ file, imported }: (typeof imports)[number]) =>
    floorOf(file) >= 0 && floorOf(file) < floorOf(imported);
  expect(tell(imports.filter(leadsUp))).toEqual([]);
});

test('no screen imports from another one', () => {
  const leads = ({ file, imported }: (typeof imports)[number]) =>
    screenOf(file) && screenOf(imported) && screenOf(file) !== screenOf(imported);
  expect(tell(imports.filter(leads))).toEqual([]);
});

test('no two files or folders differ in capitals alone: macOS and Windows take them for one', () => {
  // Imports leave out the ending.
  const names = readdirSync(__dirname, { recursive: true, encoding: 'utf8' }).map(name =>
    name.replace(/\.\w+$/, ''),
  );
  const pairs = Object.values(groupBy(uniq(names), name => name.toLowerCase())).filter(
    ({ length }) => length > 1,
  );
  expect(pairs).toEqual([]);
});
