import type { Coordinates } from '@/store/model/hotel';
import type { TaxiHelperResults } from '@/store/slices/taxiHelper';

/** One line for the driver, and the same for the traveller; either may be empty. */
export interface TwoLanguages {
  native: string;
  local: string;
}

export interface TaxiCard {
  name: TwoLanguages;
  address: TwoLanguages;
  position: Coordinates | null;
  /** Address of a picture; empty without one. */
  picture: string;
}

const positionOf = ([longitude, latitude]: readonly (number | undefined)[]): Coordinates | null =>
  Number.isFinite(latitude) && Number.isFinite(longitude)
    ? { latitude: latitude!, longitude: longitude! }
    : null;

/** What the page shows of a reply, any part of which may be missing. */
export const taxiCardOf = (results: Partial<TaxiHelperResults>): TaxiCard => ({
  name: { native: results.native_hotel_name ?? '', local: results.locale_hotel_name ?? '' },
  address: { native: results.native_street_address ?? '', local: results.locale_street_address ?? '' },
  position: positionOf(results.coordinates ?? []),
  picture: results.hotel?.image ?? '',
});

const isEmpty = ({ native, local }: TwoLanguages) => !native && !local;

/** A card without a word is of no use to anybody. */
export const isBlank = ({ name, address }: TaxiCard) => isEmpty(name) && isEmpty(address);
