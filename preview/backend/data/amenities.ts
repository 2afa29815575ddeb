/*
 * Holds the amenities that sample hotels can have and works out which of them a given hotel
 * offers. A hotel's list comes from three sources: the keys drawn when the hotel was made, a sea
 * view read from its first picture, and further entries drawn here by their share. The list for
 * rooms is a selection from that same list, so a room doesn't promise what its hotel lacks.
 */
import type { IconName } from '@/shared/kit/LmrIcon';
import type { SampleAmenity, SampleHotel } from './hotels';
import { randomFrom } from './random';

/**
 * One shape for all sources, so that lists can be joined and filtered without asking where an
 * entry came from.
 */
export interface AmenityEntry {
  /** The back end's own id: the filters and icons of the app go by it. */
  id: string;
  name: string;
  icon: IconName;
  /**
   * `InTheRooms` has a meaning in the code too: `roomAmenitiesOf` takes whatever stands in that
   * group.
   */
  group:
    | 'Popular'
    | 'FoodAndDrink'
    | 'InTheRooms'
    | 'Services'
    | 'ExclusiveFacilities'
    | 'Family'
    | 'GettingAround';
}

/**
 * The record's type asks for an entry for each `SampleAmenity`, so a new key without one doesn't
 * compile. Key and id can differ: a hotel holds "Gym", the entry's id is "FitnessCenter".
 */
const listed: Record<SampleAmenity, AmenityEntry> = {
  Wifi: { id: 'WifiService', name: 'Free Wi-Fi', icon: 'wifi', group: 'Popular' },
  Breakfast: { id: 'BreakfastRoom', name: 'Breakfast room', icon: 'meal', group: 'FoodAndDrink' },
  AirConditioning: { id: 'AirConditioning', name: 'Air conditioning', icon: 'aircon', group: 'Popular' },
  Parking: { id: 'Parking', name: 'Parking', icon: 'parking', group: 'GettingAround' },
  Pool: { id: 'Pool', name: 'Pool', icon: 'leisure', group: 'ExclusiveFacilities' },
  Gym: { id: 'FitnessCenter', name: 'Gym', icon: 'health-fitness', group: 'ExclusiveFacilities' },
  Spa: { id: 'Spa', name: 'Spa', icon: 'hotels--jacuzzi', group: 'ExclusiveFacilities' },
  Restaurant: { id: 'Restaurant', name: 'Restaurant', icon: 'meal', group: 'FoodAndDrink' },
  Bar: { id: 'Bar', name: 'Bar', icon: 'bar', group: 'FoodAndDrink' },
  PetsAllowed: {
    id: 'PetsAllowedService',
    name: 'Pets welcome',
    icon: 'hotels--pets-allowed',
    group: 'Popular',
  },
  FamilyRooms: { id: 'ChildrenFacility', name: 'Family rooms', icon: 'family', group: 'Family' },
  AirportShuttle: {
    id: 'AirportShuttleService',
    name: 'Airport shuttle',
    icon: 'bus',
    group: 'GettingAround',
  },
  Laundry: { id: 'Laundry', name: 'Laundry', icon: 'cloakroom', group: 'Services' },
  WheelchairAccess: {
    id: 'WheelChairAccess',
    name: 'Step-free access',
    icon: 'hotels--disabled-facilities',
    group: 'Popular',
  },
  RoomService: { id: 'RoomService', name: 'Room service', icon: 'services', group: 'Services' },
};

/** With the share of hotels that have it. */
const others: (AmenityEntry & { share: number })[] = [
  {
    id: 'FrontDesk24hService',
    name: '24-hour front desk',
    icon: 'services',
    group: 'Popular',
    share: 0.7,
  },
  { id: 'Lift', name: 'Lift', icon: 'arrow-up', group: 'Popular', share: 0.6 },
  {
    id: 'NonSmokingService',
    name: 'Non-smoking rooms',
    icon: 'hotels--smoking',
    group: 'Popular',
    share: 0.9,
  },
  { id: 'LuggageStorage', name: 'Luggage storage', icon: 'luggageall', group: 'Services', share: 0.8 },
  { id: 'ConciergeService', name: 'Concierge', icon: 'information', group: 'Services', share: 0.2 },
  { id: 'WakeUpCallService', name: 'Wake-up calls', icon: 'call-back', group: 'Services', share: 0.3 },
  { id: 'Television', name: 'Television', icon: 'media', group: 'InTheRooms', share: 0.8 },
  { id: 'SafeDepositBox', name: 'Safe', icon: 'lock', group: 'InTheRooms', share: 0.5 },
  { id: 'Desk', name: 'Desk', icon: 'paperclip', group: 'InTheRooms', share: 0.6 },
  { id: 'Heating', name: 'Heating', icon: 'estimated', group: 'InTheRooms', share: 0.7 },
  { id: 'Kitchen', name: 'Kitchen', icon: 'food', group: 'InTheRooms', share: 0.2 },
  { id: 'Bathtub', name: 'Bathtub', icon: 'onsen', group: 'InTheRooms', share: 0.3 },
  { id: 'Balcony', name: 'Balcony', icon: 'weather--clear', group: 'InTheRooms', share: 0.3 },
  { id: 'Cafe', name: 'Café', icon: 'cafe', group: 'FoodAndDrink', share: 0.3 },
  { id: 'Sauna', name: 'Sauna', icon: 'onsen', group: 'ExclusiveFacilities', share: 0.2 },
  { id: 'BabySittingService', name: 'Babysitting', icon: 'baby-carriage', group: 'Family', share: 0.15 },
  {
    id: 'BicycleRentalService',
    name: 'Bicycles to borrow',
    icon: 'leisure',
    group: 'GettingAround',
    share: 0.25,
  },
];

/**
 * Kept out of `others` because it isn't left to chance: it has to agree with the hotel's pictures.
 */
const seaView: AmenityEntry = {
  id: 'RoomWithASeaView',
  name: 'Rooms with a sea view',
  icon: 'view',
  group: 'Popular',
};

/**
 * The whole catalogue, whichever hotels have the entries.
 */
export const amenities: AmenityEntry[] = [...Object.values(listed), seaView, ...others];

export const amenitiesOf = (hotel: SampleHotel): AmenityEntry[] => {
  // The prefix gives this draw a seed of its own, so it leaves the values in `hotelOf` alone,
  // which are drawn from the bare id. The entries of `others` are asked in order: one put in the
  // middle changes the luck of those behind it.
  const random = randomFrom(`amenities ${hotel.id}`);
  // A picture's name begins with its scene, as in "sea-27547236002", and the first one shows the
  // hotel's main scene. A hotel with the sea only among its further pictures gets no sea view.
  return [
    ...hotel.amenities.map(key => listed[key]),
    ...(hotel.pictures[0]?.startsWith('sea') ? [seaView] : []),
    ...others.filter(({ share }) => random.chance(share)),
  ];
};

/**
 * Ids, not the keys of `listed`. These belong to the group `Popular`, but hold for the rooms as
 * well.
 */
const inEachRoom = ['WifiService', 'AirConditioning', 'NonSmokingService'];

/**
 * Calling `amenitiesOf` again gives the same list, as its seed depends on the hotel's id alone.
 */
export const roomAmenitiesOf = (hotel: SampleHotel) =>
  amenitiesOf(hotel).filter(({ id, group }) => group === 'InTheRooms' || inEachRoom.includes(id));
