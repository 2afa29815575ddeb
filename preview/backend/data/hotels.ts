/*
 * Makes up the sample hotels of each city and finds them by place or by id. `hotelsIn` is the way
 * in: on the first request for a city it has all its hotels made and keeps them for later ones. A
 * hotel's values come from a random source seeded with its id, which is passed on to the helpers
 * for rooms and scores. So the order of the draws is part of the data: moving one changes what
 * comes after it.
 */
import { cities, type SampleCity, type SamplePlace } from './cities';
import { namesByCity } from './names';
import { type Random, randomFrom } from './random';

export const hotelTypes = ['Hotel', 'Apartment', 'Hostel', 'Guest house', 'Bed & breakfast'] as const;
export const chains = ['Casas Altas', 'Northlight', 'Ferrand', 'Kumo', 'Independent'] as const;
/**
 * The order counts. In `hotelOf` the first three have a chance of 0.85, the others one that grows
 * with the stars: 0.39 at three stars, 0.55 at five. A key added here costs another draw per hotel
 * and so changes the values after it.
 */
const amenityKeys = [
  'Wifi',
  'Breakfast',
  'AirConditioning',
  'Parking',
  'Pool',
  'Gym',
  'Spa',
  'Restaurant',
  'Bar',
  'PetsAllowed',
  'FamilyRooms',
  'AirportShuttle',
  'Laundry',
  'WheelchairAccess',
  'RoomService',
] as const;

export type SampleAmenity = (typeof amenityKeys)[number];
export type SampleScene = 'rooftops' | 'sea' | 'tiles' | 'courtyard' | 'terrace' | 'garden' | 'street';

export interface SampleRoom {
  id: string;
  name: string;
  beds: string;
  sleeps: number;
  squareMetres: number;
  /** Against the hotel's cheapest room. */
  priceFactor: number;
  pictures: string[];
}

export interface SampleDeal {
  /** For members, for everybody who uses the app, with a coupon, or after booking a flight. */
  kind: 'member' | 'mobile' | 'coupon' | 'flight';
  /** Off the price, in per cent. */
  percentage: number;
}

export interface SampleHotel {
  id: string;
  city: SampleCity;
  district: SamplePlace;
  name: string;
  type: (typeof hotelTypes)[number];
  chain: (typeof chains)[number];
  stars: number;
  latitude: number;
  longitude: number;
  address: string;
  /**
   * From the city's own point in the list of cities, rounded to 100 metres.
   */
  kilometresFromCentre: number;
  /** 0 to 5, one decimal. A new hotel has no reviews: score 0, count 0. */
  score: number;
  reviewCount: number;
  /** What guests say of single things, 0 to 5. */
  scores: { location: number; cleanliness: number; service: number; value: number };
  description: string;
  amenities: SampleAmenity[];
  /** The cheapest room for one night in euros, before any deal; 0 = sold out. */
  nightlyEuros: number;
  /**
   * About a third of the hotels have one, half of these for members. `hotelOf` doesn't draw the
   * kind `flight`: `bookedStay` has `withCampaign` change the hotel when the link names it.
   */
  deal?: SampleDeal;
  freeCancellation: boolean;
  breakfastIncluded: boolean;
  payOnArrival: boolean;
  /** Names of drawn pictures: see `pictureAddress`. */
  pictures: string[];
  rooms: SampleRoom[];
}

/**
 * An upper limit: a city with fewer possible names gets fewer hotels.
 */
const hotelsPerCity = 110;
const scenes: SampleScene[] = ['rooftops', 'sea', 'tiles', 'courtyard', 'terrace', 'garden', 'street'];
/**
 * Scenes that would be wrong for a city, by its name. A city that isn't listed can have them all.
 */
const inland: Record<string, SampleScene[]> = {
  Rome: ['sea'],
  Kyoto: ['sea', 'tiles'],
  Edinburgh: ['tiles'],
};

const kilometresPerDegree = 111.2;

/** Good enough within a city. */
export const kilometresBetween = (one: Position, other: Position) => {
  const north = one.latitude - other.latitude;
  // Degrees of longitude get narrower away from the equator: one is about 87 km wide in Lisbon,
  // but 62 km in Edinburgh. Without the cosine, distances from east to west would come out too
  // long.
  const east = (one.longitude - other.longitude) * Math.cos((one.latitude * Math.PI) / 180);
  return Math.hypot(north, east) * kilometresPerDegree;
};

