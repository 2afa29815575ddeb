/*
 * Serves a hotel's prices and the pre-check of a single rate. Both routes first build a context of
 * hotel, stay, request and night type, which the helpers pass on, and both answer with
 * unknownHotel if there is no such hotel. The price list is cut several ways from one filtered
 * list of offers, while the pre-check looks up one offer by its id and may change its price or
 * policy on purpose. Changing prices acts on the shared sample offers, not on anything held here.
 */
import { uniqBy } from 'es-toolkit/array';
import type { PrecheckPrices, Prices } from '@/store/model/prices';
import { hotelById } from '../data/hotels';
import { changePrices, offersOf, type SampleOffer } from '../data/offers';
import { partnerLogo, partnersOf } from '../data/partners';
import { isCampaignSearch, withCampaign } from '../deals';
import { priceOfRate, type RateContext } from '../ratePrice';
import {
  amountOf,
  attributesOf,
  cancellationFeature,
  dealsOf,
  rateItemOf,
  rateOf,
  roomTypesOf,
} from '../rates';
import { type BackendRequest, get } from '../router';
import { filtersOf, nightTypeOf } from '../search/criteria';
import { wantedOffers } from '../search/facets';
import { stayOf } from '../stay';
import { money } from '../wording';
import { unknownHotel } from './hotels';

/**
 * Gives undefined for an unknown hotel, which callers must check. The search-id header decides
 * whether the hotel takes part in the campaign, so the prices of a hotel opened from a campaign
 * search follow from the id that the search handed out.
 */
const contextOf = (request: BackendRequest): RateContext | undefined => {
  const hotel = hotelById(request.params.hotelId!);
  return (
    hotel && {
      hotel: isCampaignSearch(request.headers['search-id']) ? withCampaign(hotel) : hotel,
      stay: stayOf(request.query),
      request,
      nightType: nightTypeOf(filtersOf(request.query)),
    }
  );
};

/**
 * Each kind of bed is offered once, however many offers have it, and its label doubles as its
 * value.
 */
const roomFilters = (offers: SampleOffer[]): Prices['roomFilters'] => [
  {
    key: 'bedType',
    filterName: 'Beds',
    selected: false,
    bedTypes: uniqBy(offers, ({ room }) => room.beds).map(({ room }) => ({
      title: room.beds,
      value: room.beds,
    })),
  },
  { key: 'mealPlan', filterName: 'Breakfast', selected: false },
  { key: 'cancellationPolicy', filterName: 'Free cancellation', selected: false },
];

const cheapestPrice = (offer: SampleOffer, context: RateContext): Prices['cheapestPrice'] => {
  const { request, nightType } = context;
  // This amount follows the night type and fills the main and raw prices, while perNight and
  // totalWithTaxes keep their meaning whichever type was asked for.
  const amount = amountOf(offer, nightType);
  return {
    price: money(amount, request),
    perNight: money(offer.perNight, request),
    totalWithTaxes: money(offer.total, request),
    rawPrice: amount,
    rawLowestPrice: amount,
    partnerId: offer.partner.id,
    funnelType: offer.partner.funnelType,
    ...dealsOf(offer, context),
    rateAttributes: attributesOf(offer),
  };
};

const popular = 3;

const pricesOf = (context: RateContext): Prices => {
  const { hotel, stay, request } = context;
  const offers = wantedOffers(offersOf(hotel, stay, request.currency), filtersOf(request.query));
  // The first offer is taken as the cheapest, so this relies on the order in which the offers
  // arrive. With no offers it is undefined, and the lists below are empty.
  const [cheapest] = offers;
  // Keeps the first offer of each partner, which is its cheapest as long as the offers come in
  // order of price.
  const best = uniqBy(offers, ({ partner }) => partner.id);
  const others = best.filter(({ partner }) => partner.id !== cheapest?.partner.id);
  const items = (some: SampleOffer[]) => some.map(offer => rateItemOf(offer, context));
  // Taken from all the offers rather than one for each partner, so that the room list shows every
  // room and rate that can be booked here. The partners' own rates below come from the shorter
  // list.
  const bookedHere = offers.filter(({ partner }) => partner.funnelType === 'dbook');
  const atPartners = best.filter(({ partner }) => partner.funnelType === 'meta');
  const roomTypes = roomTypesOf(bookedHere, context);
  /** An offer that is booked here brings its whole room. */
  const popularItem = (offer: SampleOffer) => {
    const item = rateItemOf(offer, context);
    // The rate carries its room type only if it is booked here and the room is in the list;
    // otherwise the plain item goes out.
    const room = item.funnelType === 'dbook' && roomTypes.find(({ id }) => id === offer.room.id);
    return room ? { ...item, roomType: room } : item;
  };
  // With five partners, four remain beside the cheapest: three are shown and the link to see all
  // appears. With four partners the three that remain fit, and it doesn't. Partners whose offers
  // were all filtered out count as having no offer.
  return {
    cheapestPrice: cheapest && cheapestPrice(cheapest, context),
    roomTypes,
    roomFilters: bookedHere.length > 0 ? roomFilters(bookedHere) : [],
    metaInfo: atPartners.length > 0 ? { rates: items(atPartners), ratesCta: 'View deal' } : null,
    otaRates: items(best),
    mostPopularRates: others.slice(0, popular).map(popularItem),
    isShowMostPopularSeeAll: others.length > popular,
    noOfferPartners: partnersOf(hotel.chain)
      .filter(({ id }) => !best.some(({ partner }) => partner.id === id))
      .map(partner => ({
        partnerId: partner.id,
        partnerName: partner.name,
        partnerLogo: partnerLogo(request.origin, partner),
        is_Official: partner.isOfficial ? 1 : 0,
      })),
    policyInfo: 'Taxes and fees included',
    localCurrency: request.currency,
    correlationId: request.headers.correlationid ?? `correlation-${hotel.id}`,
    searchId: request.headers['search-id'] ?? `search-${hotel.id}`,
    requestId: `request-${hotel.id}`,
  };
};

