/*
 * Answers for single hotels and their surroundings: content, cards of viewed hotels, similar
 * hotels, places nearby and help for taxi drivers. Cards come from the search's own code: a
 * request becomes criteria around a place, a hotel becomes a candidate under them, and `hotelCard`
 * turns that into what the app shows. The last three digits of a hotel's id choose special
 * situations, such as a missing position or few neighbours. The only state kept here is the set of
 * hotel lists that still await their second request.
 */
import type { NearbyPlaces, NearbyTransportation } from '@/store/model/poi';
import type { SimilarHotel } from '@/store/model/recommendations';
import type { MultiHotelsReply } from '@/store/slices/multiHotels';
import type { TaxiHelperResults } from '@/store/slices/taxiHelper';
import { cities } from '../data/cities';
import { nearestTo } from '../data/destinations';
import { hotelById, hotelsIn, pictureAddress, type SampleScene } from '../data/hotels';
import { localTexts } from '../data/localTexts';
import { isTransport, surroundingsOf } from '../data/surroundings';
import { hotelContent } from '../hotelContent';
import { type BackendReply, get, post } from '../router';
import { withoutSomeOffers } from '../search/candidate';
import { criteriaOf } from '../search/criteria';
import { candidateOf, findCandidates, sorted } from '../search/findHotels';
import { hotelCard } from '../search/hotelCard';
import { kilometres } from '../wording';

export const unknownHotel: BackendReply = { status: 404, body: { error: 'There is no such hotel' } };

/** Hotels that were asked for once: their partners have answered by the next time. */
const asked = new Set<string>();

/** How drivers in Kyoto know a hotel. */
const inJapanese = (id: string) => ({
  native_hotel_name: '古都の宿 みやこ',
  native_street_address: `京都府京都市東山区祇園町北側${Number(id.slice(-3))}番地12`,
});

/** Nobody has put the second hotel of a city on the map yet. */
const hasPosition = (id: string) => !id.endsWith('002');

/** The third has a quiet place: two sights, two stops and one other hotel around it. */
const isQuiet = (id = '') => id.endsWith('003');

/** What the picture of a place near a hotel shows, by the place's type; of a sight, the town around it. */
const scenes: Record<string, SampleScene> = {
  Museum: 'courtyard',
  Park: 'garden',
  Beach: 'sea',
  Restaurant: 'terrace',
  ShoppingMall: 'street',
};

