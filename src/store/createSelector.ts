import { createSelectorCreator, lruMemoize } from 'reselect';

/** Keeps one result: that of the last inputs. Reselect by itself would keep one for every input ever seen. */
export const createSelector = createSelectorCreator({ memoize: lruMemoize, argsMemoize: lruMemoize });
