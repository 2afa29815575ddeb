import type { PoiOption } from '@/store/model/poi';
import type { Prices, Rate } from '@/store/model/prices';
import type { SearchParameters } from '@/store/model/search';

// What many tests need and none is about: a test states only what matters to it.

export const culture = { market: 'UK', locale: 'en-GB', currency: 'GBP' };

/** A search that the sample back end answers, for tests that stand in June 2030. */
export const lisbon: SearchParameters = {
  entityId: '27544008',
  entityName: 'Lisbon',
  checkin: '2030-06-12',
  checkout: '2030-06-14',
  adults: 2,
  rooms: 1,
};

/** A rate that can be booked here. */
export const rateOf = (some: Partial<Rate> = {}): Rate => ({
  href: { partnerRef: 'p', roomRef: 'r', rateRef: '1' },
  offerType: 'dbook',
  ...some,
});

/** Prices of one room type, its rates in these groups. */
export const pricesOf = (...groups: Rate[][]): Prices => ({
  roomTypes: [
    {
      id: 'r',
      rateGroups: groups.map(rates => ({ commendatoryFlag: '', commendatoryValues: [], rates })),
    },
  ],
});

export const poiOption = (id: string): PoiOption => ({
  id,
  name: id,
  type: 'Sights',
  icon: 'landmark',
  coordinate: '',
  image_url: '',
  sub_poi_type: '',
});
