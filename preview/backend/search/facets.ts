/*
 * Narrows hotels and their offers by the applied filters, and counts what each filter value would
 * leave. A facet tells which value ids a hotel or an offer stands for, and a map leads from the
 * type of an applied filter to that rule. `narrow` is the centre: the counts are made by running
 * it again with some filters lifted. Hence `facetsOf` needs the candidates before any narrowing,
 * or the alternatives to a choice would count as zero.
 */
import type { AppliedFilter, CovidFilter, FilterFacet, FilterFacetValue } from '@/store/model/filters';
import { amenities, amenitiesOf } from '../data/amenities';
import type { SampleCity } from '../data/cities';
import { chains, hotelTypes, type SampleHotel } from '../data/hotels';
import type { SampleOffer } from '../data/offers';
import { randomFrom } from '../data/random';
import { couponTypeOf } from '../deals';
import { numbered } from '../wording';
import { type Candidate, totalOf } from './candidate';

type Value = Omit<FilterFacetValue, 'count'>;

/**
 * `hotelHas` judges the hotel as a whole, while `offerHas` also decides which of its offers
 * remain. Ids returned by either must match those in `values`, or a value counts no hotels.
 */
interface Facet {
  type: string;
  title: string;
  /**
   * A function where the choice depends on the city, as with its districts.
   */
  values: Value[] | ((city: SampleCity) => Value[]);
  /** The value ids that a hotel, or one offer of it, stands for. */
  hotelHas?: (hotel: SampleHotel) => string[];
  offerHas?: (offer: SampleOffer) => string[];
  /** A hotel must have all chosen values, not just one of them. */
  needsAll?: boolean;
}

const propertyTypes: Record<SampleHotel['type'], string> = {
  Hotel: 'Hotel',
  Apartment: 'Apartment',
  Hostel: 'Hostel',
  'Guest house': 'GuestHouse',
  'Bed & breakfast': 'BedAndBreakfast',
};

/** A chain's id lists its brands. */
const chainBrands: Record<SampleHotel['chain'], string> = {
  'Casas Altas': '101,102',
  Northlight: '110',
  Ferrand: '120,121,122',
  Kumo: '130',
  Independent: '',
};

const guestTypes = { couple: 'Couples', family: 'Families', solo: 'Solo travellers', business: 'Business' };
const guestTypesOf = (hotel: SampleHotel) => {
  const random = randomFrom(`guests ${hotel.id}`);
  return Object.keys(guestTypes).filter(() => random.chance(0.45));
};

const ratings = [3, 3.5, 4, 4.5];
/**
 * A score of 4.2 stands for 3, 3.5 and 4, so a filter on any of these finds the hotel by plain
 * comparison of ids.
 */
const atLeast = ({ score }: SampleHotel) => ratings.filter(rating => score >= rating).map(String);

/**
 * Shared by several facets, so that one id means the same term in each of them.
 */
const freeCancellation = { id: 'free_cancellation', label: 'Free cancellation' };
const payOnArrival = { id: 'RoomRates_option_payOnArrival', label: 'Pay on arrival' };
const flexibilityOf = (offer: SampleOffer) => [
  ...(offer.freeCancellation ? [freeCancellation.id] : []),
  ...(offer.payOnArrival ? [payOnArrival.id] : []),
];

const stars = [5, 4, 3, 2, 1].map(value => ({ id: String(value), label: numbered(value, 'star') }));

const ratingFacet = (type: string): Facet => ({
  type,
  title: 'Guest rating',
  values: ratings.map(rating => ({ id: String(rating), label: `${rating.toFixed(1)} +` })),
  hotelHas: atLeast,
});

