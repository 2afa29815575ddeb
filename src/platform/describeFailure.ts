import { pickBy } from 'es-toolkit/object/pickBy';
import { isNotNil } from 'es-toolkit/predicate/isNotNil';

export type FailureDescription = {
  name?: string;
  message?: string;
  code?: string | number;
  /** The HTTP status, when the failure is a reply of the back end. */
  status?: number;
};

type Fields = Readonly<Record<string, unknown>>;

const fieldsOf = (value: unknown): Fields =>
  typeof value === 'object' && value !== null ? (value as Fields) : {};

const text = (value: unknown) => (typeof value === 'string' && value !== '' ? value : undefined);
const number = (value: unknown) => (typeof value === 'number' ? value : undefined);

/**
 * What may be said about a failure in logs and events. A failed call also carries its headers, keys and body, and an
 * error written as JSON is an empty record: neither is of use to the reader of a log.
 */
export const describeFailure = (failure: unknown): FailureDescription => {
  if (typeof failure === 'string') return { message: failure };
  const { name, message, code, status, response } = fieldsOf(failure);
  const description = {
    name: text(name),
    message: text(message),
    code: text(code) ?? number(code),
    status: number(status) ?? number(fieldsOf(response).status),
  };
  return pickBy(description, isNotNil);
};
