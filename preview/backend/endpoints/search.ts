/*
 * Answers a hotel search with one page of cards and all that surrounds it: totals, filters, map
 * and progress. The request becomes criteria, the criteria yield candidates, and these are
 * narrowed, sorted and cut to a page. Which list a field is built from matters: filters and the
 * overall total use the candidates before narrowing, the summary uses the matching ones, and the
 * map and discounts use the page.
 */
import type { SearchResultsResponse } from '@/store/model/search';
import { cityItself } from '../data/destinations';
import { nightsOf } from '../data/offers';
import { partners } from '../data/partners';
import { searchIdOf } from '../deals';
import { get } from '../router';
import { boundaryAround, entityOf, locationOf, regionOf } from '../search/area';
import type { Candidate } from '../search/candidate';
import { criteriaOf, type SearchCriteria } from '../search/criteria';
import { discountsAmong } from '../search/discounts';
import { covidFilterOf, facetsOf, medianTotal, narrow } from '../search/facets';
import { candidateOf, findCandidates, sorted, sortOptions } from '../search/findHotels';
import { hotelCard } from '../search/hotelCard';
import { mapPoisOf, poiFilterOf } from '../search/pointsOfInterest';
import { nextStage } from '../search/progress';
import { numbered } from '../wording';

const pricePolicyOf = ({ nightType, stay }: SearchCriteria) => {
  // For a stay of three nights the text speaks of 3 nights if totals are shown, and otherwise of 1
  // night, to match the prices on the cards.
  const nights = numbered(nightType === 'total' ? nightsOf(stay) : 1, 'night');
  return `Prices are for ${nights} and ${numbered(stay.rooms, 'room')}, taxes and fees included.`;
};

/** By the city's id. */
const warnings: Record<string, SearchResultsResponse['warningCrisis']> = {
  '27542908': {
    title: 'Typhoon season',
    content: 'From August to October storms can stop trains and flights. Check before you set out.',
  },
};

/** The hotel that was searched by name, as its city's search would show it. */
const pivotOf = (criteria: SearchCriteria) => {
  const { hotel } = criteria.place;
  if (!hotel) return null;
  // The card is built with the city as the place, not the hotel, and the same criteria go to both
  // steps so that the candidate and its card agree.
  const inItsCity = { ...criteria, place: cityItself(hotel.city) };
  return hotelCard(candidateOf(hotel, inItsCity), inItsCity);
};

/**
 * The same place, dates, adults and rooms give the same id, so paging, filtering or sorting
 * doesn't start a new one. The campaign flag goes in because the price routes read it back from
 * the id.
 */
const searchIdFor = ({ stay, place, hasCampaign }: SearchCriteria) =>
  searchIdOf([place.id, stay.checkin, stay.checkout, stay.adults, stay.rooms].join('-'), hasCampaign);

const summaryOf = (amount: number, { place, isAroundDevice }: SearchCriteria) => {
  // Hotels are in a city or district but near anything else, such as a landmark. A search around
  // the device names no place at all.
  const isInside = place.kind === 'City' || place.kind === 'District';
  const where = isAroundDevice ? 'near you' : `${isInside ? 'in' : 'near'} ${place.name}`;
  return `${amount === 0 ? 'No hotels' : numbered(amount, 'hotel')} ${where}`;
};

/** What a place with hotels offers to narrow them by. */
const cityFields = (
  { place: { city }, filters, request }: SearchCriteria,
  candidates: Candidate[],
): Partial<SearchResultsResponse> =>
  city
    ? {
        filters: facetsOf(city, candidates, filters),
        covidFilter: covidFilterOf(city, candidates, filters),
        poiFilter: poiFilterOf(city),
        pois: mapPoisOf(city, Number(request.query.get('poiLimit')) || 5),
        warningCrisis: warnings[city.id],
      }
    : {};

export const routes = [
  get('/search', request => {
    const { query, headers } = request;
    const criteria = criteriaOf(request);
    const { place, filters, nightType } = criteria;

    const candidates = findCandidates(criteria);
    // Narrowing comes before sorting and paging, so an offset counts through the filtered list.
    // Changing a filter therefore calls for starting again at 0.
    const matching = sorted(narrow(candidates, filters), criteria);
    const offset = Number(query.get('offset')) || 0;
    // A missing limit, or one of 0, gives 15 hotels.
    const page = matching.slice(offset, offset + (Number(query.get('limit')) || 15));
    // Counts over all pages. With 20 matching hotels of which 17 are inside, outBoundIndex is 17,
    // the position in the whole list where the outside ones start, which relies on the sorting to
    // put those last. If none is outside, it is null.
    const inside = matching.filter(({ isOutside }) => !isOutside).length;
    // An empty page has no boundary to draw, so the reply then carries an empty object and no
    // region.
    const mapBoundary = page.length > 0 ? boundaryAround(page.map(({ hotel }) => hotel)) : undefined;

    // The function found picks which hotels of the page this stage shows, and the rest describes
    // the progress. The totals, map and discounts don't wait for it: they cover the whole page or
    // list from the start.
    const { found, ...progress } = nextStage(request);
    const searchId = searchIdFor(criteria);
    const body: SearchResultsResponse = {
      searchStatus: { ...progress, searchId },
      correlationId: headers.correlationid ?? `correlation-${searchId}`,
      requestId: `request-${searchId}`,
      hotels: found(page, query.has('fastSearch')).map(candidate => hotelCard(candidate, criteria)),
      entity: entityOf(place),
      location: locationOf(place),
      searchByCurrentLocation: criteria.isAroundDevice,
      hotelPivot: pivotOf(criteria),
      ...cityFields(criteria, candidates),
      sortOptions,
      totalHotels: candidates.length,
      totalHotelsFiltered: matching.length,
      medianMinPrice: medianTotal(candidates) ?? null,
      resultsSummary: summaryOf(inside, criteria),
      pricePolicy: pricePolicyOf(criteria),
      nightsForPrice: nightType === 'total' ? '/total' : ' a night',
      showCrimeaWarning: false,
      partners: partners.map(({ name }) => name),
      discountAnalysis: discountsAmong(page),
      closedUserGroupDeals: [],
      outBoundIndex: inside < matching.length ? inside : null,
      mapBoundary: mapBoundary ?? {},
      hotelsCoordinates: page.map(({ hotel: { latitude, longitude } }) => ({ latitude, longitude })),
      hotelsRegion: mapBoundary ? regionOf(mapBoundary) : null,
      QUICKFILTER_OFFSET: 3,
      QUICKFILTER_MIN_RESULTS: 5,
      POICARD_OFFSET: 7,
      POICARD_MIN_RESULTS: 8,
    };
    return { body, headers: { 'x-gateway-servedby': 'gateway-1.preview' } };
  }),
];