export type Position = Pick<SamplePlace, 'latitude' | 'longitude'>;

/**
 * Name, beds, guests, square metres and price factor. The first kind is the base with factor 1,
 * and each hotel has it.
 */
const roomKinds = [
  ['Classic double', '1 king bed', 2, 21, 1],
  ['Twin room', '2 single beds', 2, 22, 1.02],
  ['Terrace double with view', '1 king bed', 2, 26, 1.32],
  ['Family studio', '1 king bed and 1 sofa bed', 4, 38, 1.51],
  ['Junior suite', '1 king bed', 3, 42, 1.9],
  ['Single room', '1 single bed', 1, 14, 0.84],
] as const;

const oneDecimal = (value: number) => Math.round(value * 10) / 10;

/**
 * The first kind is taken without a draw, so no hotel is without rooms. Ids count the rooms that
 * are left: without the twin room, the next kind taken becomes r2. The kinds are all drawn before
 * the first room's size and pictures.
 */
const roomsOf = (hotelId: string, random: Random): SampleRoom[] =>
  roomKinds
    .filter((_, index) => index === 0 || random.chance(0.6))
    .map(([name, beds, sleeps, squareMetres, priceFactor], index) => ({
      id: `${hotelId}-r${index + 1}`,
      name,
      beds,
      sleeps,
      squareMetres: squareMetres + random.whole(-2, 4),
      priceFactor,
      pictures: Array.from(
        { length: random.whole(3, 6) },
        (_, picture) => `room-${hotelId}r${index}${picture}`,
      ),
    }));

const scoresAround = (score: number, random: Random) => {
  // Single scores lean a little below the overall one and stay within 1 and 5: around 4.0 they lie
  // between 3.5 and 4.3.
  const near = () => oneDecimal(Math.min(5, Math.max(1, score + random.between(-0.5, 0.3))));
  return { location: near(), cleanliness: near(), service: near(), value: near() };
};

/**
 * Each continues a sentence that starts with the hotel's name, see `describe`.
 */
const views: Record<SampleScene, string> = {
  rooftops: 'looks over the rooftops',
  sea: 'stands a few steps from the water',
  tiles: 'hides behind a tiled front',
  courtyard: 'is built around a quiet courtyard',
  terrace: 'has a terrace that lights up at night',
  garden: 'lies in a garden with a pool',
  street: 'stands in a narrow, lively street',
};

const describe = (
  name: string,
  { name: district }: SamplePlace,
  { name: city }: SampleCity,
  scene: SampleScene,
) =>
  [
    `${name} ${views[scene]} in ${district}, one of the oldest quarters of ${city}.`,
    'Rooms are bright and plainly furnished, with good beds, heavy curtains and tea on the shelf.',
    'Breakfast is served until eleven: bread from the bakery next door, fruit, eggs and strong coffee.',
    'The staff know the neighbourhood well and like to share it. Luggage can stay at the desk before and after your stay.',
  ].join('\n\n');

/**
 * Some cases go by the index, so that each city is sure to have them: index 22, 45 and so on is a
 * new hotel without reviews, and index 30, 61 and 92 is sold out, with a price of 0.
 */
