import type { Coordinates } from '@/store/model/hotel';
import type { TaxiHelperResults } from '@/store/slices/taxiHelper';
import { readPosition } from '../../components/maps/readPosition';

/** The same in the language of the place and in the traveller's; either may be empty. */
export interface TwoLanguages {
  forDriver: string;
  forTraveller: string;
}

export interface TaxiCard {
  name: TwoLanguages;
  address: TwoLanguages;
  position?: Coordinates;
  /** Address of a picture; empty without one. */
  picture: string;
}

/** What the page shows of a reply, any part of which may be missing. */
export const taxiCardOf = (results: Partial<TaxiHelperResults>): TaxiCard => ({
  name: { forDriver: results.native_hotel_name ?? '', forTraveller: results.locale_hotel_name ?? '' },
  address: {
    forDriver: results.native_street_address ?? '',
    forTraveller: results.locale_street_address ?? '',
  },
  position: readPosition(results.coordinates),
  picture: results.hotel?.image ?? '',
});

const isEmpty = ({ forDriver, forTraveller }: TwoLanguages) => !forDriver && !forTraveller;

/** A card without a word is of no use to anybody. */
export const isBlank = ({ name, address }: TaxiCard) => isEmpty(name) && isEmpty(address);
