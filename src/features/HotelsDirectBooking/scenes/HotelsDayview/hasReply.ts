import type { SearchResults } from '@/store/model/search';

/** Until the first reply the store holds nothing, or what stands for a search that nobody has made. */
export const hasReply = ({ searchStatus }: SearchResults) =>
  searchStatus !== undefined && searchStatus.status !== 'NOT_STARTED';
