import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const root = path.join(__dirname, '..');
const packages = path.join(root, 'node_modules');
const read = (file: string) => readFileSync(file, 'utf8').trim();

const isNotice = (file: string) => /^(licen[cs]e|notice|copying)\b/i.test(file);

const reactNatives = path.join(packages, 'react-native/LICENSE');
/** Packages that come without the text of their licence, and where it stands. Some have React Native's, by the same holder. */
const noticesElsewhere: Record<string, string> = {
  '@bufbuild/protobuf': path.join(__dirname, 'licences/protobuf.txt'),
  '@react-native-async-storage/async-storage': reactNatives,
  '@react-native/assets-registry': reactNatives,
  '@react-native/js-polyfills': reactNatives,
  '@react-native/normalize-colors': reactNatives,
  '@react-native/virtualized-lists': reactNatives,
  'metro-runtime': reactNatives,
};

/** The package's folder, which may lie within that of another package. */
const packageOf = (source: string) => /.*[\\/]node_modules[\\/](@[^\\/]+[\\/])?[^\\/]+/.exec(source)?.[0];

const noticeOf = (folder: string): [name: string, notice: string] => {
  const { name }: { name: string } = JSON.parse(read(path.join(folder, 'package.json')));
  const own = readdirSync(folder).filter(isNotice);
  const files = own.length > 0 ? own.map(file => path.join(folder, file)) : [noticesElsewhere[name]];
  const texts = files.map(file => {
    if (!file)
      throw new Error(`${name} comes without its licence: say in scripts/licences.ts where it stands.`);
    return read(file);
  });
  return [name, texts.join('\n\n')];
};

/**
 * Writes the notices of all that went into the bundles, which their licences want shown in the app. The source maps name
 * it, so nothing is forgotten.
 */
export const writeLicences = (sourceMaps: readonly string[], output: string): void => {
  const sources = sourceMaps.flatMap((file): string[] => JSON.parse(read(file)).sources);
  const folders = new Set(sources.map(packageOf).filter(folder => folder !== undefined));
  const icons = read(path.join(root, 'src/shared/kit/assets/LmrIcon-licence.txt'));

  const namesByNotice = new Map([[icons, ['Lucide icons']]]);
  for (const [name, notice] of [...folders].map(noticeOf).sort())
    namesByNotice.set(notice, [...new Set([...(namesByNotice.get(notice) ?? []), name])]);

  const rule = '='.repeat(80);
  const chapters = [...namesByNotice].map(
    ([notice, names]) => `${rule}\n${names.join(', ')}\n${rule}\n\n${notice}\n`,
  );
  writeFileSync(output, chapters.join('\n'));
};
