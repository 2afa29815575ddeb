/**
 * Lists the sample cities with their districts and landmarks, on which the hotels and destinations
 * are built. Each city is written as short tuples, which `city` turns into objects, giving every
 * district and landmark an id that starts with the city's. That common start is what ties a place
 * to its city elsewhere: `hotelsIn` finds the city by it.
 */
export interface SamplePlace {
  /**
   * Eight digits for a city, two more for its districts and landmarks. A hotel's id adds three
   * instead, so the two can't be mixed up.
   */
  id: string;
  /**
   * A city's name is also a key: `namesByCity` and `inland` are looked up by it, and it seeds the
   * order of the hotels' names. Renaming a city needs a change there too and deals its hotels
   * anew.
   */
  name: string;
  latitude: number;
  longitude: number;
}

export interface SampleCity extends SamplePlace {
  country: string;
  /** Two letters in upper case. */
  countryCode: string;
  /**
   * A text, as it can have leading zeros ("00186") or letters ("EH1"). All hotels of the city
   * share it in their addresses.
   */
  postcode: string;
  /**
   * Each hotel is put into one of these, within some 700 metres north or south of its point.
   */
  districts: SamplePlace[];
  /**
   * A new kind also needs an entry in `landmarkKinds`, or that record no longer compiles.
   */
  landmarks: (SamplePlace & { kind: 'sight' | 'museum' | 'park' | 'station' | 'airport' | 'beach' })[];
}

/**
 * Latitude comes first. Both are plain numbers, so the compiler doesn't notice when they are
 * swapped.
 */
type Spot = [name: string, latitude: number, longitude: number];
type Landmark = [...Spot, SampleCity['landmarks'][number]['kind']];

/**
 * Ids follow the order in the lists, districts from 10 and landmarks from 50: Alfama, the first of
 * Lisbon, is 2754400810, and Belém Tower, the second landmark, 2754400851. So add new ones at the
 * end, or the later ids move. More than 40 districts would run into the landmarks.
 */
const city = (
  id: string,
  [name, latitude, longitude]: Spot,
  [country, countryCode, postcode]: [string, string, string],
  districts: Spot[],
  landmarks: Landmark[],
): SampleCity => ({
  id,
  name,
  latitude,
  longitude,
  country,
  countryCode,
  postcode,
  districts: districts.map(([district, north, east], index) => ({
    id: `${id}${index + 10}`,
    name: district,
    latitude: north,
    longitude: east,
  })),
  landmarks: landmarks.map(([landmark, north, east, kind], index) => ({
    id: `${id}${index + 50}`,
    name: landmark,
    latitude: north,
    longitude: east,
    kind,
  })),
});

/**
 * No city's id may be the start of another's, since places are matched by how their ids begin.
 * Lisbon's first hotel, 27544008001, is what `bookedStay` falls back on.
 */
