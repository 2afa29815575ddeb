/*
 * Lists what is around a position: the city's landmarks at their own places, and restaurants, a
 * shopping place and stops scattered close by. The position seeds the scatter, so the same hotel
 * keeps the same neighbourhood. Distances are measured once everything has its coordinates, and
 * the list is sorted by them.
 */
import type { NearbyTransportation } from '@/store/model/poi';
import type { SampleCity } from './cities';
import { landmarksOf } from './destinations';
import { kilometresBetween, type Position } from './hotels';
import { randomFrom } from './random';

/** By the city's name: places to eat and to shop, and stops, somewhere near every hotel. */
const places: Record<string, { eating: string[]; shopping: string; stops: string[] }> = {
  Lisbon: {
    eating: ['Taberna do Forno', 'Adega da Ribeira', 'Café do Largo'],
    shopping: 'Armazéns do Monte',
    stops: ['Largo do Monte', 'Escadas', 'Ribeira Velha'],
  },
  Rome: {
    eating: ['Osteria del Pozzo', 'Forno della Loggia', 'Caffè dei Tetti'],
    shopping: 'Galleria dei Tre Archi',
    stops: ['Tre Archi', 'Fornai', 'Piazza del Colle'],
  },
  Kyoto: {
    eating: ['Soba Kawa', 'Tofu no Hana', 'Kissa Matsu'],
    shopping: 'Teramachi arcade',
    stops: ['Shijo', 'Oike', 'Kawabata'],
  },
  Edinburgh: {
    eating: ['The Old Well', 'Rowan and Rye', 'Harbour Oven'],
    shopping: 'Crag Arcade',
    stops: ['Crag Street', 'Upper Mews', 'Old Well Lane'],
  },
  Marseille: {
    eating: ['Table des Pêcheurs', 'Four du Panier', 'Café du Cadran'],
    shopping: 'Halles des Voiles',
    stops: ['Quai des Voiles', 'Figuiers', 'Cadran'],
  },
};

interface Surrounding extends Position {
  id: string;
  name: string;
  /** In the vocabulary of the nearby map. */
  type: string;
  /**
   * From the position asked about, in a straight line or not as kilometresBetween measures it.
   */
  kilometres: number;
}

/**
 * Typed as plain strings so that includes takes any place's type, while satisfies still checks
 * each entry against the map's own vocabulary.
 */
const transport: string[] = [
  'MetroStation',
  'BusStation',
  'TrainStation',
  'Airport',
] satisfies NearbyTransportation['type'][];

export const isTransport = (
  place: Surrounding,
): place is Surrounding & { type: NearbyTransportation['type'] } => transport.includes(place.type);

/** What lies around a position, the nearest first. */
export const surroundingsOf = (city: SampleCity, position: Position): Surrounding[] => {
  const random = randomFrom(`around ${position.latitude} ${position.longitude}`);
  // The city's name must be a key of the table above; for another name there is nothing to take
  // apart and this throws.
  const { eating, shopping, stops } = places[city.name]!;
  // Shifts a place by at most 0.005 degrees of latitude, some 550 metres. The index only makes the
  // id: restaurants take 70 to 72, the shop 75 and the stops 80 to 82, so a sixth restaurant would
  // share the shop's id.
  const nearby = (name: string, type: string, index: number) => ({
    id: `${city.id}${index + 70}`,
    name,
    type,
    latitude: position.latitude + random.between(-0.005, 0.005),
    longitude: position.longitude + random.between(-0.006, 0.006),
  });
  return [
    ...landmarksOf(city).map(({ kind, ...landmark }) => ({
      ...landmark,
      type: kind === 'Landmark' ? 'MonumentLandmark' : kind,
    })),
    ...eating.map((name, index) => nearby(name, 'Restaurant', index)),
    nearby(shopping, 'ShoppingMall', 5),
    ...stops.map((name, index) => nearby(name, index === 1 ? 'BusStation' : 'MetroStation', index + 10)),
  ]
    .map(place => ({ ...place, kilometres: kilometresBetween(position, place) }))
    .sort((one, other) => one.kilometres - other.kilometres);
};
