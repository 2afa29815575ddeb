/*
 * Two tables turn the kind of a destination or the type of a point of interest into an icon, and
 * one look-up reads either of them.
 */
import type { IconName } from '@/shared/kit/LmrIcon';

type IconTable = Readonly<Record<string, IconName>>;

/** By the kind of a suggested destination. */
export const AutoSuggestIconMapping: IconTable = {
  Apartment: 'hotels',
  GuestHouse: 'hotels',
  Hotel: 'hotels',
  Hostel: 'hotels',
  PrivateHome: 'hotels',
  ResidenceHotel: 'hotels',
  Resort: 'hotels',
  City: 'city',
  Airport: 'airports',
  BusStation: 'bus',
  TrainStation: 'train',
  ShoppingMall: 'deals',
  Beach: 'beach',
  MetroStation: 'fast-train',
};

/** By the type of a point of interest. */
export const PoiTypeIconMapping: IconTable = {
  Beach: 'beach',
  Landmark: 'landmark',
  Entertainment: 'bar',
  Shopping: 'deals',
  Transportation: 'cars',
  Education: 'education',
};

/**
 * Names are matched exactly, capitals included. Asking for own keys keeps a name such as
 * "constructor" from finding something inherited. Unknown, empty and missing names all get
 * city-center.
 */
export const iconFrom = (table: IconTable, name: string | undefined): IconName =>
  (name && Object.hasOwn(table, name) && table[name]) || 'city-center';
