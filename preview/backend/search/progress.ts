import type { SearchStatus } from '@/store/model/search';
import type { BackendRequest } from '../router';
import { type Candidate, withoutSomeOffers } from './candidate';

interface Stage extends Pick<SearchStatus, 'status' | 'firstPageStatus' | 'completionPercentage'> {
  /** What has been found of the first page so far. */
  found: (page: Candidate[], isFast: boolean) => Candidate[];
}

/** The slowest partner is still to answer: it has the best price of one hotel. */
const beforeTheLastAnswer = (page: Candidate[]) =>
  page.map((candidate, index) =>
    index === 2 && candidate.offers.length > 1
      ? { ...candidate, offers: candidate.offers.slice(1) }
      : candidate,
  );

const stages: Stage[] = [
  {
    status: 'PENDING',
    firstPageStatus: 'PENDING',
    completionPercentage: 25,
    // A fast search names hotels before it has their prices.
    found: (page, isFast) => {
      const first = page.slice(0, 6);
      return isFast ? first.map(withoutSomeOffers) : first;
    },
  },
  {
    status: 'PENDING',
    firstPageStatus: 'COMPLETED',
    completionPercentage: 70,
    found: beforeTheLastAnswer,
  },
  { status: 'COMPLETED', firstPageStatus: 'COMPLETED', completionPercentage: 100, found: page => page },
];

const passes = new Map<string, number>();

/**
 * Every poll of one search carries the same correlation id and gets further. A request without that header, or for
 * a later page, finds the search completed.
 */
export const nextStage = ({ headers, query }: BackendRequest): Stage => {
  const { correlationid } = headers;
  const completed = stages.at(-1)!;
  if (!correlationid || Number(query.get('offset')) > 0) return completed;
  const pass = passes.get(correlationid) ?? 0;
  passes.set(correlationid, pass + 1);
  return stages[pass] ?? completed;
};