export const routes = [
  get('/detailHotels/:hotelId', request => {
    const hotel = hotelById(request.params.hotelId!);
    if (!hotel) return unknownHotel;
    // A hotel that was searched by name would be no distance from itself.
    const place = request.query.get('entityId');
    // The place in the criteria is what the distance is measured from; without one in the query it
    // is the hotel's own city.
    const criteria = criteriaOf(request, place && place !== hotel.id ? place : hotel.city.id);
    const { distance = '' } = hotelCard(candidateOf(hotel, criteria), criteria);
    return { body: hotelContent(hotel, distance, request) };
  }),

  get('/multiHotels/:hotelIds', request => {
    // Unknown ids drop out silently, as `flatMap` flattens the empty array away.
    const hotels = request.params.hotelIds!.split(',').flatMap(id => hotelById(id) ?? []);
    // `delete` reports whether the list was there, so requests for one list alternate: the first
    // is PENDING, the second COMPLETED, and a third starts over. The key is the raw string, so the
    // same ids in another order count as a new list.
    const isFirstTime = !asked.delete(request.params.hotelIds!);
    if (isFirstTime) asked.add(request.params.hotelIds!);
    // Each hotel gets criteria for its own city, since a list may span several. Only the first
    // round leaves offers out.
    const cards = hotels.map((hotel, index) => {
      const criteria = criteriaOf(request, hotel.city.id);
      const candidate = candidateOf(hotel, criteria);
      return hotelCard(isFirstTime ? withoutSomeOffers(candidate, index) : candidate, criteria);
    });
    const body: MultiHotelsReply = {
      hotels: cards,
      nightsForPrice: ' a night',
      meta: {
        status: isFirstTime ? 'PENDING' : 'COMPLETED',
        searchId: 'search-viewed',
        offers: cards.filter(({ price }) => price).length,
        requestId: 'request-viewed',
      },
    };
    return { body };
  }),

  get('/similarhotels/:hotelId', request => {
    const hotel = hotelById(request.params.hotelId!);
    if (!hotel) return unknownHotel;
    // Here the hotel itself is the place, so each candidate's `kilometres` is its distance from
    // this hotel and not from the centre.
    const criteria = criteriaOf(request, hotel.id);
    // At most one star apart: a hotel with four is compared with those of three to five.
    const alike = findCandidates(criteria).filter(other => Math.abs(other.hotel.stars - hotel.stars) <= 1);
    const body: SimilarHotel[] = sorted(alike, criteria)
      .slice(0, isQuiet(hotel.id) ? 1 : 10)
      .map(candidate => {
        // The app reads the reviews of a similar hotel as `rating`, so they are taken out of the
        // card and put back under that name.
        const { reviewSummary, ...card } = hotelCard(candidate, criteria);
        const { latitude, longitude } = candidate.hotel;
        return {
          ...card,
          distanceFromHotel: `${kilometres(candidate.kilometres)} away`,
          coordinate: { latitude, longitude },
          rating: reviewSummary,
        };
      });
    return { body };
  }),

  post('/nearbyMap', ({ body, origin }) => {
    const { coordinate = '', poiNumber = 20 } = body as { coordinate?: string; poiNumber?: number };
    // `Number` ignores the blank in "38.71, -9.13". The defaults step in only for a part that is
    // absent.
    const [latitude = 0, longitude = 0] = coordinate.split(',').map(Number);
    const city = nearestTo({ latitude, longitude }, cities);
    const around = surroundingsOf(city, { latitude, longitude });
    // Coordinates must match exactly, so a quiet hotel is recognised only if its own position is
    // sent back unchanged. Any other point has no hotel and gets the number asked for.
    const hotel = hotelsIn(city.id).find(at => at.latitude === latitude && at.longitude === longitude);
    const most = isQuiet(hotel?.id) ? 2 : poiNumber;
    // The first stop is presented as the nearest below, which relies on `surroundingsOf` listing
    // places by distance.
    const stations = around
      .filter(isTransport)
      .slice(0, most)
      .map(
        (place): NearbyTransportation => ({
          id: place.id,
          name: place.name,
          type: place.type,
          coordinate: { latitude: place.latitude, longitude: place.longitude },
          linearDistance: Math.round(place.kilometres * 1000),
          distanceFromHotel: kilometres(place.kilometres),
        }),
      );
    // The limit applies to stops and sights separately: a quiet hotel has up to two of each.
    const places = around.filter(place => !isTransport(place)).slice(0, most);
    const [nearest] = stations;
    // Ratings fall by a tenth from place to place and start again after eight: 4.9 down to 4.2,
    // then 4.9. Walking time assumes 80 metres a minute and is never below one, so 400 metres make
    // 5 minutes and 30 metres make 1.
    const reply: NearbyPlaces = {
      poiInfo: places.map((place, index) => ({
        entityId: place.id,
        poiName: place.name,
        poiType: place.type,
        coordinate: { latitude: place.latitude, longitude: place.longitude },
        imageUrls: [pictureAddress(origin, `${scenes[place.type] ?? 'rooftops'}-${place.id}`, '400x300')],
        formatReviewScore: (4.9 - (index % 8) / 10).toFixed(1),
        reviewCount: 40 + index * 137,
        distanceFromHotel: kilometres(place.kilometres),
      })),
      transportations: stations,
      nearestTransportation: {
        description: `${nearest!.name}, ${Math.max(1, Math.round(nearest!.linearDistance / 80))} min on foot`,
        nearestOne: nearest!,
      },
      attractionsSummary: `${places[0]!.name} and ${places.length - 1} more places to see nearby`,
    };
    return { body: reply };
  }),

  get('/taxihelper/:hotelId', ({ params, origin }) => {
    const hotel = hotelById(params.hotelId!);
    if (!hotel) return unknownHotel;
    const { id, name, address, city, pictures, latitude, longitude } = hotel;
    // The native name and address start as the hotel's own, and the later spread overwrites them
    // in Japan; elsewhere it spreads `false`, which adds nothing. Each country with hotels needs
    // an entry in `localTexts`, as its locale is read without a fallback.
    const body: TaxiHelperResults = {
      id,
      type: 'Hotel',
      locale_hotel_name: name,
      native_hotel_name: name,
      locale_street_address: `${address}, ${city.country}`,
      native_street_address: address,
      ...(city.countryCode === 'JP' && inJapanese(id)),
      native_languages: localTexts[city.countryCode]!.locale,
      hotel: {
        street_address: address,
        phone: '+351 21 000 0000',
        image: pictureAddress(origin, pictures[0]!, '1200x800'),
      },
      coordinates: hasPosition(id) ? [longitude, latitude] : [],
    };
    return { body };
  }),
];
