import { applyMiddleware, createStore } from 'redux';
import { withExtraArgument } from 'redux-thunk';
import { createInitialState, type RootAction, type RootState, rootReducer } from './rootReducer';
import type { AppDispatch, AppStore, Services } from './types';

/** For tests: of each slice, only the fields that matter to the test. */
export type SomeState = { [Key in keyof RootState]?: Partial<RootState[Key]> };

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * A whole state with the given fields laid over the initial ones. What a screen hands over replaces whole
 * slices instead: use `createInitialState(prevState)` to test that.
 */
export const stateOf = (some: SomeState = {}): RootState => {
  const initial = createInitialState();
  const overlaid = Object.entries(some).map(([key, slice]) => {
    const initialSlice = initial[key as keyof RootState];
    return [key, isRecord(initialSlice) && isRecord(slice) ? { ...initialSlice, ...slice } : slice];
  });
  return { ...initial, ...Object.fromEntries(overlaid) };
};

/** A real store without the action tracker; loading actions get the services given. */
export const createTestStore = (some: SomeState = {}, services: Partial<Services> = {}): AppStore =>
  createStore(
    rootReducer,
    stateOf(some),
    applyMiddleware<AppDispatch>(withExtraArgument<RootState, RootAction, Services>(services as Services)),
  );