const hotelOf = (city: SampleCity, index: number, name: string): SampleHotel => {
  // Index 0 gives 001. With three digits, ids stay unique up to 999 hotels and apart from the
  // two-digit endings of districts.
  const id = `${city.id}${String(index + 1).padStart(3, '0')}`;
  // Its values are drawn one after the other, amenities too: one more, and every hotel is another, which tests notice.
  // So whatever is added draws from a seed of its own, as city tax and reviews do.
  const random = randomFrom(id);
  const district = random.pick(city.districts);
  const latitude = district.latitude + random.between(-0.006, 0.006);
  const longitude = district.longitude + random.between(-0.008, 0.008);
  // Repeated values are weights: three and four stars come up three times in eight each, two and
  // five once.
  const stars = random.pick([2, 3, 3, 3, 4, 4, 4, 5]);
  // Three stars give 3.5 to 4.8. Five stars could reach 5.2, which the cap brings down to 4.9.
  const score = index % 23 === 22 ? 0 : oneDecimal(Math.min(4.9, 2.9 + stars * 0.2 + random.between(0, 1.3)));
  const possible = scenes.filter(scene => !inland[city.name]?.includes(scene));
  // Scenes take turns instead of being drawn. Kyoto has five left, so index 7 gets the one at
  // position 2, the terrace.
  const scene = possible[index % possible.length]!;
  // Drawn ahead of the object, whose pictures include one of each of the first three rooms. The
  // object's properties draw too, in the order they are written, so they can't be sorted freely.
  const rooms = roomsOf(id, random);
  const others = random.shuffled(possible.filter(other => other !== scene)).slice(0, random.whole(1, 3));
  const { streets } = namesByCity[city.name]!;
  return {
    id,
    city,
    district,
    name,
    type: random.chance(0.6) ? 'Hotel' : random.pick(hotelTypes),
    chain: random.pick(chains),
    stars,
    latitude,
    longitude,
    address: `${random.pick(streets)} ${random.whole(2, 98)}, ${city.postcode} ${city.name}`,
    kilometresFromCentre: oneDecimal(kilometresBetween({ latitude, longitude }, city)),
    score,
    reviewCount: score === 0 ? 0 : random.whole(12, 2600),
    scores: scoresAround(score, random),
    description: describe(name, district, city, scene),
    amenities: amenityKeys.filter((_, amenity) => random.chance(amenity < 3 ? 0.85 : 0.15 + stars * 0.08)),
    nightlyEuros: index % 31 === 30 ? 0 : Math.round(28 + stars ** 2 * 9 * random.between(0.7, 1.5)),
    deal: random.chance(0.35)
      ? {
          kind: random.pick(['member', 'member', 'mobile', 'coupon'] as const),
          percentage: random.whole(5, 22),
        }
      : undefined,
    freeCancellation: random.chance(0.6),
    breakfastIncluded: random.chance(0.4),
    payOnArrival: random.chance(0.3),
    pictures: [
      `${scene}-${id}`,
      ...others.map(other => `${other}-${id}`),
      ...rooms.slice(0, 3).map(room => room.pictures[0]!),
    ],
    rooms,
  };
};

/**
 * Joins each first part of a name with each second one, shuffles them by the city's name and cuts
 * the list. The place in the shuffled list becomes the hotel's number, so a change to the name
 * parts gives known ids to other hotels.
 */
const hotelsOf = (city: SampleCity): SampleHotel[] => {
  const { first, second, join } = namesByCity[city.name]!;
  const every = first.flatMap(one => second.map(other => join(one, other)));
  return randomFrom(city.name)
    .shuffled(every)
    .slice(0, hotelsPerCity)
    .map((name, index) => hotelOf(city, index, name));
};

/**
 * Filled per city by `hotelsIn`. Callers get these very arrays and hotels, so copy before sorting
 * or changing anything.
 */
const byCity = new Map<string, SampleHotel[]>();

/** By the city's id, or that of one of its districts or landmarks. An unknown place has no hotels. */
export const hotelsIn = (placeId: string): SampleHotel[] => {
  // Also works for a hotel's own id, which begins with its city's: `hotelById` relies on that. An
  // empty id matches no city.
  const city = cities.find(({ id }) => placeId.startsWith(id));
  if (!city) return [];
  const hotels = byCity.get(city.id) ?? hotelsOf(city);
  byCity.set(city.id, hotels);
  const isDistrict = city.districts.some(({ id }) => id === placeId);
  // Only a district narrows the list. For a landmark all hotels of its city come back.
  return isDistrict ? hotels.filter(({ district }) => district.id === placeId) : hotels;
};

/**
 * Searches the whole city, as a hotel's id is no district's. The id of a place gives undefined.
 */
export const hotelById = (id: string): SampleHotel | undefined => hotelsIn(id).find(hotel => hotel.id === id);

/** A picture's address as the real back end gives it: the app puts a size in place of "WxH". */
export const pictureAddress = (origin: string, picture: string, size = 'WxH') =>
  `${origin}/pictures/${picture}_${size}.webp`;