/** What a pre-check finds, by the end of the hotel's id, so that each outcome can be opened at will. */
const surprises: Record<
  string,
  { result: 'EXPENSIVE' | 'CHEAPER'; factor: number } | 'policy' | 'gone' | 'disabled'
> = {
  '025': { result: 'EXPENSIVE', factor: 1.08 },
  '026': { result: 'CHEAPER', factor: 0.93 },
  '027': 'policy',
  '028': 'gone',
  '029': 'disabled',
};

const at = (offer: SampleOffer, factor: number): SampleOffer => {
  // The nightly price is rounded first and the total is rebuilt from it, so that the two agree. At
  // 100 a night and 300 in total, a factor of 1.08 gives 108 and 3 × 108 = 324. The nightly price
  // must not be zero, as the number of nights comes from dividing by it.
  const perNight = Math.round(offer.perNight * factor);
  return { ...offer, perNight, total: (offer.total / offer.perNight) * perNight };
};

const precheckOf = (offer: SampleOffer, context: RateContext): PrecheckPrices => {
  const { hotel, request } = context;
  // A hotel whose id ends in 026 gets cheaper, for example. Endings outside the table give an
  // unchanged price and policy.
  const surprise = surprises[hotel.id.slice(-3)];
  if (surprise === 'gone') return {};
  if (surprise === 'disabled') return { preCheckDisabled: true };
  const change = typeof surprise === 'object' ? surprise : { result: 'EQUAL' as const, factor: 1 };
  // Flips the policy for the policy outcome and keeps it otherwise: true differs from an offer's
  // false, which gives true, while false compared with true also gives true.
  const freeCancellation = (surprise === 'policy') !== offer.freeCancellation;
  const current = at({ ...offer, freeCancellation }, change.factor);
  const { href, hrefHash, cugDeal, couponDeal, photos = [] } = rateOf(current, context);
  // It comes back with the next question: a change is told once.
  const bookingData = `data-${offer.id}-${current.total}`;
  // The key contains the total after the change. A second question that sends it back gets EQUAL
  // with the same new price, but if the total has moved since, the keys differ and the change is
  // reported again.
  const isKnown = request.query.get('bookingData') === bookingData;
  const cancellation = cancellationFeature(current, context);
  return {
    rate: {
      href: { ...href, partnerPrice: current.total, partnerCurrency: request.currency },
      hrefHash,
      bookingData,
      cugDeal,
      couponDeal,
      price: priceOfRate(current, context),
      policyChange: surprise !== 'policy' ? 'neutral' : freeCancellation ? 'good' : 'bad',
      roomDetail: {
        name: current.room.name,
        photos,
        rates: [
          {
            cancellationPolicy: { description: cancellation.descriptions?.[0]?.text },
            rateSummary: [cancellation],
          },
        ],
      },
    },
    priceCheck: { result: isKnown ? 'EQUAL' : change.result },
  };
};

export const routes = [
  get('/prices/:hotelId', request => {
    const context = contextOf(request);
    return context ? { body: pricesOf(context) } : unknownHotel;
  }),

  /** For the preview alone. */
  get('/changePrices', () => {
    changePrices();
    return { body: {} };
  }),

  get('/precheck/:partnerId/:hotelId/:roomId/:rateId', request => {
    const context = contextOf(request);
    if (!context) return unknownHotel;
    // The filters of the query are not applied here, so a rate can be checked even if the list
    // would hide it. A rate that isn't found gets the same empty reply as one that is gone.
    const offers = offersOf(context.hotel, context.stay, request.currency);
    const offer = offers.find(({ id }) => id === request.params.rateId);
    const body: PrecheckPrices = offer ? precheckOf(offer, context) : {};
    return { body };
  }),
];
