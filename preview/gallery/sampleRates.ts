/*
 * Fetches a sample hotel's prices for one stay and flattens them into a single list of rates. The
 * list is empty until the answer arrives.
 */
import { useEffect, useState } from 'react';
import type { Prices, Rate, RateGroup, RoomType } from '@/store/model/prices';
import { askBackend } from '../askBackend';
import { dateAfter, today } from '../backend/dates';
import { atBackend } from '../openings';

export const nights = 3;
/**
 * Counted once, on loading: check-in in 30 days, check-out in 33.
 */
export const [checkinDate, checkoutDate] = [dateAfter(today(), 30), dateAfter(today(), 30 + nights)];

export interface SampleRate {
  roomType: RoomType;
  group: RateGroup;
  rate: Rate;
}

/** The rates of a sample hotel, with the group and the room that they belong to. */
export const useSampleRates = (hotelId: string): SampleRate[] => {
  const [samples, setSamples] = useState<SampleRate[]>([]);
  useEffect(() => {
    const filters = JSON.stringify([{ type: 'price_buckets', ids: [], nightType: 'total' }]);
    const stay = `checkin=${checkinDate}&checkout=${checkoutDate}&adults=2&rooms=1&filters=${filters}`;
    // Missing rooms or groups count as none. A room with two groups of two rates gives four
    // entries, each with its room and group.
    askBackend<Prices>(atBackend(`prices/${hotelId}?${stay}`)).then(({ roomTypes = [] }) =>
      setSamples(
        roomTypes.flatMap(roomType =>
          (roomType.rateGroups ?? []).flatMap(group => group.rates.map(rate => ({ roomType, group, rate }))),
        ),
      ),
    );
  }, [hotelId]);
  return samples;
};