const facets: Facet[] = [
  {
    type: 'stars',
    title: 'Stars',
    values: [...stars, { id: 'no_stars', label: 'No stars' }],
    // Zero stars becomes "no_stars", the id of the last value above.
    hotelHas: hotel => [String(hotel.stars || 'no_stars')],
  },
  ratingFacet('rating'),
  {
    type: 'discounts',
    title: 'Deals',
    values: [
      { id: '1', label: 'Discounts' },
      { id: '2', label: 'Coupons' },
    ],
    // A coupon is also a discount, so such a hotel stands for both values.
    hotelHas: ({ deal }) => [...(deal ? ['1'] : []), ...(couponTypeOf(deal) ? ['2'] : [])],
  },
  {
    type: 'cancellation',
    title: 'Cancellation',
    values: [
      { ...freeCancellation, linkageType: 'covid' },
      { id: 'non_refundable', label: 'Non-refundable' },
    ],
    offerHas: offer => [offer.freeCancellation ? freeCancellation.id : 'non_refundable'],
  },
  {
    type: 'meal_plan',
    title: 'Meals',
    values: [
      { id: 'breakfast_included', label: 'Breakfast included' },
      { id: 'room_only', label: 'Room only' },
    ],
    offerHas: offer => [offer.breakfastIncluded ? 'breakfast_included' : 'room_only'],
  },
  {
    type: 'amenities',
    title: 'Amenities',
    values: amenities.map(({ id, name }) => ({ id, label: name })),
    hotelHas: hotel => amenitiesOf(hotel).map(({ id }) => id),
    needsAll: true,
  },
  {
    type: 'property_type',
    title: 'Kind of place',
    values: hotelTypes.map(type => ({ id: propertyTypes[type], label: type })),
    hotelHas: hotel => [propertyTypes[hotel.type]],
  },
  {
    type: 'guest_type',
    title: 'Popular with',
    values: Object.entries(guestTypes).map(([id, label]) => ({ id, label })),
    hotelHas: guestTypesOf,
  },
  {
    type: 'district',
    title: 'Neighbourhood',
    values: city => city.districts.map(({ id, name }) => ({ id, label: name })),
    hotelHas: ({ district }) => [district.id],
  },
  {
    type: 'chain',
    title: 'Hotel chain',
    values: chains.flatMap(chain => (chainBrands[chain] ? [{ id: chainBrands[chain], label: chain }] : [])),
    // Split into single brands, as `wantedValues` does with the filter's ids: "120,121,122" is
    // three values, and a filter on 121 alone finds the hotel too.
    hotelHas: ({ chain }) => chainBrands[chain].split(','),
  },
];

/**
 * Kept out of `facets`, so `facetsOf` doesn't list it; `covidFilterOf` delivers it by itself.
 */
const covidFacet: Facet = {
  type: 'covid',
  title: 'Plans may change',
  values: [
    { ...freeCancellation, linkageType: 'cancellation' },
    { ...payOnArrival, linkageType: 'pay_type' },
  ],
  offerHas: flexibilityOf,
};

/** Filters that are applied by way of others, without a section of their own. */
const silentFacets: Facet[] = [
  covidFacet,
  { type: 'pay_type', title: '', values: [], offerHas: flexibilityOf },
  ratingFacet('guest_rating'),
];

/**
 * Includes the silent facets: their filters take effect although the list of facets doesn't show
 * them.
 */
const facetsByType = new Map([...facets, ...silentFacets].map(facet => [facet.type, facet]));

/** "4.0" and "4" are one rating; a chain's id stands for each of its brands. */
const wantedValues = ({ type, ids }: AppliedFilter) => {
  if (type === 'rating' || type === 'guest_rating') return ids.map(id => String(Number(id)));
  return type === 'chain' ? ids.flatMap(id => id.split(',')) : ids;
};

const inPriceRange = (candidate: Candidate, { price_min, price_max }: AppliedFilter) => {
  // The cheapest offer left decides. Both limits are included, a limit of 0 or none is open, and a
  // hotel without offers is never in range.
  const total = totalOf(candidate);
  return total !== undefined && total >= (price_min || 0) && total <= (price_max || Number.POSITIVE_INFINITY);
};

/**
 * Filters that carry only a price, a night type or a point of interest have no ids and drop out
 * here.
 */
const chosen = (filters: AppliedFilter[]) => filters.filter(({ ids }) => ids?.length > 0);

const areAboutOffers = ({ type }: AppliedFilter) => facetsByType.get(type)?.offerHas !== undefined;

/** Offers that meet the filters on cancellation, meals and payment. */
const narrowOffers = (offers: SampleOffer[], filters: AppliedFilter[]) =>
  chosen(filters).reduce((left, filter) => {
    // Each filter cuts what the one before has left, so an offer must meet all filters, but only
    // one id of each. Filters on hotels leave the offers as they are.
    const { offerHas } = facetsByType.get(filter.type) ?? {};
    const wanted = wantedValues(filter);
    return offerHas ? left.filter(offer => offerHas(offer).some(id => wanted.includes(id))) : left;
  }, offers);

/** The same, or all where none does: a hotel costs as much on every card as on its own page. */
export const wantedOffers = (offers: SampleOffer[], filters: AppliedFilter[]) => {
  const wanted = narrowOffers(offers, filters);
  return wanted.length > 0 ? wanted : offers;
};

const hotelMeets = (hotel: SampleHotel, filter: AppliedFilter) => {
  const { hotelHas, needsAll } = facetsByType.get(filter.type) ?? {};
  // Unknown types and those about offers pass; the latter are dealt with in `narrowOffers`.
  if (!hotelHas) return true;
  const has = hotelHas(hotel);
  const wanted = wantedValues(filter);
  return needsAll ? wanted.every(id => has.includes(id)) : wanted.some(id => has.includes(id));
};

