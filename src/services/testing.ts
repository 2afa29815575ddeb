import { createTestStore, type SomeState } from '@/store/testing';
import type { HotelsClient } from './createHotelsClient';

/** A real store over a back end that knows only the calls given. */
export const createStoreWithClient = (
  state: SomeState,
  calls: Partial<Record<keyof HotelsClient, unknown>>,
) => createTestStore(state, { hotelsClient: calls as HotelsClient });

/** A back-end call that always answers the same. */
export const answering = (data: unknown, headers: Record<string, string> = {}) =>
  jest.fn(async (..._args: unknown[]) => ({ data, headers, status: 200 }));

export const failing = (message = '') =>
  jest.fn(async (..._args: unknown[]) => {
    throw new Error(message);
  });

/** A back-end call that is answered, or fails, when the test says so. */
export const waiting = () => {
  let answer: (data: unknown, headers?: Record<string, string>) => void = () => {};
  let fail: (failure: Error) => void = () => {};
  const reply = new Promise((resolve, reject) => {
    answer = (data, headers = {}) => resolve({ data, headers, status: 200 });
    fail = reject;
  });
  return { call: () => reply, answer, fail };
};
