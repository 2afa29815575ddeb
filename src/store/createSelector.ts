import { createSelectorCreator, lruMemoize, weakMapMemoize } from 'reselect';

/**
 * Keeps one result: that of the last inputs. Reselect by itself would keep one for every input ever seen. The states
 * that it was asked about are known weakly, or the last one would outlive its page, with the card that was typed there.
 */
export const createSelector = createSelectorCreator({ memoize: lruMemoize, argsMemoize: weakMapMemoize });
