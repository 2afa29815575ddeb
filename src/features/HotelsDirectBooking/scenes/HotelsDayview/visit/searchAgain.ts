import { emptySearch } from './emptySearch';
import { isUnusable } from './searchCycle';
import type { Visit } from './visit';

/** Asks for fresh prices. Past midnight the first night may be over: then the traveller starts from the place input. */
export const searchAgain = ({ opening, state, change }: Visit) => {
  const { searchParameters } = state;
  const { adults, rooms, childrenAges, sortingVersion } = searchParameters;
  change({
    dayviewSearchCompletedTime: null,
    ...(isUnusable(searchParameters)
      ? {
          searchParameters: { ...emptySearch(opening), adults, rooms, childrenAges, sortingVersion },
          showLocationModal: true,
        }
      : { searchResultsShouldRefresh: true }),
  });
};