export const cities: SampleCity[] = [
  city(
    '27544008',
    ['Lisbon', 38.7139, -9.1394],
    ['Portugal', 'PT', '1100'],
    [
      ['Alfama', 38.7118, -9.1303],
      ['Baixa', 38.7107, -9.1372],
      ['Chiado', 38.7105, -9.1421],
      ['Bairro Alto', 38.7133, -9.1455],
      ['Belém', 38.6972, -9.2064],
      ['Avenida', 38.7205, -9.1467],
    ],
    [
      ['São Jorge Castle', 38.7139, -9.1335, 'sight'],
      ['Belém Tower', 38.6916, -9.216, 'sight'],
      ['Tile Museum', 38.7246, -9.1136, 'museum'],
      ['Estrela Garden', 38.7146, -9.1603, 'park'],
      ['Santa Apolónia station', 38.7139, -9.1226, 'station'],
      ['Lisbon airport', 38.7742, -9.1342, 'airport'],
      ['Jerónimos Monastery', 38.6979, -9.2067, 'sight'],
      ['Santa Justa Lift', 38.7121, -9.1394, 'sight'],
      ['Coach Museum', 38.6966, -9.199, 'museum'],
    ],
  ),
  city(
    '27539793',
    ['Rome', 41.8986, 12.4769],
    ['Italy', 'IT', '00186'],
    [
      ['Trastevere', 41.8884, 12.4669],
      ['Monti', 41.8946, 12.4934],
      ['Centro storico', 41.8992, 12.4731],
      ['Prati', 41.9076, 12.4626],
      ['Testaccio', 41.8765, 12.4757],
      ['San Lorenzo', 41.8975, 12.5163],
    ],
    [
      ['Colosseum', 41.8902, 12.4922, 'sight'],
      ['Pantheon', 41.8986, 12.4769, 'sight'],
      ['Borghese Gallery', 41.9142, 12.4921, 'museum'],
      ['Villa Borghese', 41.9129, 12.4852, 'park'],
      ['Termini station', 41.9011, 12.5018, 'station'],
      ['Fiumicino airport', 41.7999, 12.2462, 'airport'],
    ],
  ),
  city(
    '27542908',
    ['Kyoto', 35.0036, 135.7681],
    ['Japan', 'JP', '600'],
    [
      ['Gion', 35.0037, 135.7752],
      ['Higashiyama', 34.9969, 135.7806],
      ['Nakagyo', 35.0103, 135.7561],
      ['Arashiyama', 35.0094, 135.6668],
      ['Fushimi', 34.9363, 135.7613],
      ['Shimogyo', 34.9875, 135.7592],
    ],
    [
      ['Kiyomizu temple', 34.9949, 135.785, 'sight'],
      ['Nijo castle', 35.0142, 135.7482, 'sight'],
      ['National Museum', 34.99, 135.7731, 'museum'],
      ['Maruyama park', 35.0037, 135.7811, 'park'],
      ['Kyoto station', 34.9858, 135.7588, 'station'],
      ['Itami airport', 34.7855, 135.4382, 'airport'],
    ],
  ),
  city(
    '27539877',
    ['Edinburgh', 55.9533, -3.1883],
    ['United Kingdom', 'GB', 'EH1'],
    [
      ['Old Town', 55.9486, -3.1925],
      ['New Town', 55.9554, -3.1985],
      ['Leith', 55.9755, -3.1665],
      ['Stockbridge', 55.9586, -3.2106],
      ['Bruntsfield', 55.9374, -3.2043],
      ['Haymarket', 55.9457, -3.2185],
    ],
    [
      ['Edinburgh Castle', 55.9486, -3.1999, 'sight'],
      ['Arthur’s Seat', 55.9441, -3.1618, 'sight'],
      ['National Museum', 55.9469, -3.1901, 'museum'],
      ['Princes Street Gardens', 55.9507, -3.1979, 'park'],
      ['Waverley station', 55.952, -3.1899, 'station'],
      ['Edinburgh airport', 55.9508, -3.3615, 'airport'],
    ],
  ),
  city(
    '27547236',
    ['Marseille', 43.2951, 5.3741],
    ['France', 'FR', '13001'],
    [
      ['Le Panier', 43.2985, 5.3677],
      ['Vieux-Port', 43.2952, 5.3736],
      ['Cours Julien', 43.2931, 5.3835],
      ['Endoume', 43.2843, 5.3541],
      ['La Corniche', 43.2795, 5.3519],
      ['Castellane', 43.2857, 5.3837],
    ],
    [
      ['Basilica on the hill', 43.284, 5.3711, 'sight'],
      ['Old harbour', 43.2947, 5.3699, 'sight'],
      ['Museum of the Mediterranean', 43.2967, 5.361, 'museum'],
      ['Catalans beach', 43.2906, 5.355, 'beach'],
      ['Saint-Charles station', 43.3027, 5.3806, 'station'],
      ['Provence airport', 43.4366, 5.215, 'airport'],
    ],
  ),
];
