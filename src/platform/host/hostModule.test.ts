/*
 * Puts modules of three shapes under NativeModules and checks that hostModule gives constants and
 * methods on one object.
 */
import { NativeModules } from 'react-native';
import { hostModule } from './hostModule';

interface Sample {
  MODE: string;
  open(address: string): string;
}

const constants = { MODE: 'sideways' };
const open = (address: string) => `opened ${address}`;
const getConstants = () => constants;

/** Empty, as the framework makes them: each member appears when it is asked for by its name. */
const newModule = (members: Record<string, unknown>) =>
  Object.create(new Proxy({}, { get: (_, name) => members[String(name)] }));

// The new kind has MODE only in the answer of getConstants, the oldest only as a field.
test.each([
  ['new', newModule({ open, getConstants })],
  ['old', { open, ...constants, getConstants }],
  ['oldest', { open, ...constants }],
])('a module of the %s kind has its constants and its methods', (_, module) => {
  NativeModules.Sample = module;
  const sample = hostModule<Sample>('Sample');
  expect([sample.MODE, sample.open('a page')]).toEqual(['sideways', 'opened a page']);
});

test('a module that the host lacks is named', () => {
  // Null counts as missing, just like undefined: hostModule throws on either, with the name in its
  // message.
  NativeModules.Sample = null;
  expect(() => hostModule('Sample')).toThrow('"Sample"');
});
