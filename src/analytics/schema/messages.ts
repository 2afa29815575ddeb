import { memoize } from 'es-toolkit/function/memoize';
import { packages } from './generated/packages';

export interface Field {
  name: string;
  number: number;
  /** A scalar, "map" or the full name of a message. */
  type: string;
  isList: boolean;
}

const messagesOf = (packageName: string): Record<string, string> | undefined =>
  Object.hasOwn(packages, packageName) ? packages[packageName]?.().messages : undefined;

/** The full name of a message. Throws at a name that the schema lacks; enumerations are no messages. */
export const findMessage = (packageName: string, messageName: string): string => {
  const messages = messagesOf(packageName);
  if (!messages) throw new Error(`${packageName} package does not exist in proto schemas.`);
  const fullName = `${packageName}.${messageName}`;
  const isNested = messageName.includes('.');
  if (isNested || !Object.hasOwn(messages, fullName))
    throw new Error(`${messageName} message does not exist in proto package ${packageName}.`);
  return fullName;
};

const readField = (description: string): Field => {
  const [name = '', number = '', type = ''] = description.split(' ');
  return { name, number: Number(number), type: type.replace('[]', ''), isList: type.endsWith('[]') };
};

/** A message's fields in the order in which they are written, read when the message is first sent. */
export const fieldsOf = memoize((fullName: string): Field[] => {
  const [packageName = ''] = fullName.split('.');
  const description = messagesOf(packageName)?.[fullName];
  return description ? description.split(', ').map(readField) : [];
});
