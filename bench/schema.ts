import { encodeMiniEvent } from '@/analytics/schema/encode';

const ROUNDS = 20_000;

/** The event that goes out most: one for each hotel of the first page of results. */
const searchResultLoaded = {
  actionType: 111,
  device: 2,
  isBot: false,
  trafficSource: '',
  impressionId: '5f0c1f9e-2b1d-4c52-9a7e-3d1b6f0a8c44',
  searchResultLoaded: {
    hotelId: 47110815,
    hotelStars: 4,
    price: { currency: 'EUR', amount: 99, unit: 3 },
    partnerId: 'd_ct',
    hasCugDeal: true,
    cugDealPercentage: 10,
    cugType: 7,
    searchStartFinishCycleId: 'b7b0a5d2-71f4-4f0f-8f0e-1c7f0f6f2a10',
  },
};

/** Microseconds per call, as the median of ten runs. */
const timeOf = (work: () => unknown): number => {
  const times = Array.from({ length: 10 }, () => {
    const start = performance.now();
    for (let round = 0; round < ROUNDS; round += 1) work();
    return ((performance.now() - start) * 1000) / ROUNDS;
  });
  return times.sort((a, b) => a - b)[5]!;
};

/** Writing the same record as JSON is the plain case to hold it against. */
export const measureEventEncoding = () => {
  const start = performance.now();
  encodeMiniEvent('hotels_frontend', 'HotelsAction', searchResultLoaded);
  const firstEvent = performance.now() - start;

  const event = timeOf(() => encodeMiniEvent('hotels_frontend', 'HotelsAction', searchResultLoaded));
  const json = timeOf(() => JSON.stringify(searchResultLoaded));
  return { firstEventMilliseconds: firstEvent, microsecondsPerEvent: event, timesJson: event / json };
};
