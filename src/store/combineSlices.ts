import type { SliceReducer } from './slice';

// `never`: every slice gets every action, but knows only its own.
type Slices = Record<string, (state: never, action: never) => unknown>;

// `ReturnType` would answer `any` for a slice that knows no action.
export type StateOf<S extends Slices> = {
  [Key in keyof S]: S[Key] extends (state: never, action: never) => infer State ? State : never;
};
export type ActionOf<S extends Slices> = Parameters<S[keyof S]>[1];

/**
 * Redux's own combiner throws when a slice becomes undefined (a reply may lack the value it should bring)
 * and warns about preloaded keys that are no slices; both are everyday matters here.
 */
export const combineSlices =
  <S extends Slices>(slices: S) =>
  (state: Partial<StateOf<S>> | undefined, action: { type: string }): StateOf<S> => {
    const next: Partial<StateOf<S>> = {};
    for (const key in slices) {
      const reduce = slices[key] as SliceReducer<StateOf<S>[typeof key], typeof action>;
      next[key] = reduce(state?.[key], action);
    }
    return next as StateOf<S>;
  };
