import { aroundTheHotel } from './aroundTheHotel';
import { bookings } from './bookings';
import { checkout } from './checkout';
import { common } from './common';
import { filters } from './filters';
import { hotelDetails } from './hotelDetails';
import { rates } from './rates';
import { searchControls } from './searchControls';
import { searchResults } from './searchResults';
import { viewHistory } from './viewHistory';

/** English texts for every key that the app asks for. */
export const translations: Readonly<Record<string, string>> = {
  ...common,
  ...filters,
  ...searchControls,
  ...searchResults,
  ...hotelDetails,
  ...rates,
  ...checkout,
  ...bookings,
  ...aroundTheHotel,
  ...viewHistory,
};
