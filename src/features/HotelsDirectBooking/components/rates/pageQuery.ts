import { requestCulture } from '@/platform/culture';
import type { RootState } from '@/store/rootReducer';
import { queryFilters } from '@/store/selectors/dayView';

/** What the page asks the back end with: its hotel and stay, in the traveller's culture. */
export const pageQuery = (state: RootState) => ({
  ...state.queryParameters,
  ...requestCulture,
  filters: encodeURIComponent(JSON.stringify(queryFilters(state))),
});

export type PageQuery = ReturnType<typeof pageQuery>;
