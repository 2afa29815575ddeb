/*
 * Maps the id of a campaign to the filters and the sort order that its results start with. The
 * table is written by hand without ids inside the entries; a last step copies each key into its
 * entry, so that an entry found by id also carries that id. Nothing here applies a filter or reads
 * a link.
 */
import { mapValues } from 'es-toolkit/object/mapValues';

/**
 * Filters may be left out: such a campaign sets only the order, and its finished entry has no
 * `filters` key either.
 */
interface Preset {
  /** Filter type → ids joined by commas. */
  filters?: Record<string, string>;
  sortType: '-relevance' | 'price';
}

/**
 * The key is the one place where an id is written, so renaming a key renames the entry's `id` with
 * it. `cr_cheap_v1` comes out as id 'cr_cheap_v1', property_type 'Hotel', stars '3,4,5' and sort
 * 'price'. Ids of one type share a single string, joined by commas without spaces: '3,4,5' stands
 * for three of them.
 */
const presets: Record<string, Preset> = {
  common_best_v1: { sortType: '-relevance' },
  cr_3star_v1: { filters: { stars: '3,4,5' }, sortType: 'price' },
  cr_4star_v1: { filters: { stars: '4,5' }, sortType: '-relevance' },
  cr_apartment_v1: { filters: { property_type: 'Apartment' }, sortType: '-relevance' },
  cr_best_value_v1: { filters: { rating: '4', stars: '3,4' }, sortType: 'price' },
  cr_business_travellers_v1: { filters: { guest_type: 'business' }, sortType: '-relevance' },
  cr_cheap_v1: { filters: { property_type: 'Hotel', stars: '3,4,5' }, sortType: 'price' },
  cr_couple_v1: { filters: { guest_type: 'couple' }, sortType: '-relevance' },
  cr_discount_v1: { filters: { discounts: '1' }, sortType: 'price' },
  cr_excellent_v1: { filters: { rating: '4' }, sortType: '-relevance' },
  cr_families_v1: { filters: { guest_type: 'family' }, sortType: '-relevance' },
  cr_free_breakfast_v1: { filters: { meal_plan: 'breakfast_included' }, sortType: '-relevance' },
  cr_free_cancellation_v1: { filters: { cancellation: 'free_cancellation' }, sortType: '-relevance' },
  cr_great_view_v1: {
    filters: { amenities: 'RoomWithASeaView,RoomWithALakeView,RoomWithAMountainView' },
    sortType: '-relevance',
  },
  cr_guest_house_v1: { filters: { property_type: 'GuestHouse' }, sortType: '-relevance' },
  cr_holiday_rental_v1: { filters: { property_type: 'HolidayRentals' }, sortType: '-relevance' },
  cr_hostel_v1: { filters: { property_type: 'Hostel' }, sortType: '-relevance' },
  cr_hot_spring_bath_v1: { filters: { amenities: 'HotSpring' }, sortType: '-relevance' },
  cr_is_3star_v1: { filters: { stars: '3' }, sortType: '-relevance' },
  cr_is_4star_v1: { filters: { stars: '4' }, sortType: '-relevance' },
  cr_is_5star_v1: { filters: { stars: '5' }, sortType: '-relevance' },
  cr_kid_friendly_v1: { filters: { amenities: 'ChildrenFacility' }, sortType: '-relevance' },
  cr_nearby_airport_v1: { sortType: '-relevance' },
  cr_nearby_city_center_v1: { sortType: '-relevance' },
  cr_parking_allow_v1: { filters: { amenities: 'Parking' }, sortType: '-relevance' },
  cr_pay_on_arrival_v1: { filters: { pay_type: 'RoomRates_option_payOnArrival' }, sortType: '-relevance' },
  cr_pet_allow_v1: { filters: { amenities: 'PetsAllowedService' }, sortType: '-relevance' },
  cr_popular_area_v1: { filters: { labels: 'popular_area' }, sortType: '-relevance' },
  cr_solo_v1: { filters: { guest_type: 'solo' }, sortType: '-relevance' },
  cr_spa_v1: { filters: { amenities: 'Spa' }, sortType: '-relevance' },
  cr_wifi_v1: { filters: { amenities: 'WifiService' }, sortType: '-relevance' },
  direct_discount_v1: { filters: { discounts: '1' }, sortType: '-relevance' },
};

/** With which filters and sort a campaign opens the results, by the id that its link names. */
export const campaignBuckets = mapValues(presets, (preset, id) => ({ id, ...preset }));