/** The candidates that meet every filter, each left with the offers that do. */
export const narrow = (candidates: Candidate[], filters: AppliedFilter[]): Candidate[] => {
  // Hotels with no offers yet stay in the results unless a filter asks for a term of an offer or a
  // price. Offers are narrowed before the price is tested, so the price compared is that of the
  // cheapest offer that meets the terms.
  const needsOffer = chosen(filters).some(areAboutOffers);
  const price = filters.find(({ price_min, price_max }) => price_min || price_max);
  return candidates
    .filter(({ hotel }) => chosen(filters).every(filter => hotelMeets(hotel, filter)))
    .map(candidate => ({ ...candidate, offers: narrowOffers(candidate.offers, filters) }))
    .filter(candidate => !needsOffer || candidate.offers.length > 0)
    .filter(candidate => !price || inPriceRange(candidate, price));
};

const without = (filters: AppliedFilter[], ...types: string[]) =>
  filters.filter(({ type }) => !types.includes(type));

const bucketCount = 10;

/** The round number nearest below: 1, 2, 2.5 or 5 with noughts. */
const roundStep = (amount: number) => {
  // For 320 the power is 100, and 2.5 is the largest factor that fits, so the step is 250; 180
  // gives 100. The amount must be above zero, which `priceFacet` ensures by passing at least 1.
  const power = 10 ** Math.floor(Math.log10(amount));
  return [5, 2.5, 2, 1].find(factor => factor * power <= amount)! * power;
};

/**
 * Of an even number it takes the upper of the two in the middle, the third of four. An empty list
 * gives undefined.
 */
const median = (sorted: number[]) => sorted[Math.floor(sorted.length / 2)];

/** What a stay costs at the hotel in the middle of all prices. */
export const medianTotal = (candidates: Candidate[]) =>
  median(candidates.flatMap(candidate => totalOf(candidate) ?? []).sort((one, other) => one - other));

/** The buckets follow the place and the stay, not the filters: the slider would jump otherwise. */
const priceFacet = (candidates: Candidate[], filters: AppliedFilter[]): FilterFacet => {
  // A median of 640 is halved to 320 and rounded down to steps of 250, so the last bucket reads
  // "2250+". Without any prices the step is 1.
  const step = roundStep(Math.max(1, (medianTotal(candidates) ?? 0) / 2));
  // The price filter itself is lifted, so the other buckets keep their counts once a range is
  // chosen.
  const totals = narrow(candidates, without(filters, 'price_buckets')).map(totalOf);
  const values = Array.from({ length: bucketCount }, (_, index) => {
    const minPrice = index * step;
    const maxPrice = index === bucketCount - 1 ? null : minPrice + step;
    // The lower limit belongs to the bucket and the upper doesn't, so a total of 250 counts once,
    // in "250 - 500". A hotel without offers becomes -1 and falls into none.
    const isInside = (total = -1) => total >= minPrice && total < (maxPrice ?? Number.POSITIVE_INFINITY);
    const label = maxPrice === null ? `${minPrice}+` : `${minPrice} - ${maxPrice}`;
    return { id: String(index), label, count: totals.filter(isInside).length, minPrice, maxPrice };
  });
  return { type: 'price_buckets', title: 'Price', values };
};

/**
 * A set, so a hotel with three refundable offers still counts once for free cancellation.
 */
const valuesAmong = ({ hotelHas, offerHas }: Facet, { hotel, offers }: Candidate) =>
  new Set([...(hotelHas?.(hotel) ?? []), ...(offerHas ? offers.flatMap(offerHas) : [])]);

const countedValues = (
  facet: Facet,
  city: SampleCity,
  candidates: Candidate[],
  filters: AppliedFilter[],
): FilterFacetValue[] => {
  const { type, values } = facet;
  // Choices within a facet are alternatives, so its own filter is lifted before counting. The
  // covid filter overlaps with cancellation and payment and is lifted with them. Where all values
  // are needed nothing is lifted: with one amenity chosen, the count of another tells how many
  // hotels have both.
  const linked = type === 'covid' ? ['covid', 'cancellation', 'pay_type'] : [type, 'covid'];
  const found = narrow(candidates, facet.needsAll ? filters : without(filters, ...linked)).map(candidate =>
    valuesAmong(facet, candidate),
  );
  // A chain's id such as "101,102" is split here too, so a hotel of either brand counts.
  return (typeof values === 'function' ? values(city) : values).map(value => ({
    ...value,
    count: found.filter(has => value.id.split(',').some(id => has.has(id))).length,
  }));
};

/** Every filter that the search offers. Each value tells how many hotels choosing it as well would leave. */
export const facetsOf = (
  city: SampleCity,
  candidates: Candidate[],
  filters: AppliedFilter[],
): FilterFacet[] => [
  priceFacet(candidates, filters),
  ...facets.map(facet => ({
    type: facet.type,
    title: facet.title,
    values: countedValues(facet, city, candidates, filters),
  })),
];

export const covidFilterOf = (
  city: SampleCity,
  candidates: Candidate[],
  filters: AppliedFilter[],
): CovidFilter => ({
  title: covidFacet.title,
  filterOptions: countedValues(covidFacet, city, candidates, filters),
});
