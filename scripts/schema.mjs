/**
 * Makes the event schema's code from its .proto files: `npm run schema`. Runs before every start, test and
 * bundle, and returns at once when the code is up to date.
 *
 * - types/                     the messages' types, by `protoc-gen-es`
 * - messages/<package>.ts      what the encoder needs to know of a package's messages
 * - enumerations/<package>.ts  a package's enumerations, for event builders: importing them loads no messages
 * - packages.ts                the packages by name
 * - image.ts                   the whole schema, to decode events in tests and in the preview
 *
 * `protoc-gen-es` would write code that runs, too. But that reads descriptions of whole packages when the first
 * event is sent, just when the first search goes out: it takes ten times as long, and twice the bytecode.
 */
import { execFileSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

const script = fileURLToPath(import.meta.url);
const root = path.join(path.dirname(script), '..');
const schema = path.join(root, 'src/analytics/schema');
const generated = path.join(schema, 'generated');
const stampFile = path.join(generated, 'stamp');

const inputs = [
  script,
  path.join(root, 'node_modules/@bufbuild/protoc-gen-es/package.json'),
  ...readdirSync(schema)
    .filter(name => name.endsWith('.proto'))
    .map(name => path.join(schema, name)),
];
const hash = createHash('sha256');
for (const file of inputs) hash.update(`${path.basename(file)}\n`).update(readFileSync(file));
const stamp = hash.digest('hex');
if (existsSync(stampFile) && readFileSync(stampFile, 'utf8') === stamp) process.exit();

const { createFileRegistry, fromBinary, ScalarType } = await import('@bufbuild/protobuf');
const { FileDescriptorSetSchema } = await import('@bufbuild/protobuf/wkt');

/** Started by its script: what lies in `node_modules/.bin` is a shell script on Windows, which Node can't run. */
const command = name => [process.execPath, path.join(root, 'node_modules/@bufbuild', name, 'bin', name)];
const buf = (...args) => {
  const [node, program] = command('buf');
  return execFileSync(node, [program, ...args], { cwd: schema, stdio: ['ignore', 'pipe', 'inherit'] });
};

/** Written beside the final folder and renamed at the end, so that nobody reads half a schema. */
const output = path.join(root, `.cache/schema-${process.pid}`);
const write = (name, ...lines) => {
  const file = path.join(output, name);
  mkdirSync(path.dirname(file), { recursive: true });
  writeFileSync(file, `// Made by scripts/schema.mjs from the .proto files.\n${lines.join('\n')}\n`);
};

const plugin = { local: command('protoc-gen-es'), out: path.join(output, 'types'), opt: ['target=dts'] };
buf('generate', '--template', JSON.stringify({ version: 'v2', plugins: [plugin] }));

const image = buf('build', '--exclude-source-info', '-o', '-#format=binpb');
write('image.ts', `export const image =\n  '${image.toString('base64')}';`);

/** A field's type in one word. Enumeration values travel as int32. */
const typeOf = field => {
  if (field.fieldKind === 'map') {
    if (field.mapKey === ScalarType.STRING && field.scalar === ScalarType.STRING) return 'map';
    throw new Error(`${field}: the encoder writes maps from text to text only`);
  }
  const type = field.message?.typeName ?? ScalarType[field.scalar ?? ScalarType.INT32].toLowerCase();
  return field.fieldKind === 'list' ? `${type}[]` : type;
};
const toFields = message =>
  [...message.fields]
    .sort((a, b) => a.number - b.number)
    .map(field => `${field.localName} ${field.number} ${typeOf(field)}`)
    .join(', ');

const toEnumeration = enumeration => {
  const name = enumeration.typeName.split('.').slice(1).join('_');
  const values = enumeration.values.map(value => `  ${value.localName}: ${value.number},`);
  return [
    `\nexport const ${name} = {`,
    ...values,
    `} as ByName<typeof types.${name}>;`,
    `export type ${name} = types.${name};`,
  ].join('\n');
};

const withNested = messages => messages.flatMap(message => [message, ...withNested(message.nestedMessages)]);

const packages = [];
for (const file of createFileRegistry(fromBinary(FileDescriptorSetSchema, image)).files) {
  const name = file.proto.package;
  const messages = withNested(file.messages);
  const enumerations = [...file.enums, ...messages.flatMap(message => message.nestedEnums)];
  packages.push(name);
  write(
    `messages/${name}.ts`,
    'export const messages = {',
    ...messages.map(message => `  '${message.typeName}': '${toFields(message)}',`),
    '};',
  );
  write(
    `enumerations/${name}.ts`,
    `import type * as types from '../types/${name}_pb';`,
    'type ByName<E> = { readonly [name in string & keyof E]: E[name] };',
    ...enumerations.map(toEnumeration),
  );
}
packages.sort();
write(
  'packages.ts',
  '/** Loads the messages of a package: their fields by full name, in the order in which they are written. */',
  'export const packages: Record<string, () => { messages: Record<string, string> }> = {',
  ...packages.map(name => `  ${name}: () => require('./messages/${name}'),`),
  '  // Holds only what the library brings to describe messages, and nobody sends that.',
  '  google: () => ({ messages: {} }),',
  '};',
  '',
  'export interface PackageTypes {',
  ...packages.map(name => `  ${name}: typeof import('./types/${name}_pb');`),
  '}',
);

writeFileSync(path.join(output, 'stamp'), stamp);
try {
  rmSync(generated, { recursive: true, force: true });
  renameSync(output, generated);
} catch (error) {
  // Another run put its copy there in the meantime.
  if (readFileSync(stampFile, 'utf8') !== stamp) throw error;
  rmSync(output, { recursive: true });
}
