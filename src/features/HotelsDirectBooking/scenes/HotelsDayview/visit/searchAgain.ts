import { isNightOver } from '@/store/isNightOver';
import { changeSearch } from './changeSearch';
import type { Visit } from './visit';

/** Asks for fresh prices, of another stay where the first night is over. */
export const searchAgain = (visit: Visit) => {
  const { searchParameters } = visit.state;
  visit.change({ dayviewSearchCompletedTime: null });
  if (isNightOver(searchParameters.checkin)) changeSearch(visit, searchParameters);
  else visit.change({ searchResultsShouldRefresh: true });
};
