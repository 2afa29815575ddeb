import type { ResponseHeaders } from './http';

export interface ClientResponse<Data> {
  data: Data;
  headers: ResponseHeaders;
}

interface Reply<Data> extends ClientResponse<Data> {
  /** Marks a failure that was handed on as a reply. */
  error?: unknown;
  response?: { data?: { error?: unknown } };
}

/** They hold the key, the traveller's identity and what was sent; the text ends up in the store and in logs. */
const CONFIDENTIAL = ['config', 'request', 'headers'];

const toJson = (value: unknown) =>
  JSON.stringify(value, (key, member) => (CONFIDENTIAL.includes(key) ? undefined : member));

const describeReply = (reply: Reply<unknown>) => {
  const { response } = reply;
  const error = response?.data?.error;
  if (error) return typeof error === 'string' ? error : toJson(error);
  return toJson(response?.data || response || reply);
};

/** With an empty message, callers use a text of their own. */
const toClientError = (reply: Reply<unknown>) => {
  try {
    return new Error(describeReply(reply));
  } catch {
    return new Error('');
  }
};

/** No endpoint has nothing to say: a reply without data is a failure. */
export const unwrapResponse = <Data>(reply: Reply<Data>): ClientResponse<Data> => {
  if (reply.error || !reply.data) throw toClientError(reply);
  return { data: reply.data, headers: reply.headers };
};
