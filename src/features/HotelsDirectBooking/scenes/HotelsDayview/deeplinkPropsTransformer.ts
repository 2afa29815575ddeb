import dayjs from 'dayjs';
import { omit } from 'es-toolkit/object/omit';
import type { HostProperties } from '@/app/payloads';
import { DATES_FORMAT, readUtcDay } from '@/platform/dates';
import type { SearchParameters } from '@/store/model/search';

/** What a link says about a search, in the keys of links that are out in the world. */
interface DeepLinkSearchProps {
  placeid?: string;
  placename?: string;
  checkindate?: string;
  checkoutdate?: string;
  guests?: string;
  rooms?: string;
  source?: string;
  upsort_hotels?: string;
  campaign_id?: string;
  filters?: string;
  preFilters?: string | null;
}

/** How the host opens the results: with a search of its own, or with the values of a link. */
export interface DayViewProperties extends HostProperties, DeepLinkSearchProps {
  searchParameters?: SearchParameters | null;
  discountsEnabled?: boolean;
}

const searchKeys = [
  'placeid',
  'placename',
  'checkindate',
  'checkoutdate',
  'guests',
  'rooms',
  'source',
] as const;
const linkKeys = [...searchKeys, 'upsort_hotels', 'campaign_id', 'filters', 'preFilters'] as const;

/** The library reads 30 February as 2 March. */
const isNoRealDay = (text: string) => {
  const [, year = '', month = '', day = ''] = /^(\d{4})[-/]?(\d{1,2})[-/]?(\d{0,2})/.exec(text) ?? [];
  return day !== '' && !readUtcDay(`${year}-${month.padStart(2, '0')}-${day.padStart(2, '0')}`);
};

/** "YYYY-MM-DD"; today for a missing text, nothing for an unreadable one. */
const readDay = (text: string | undefined) => {
  const date = dayjs(text);
  return date.isValid() && !isNoRealDay(text ?? '') ? date.format(DATES_FORMAT) : undefined;
};

const readStay = ({ checkindate, checkoutdate }: DeepLinkSearchProps) => {
  const checkin = readDay(checkindate) ?? dayjs().format(DATES_FORMAT);
  const checkout = readDay(checkoutdate) ?? '';
  return {
    checkin,
    checkout: checkout > checkin ? checkout : dayjs(checkin).add(1, 'day').format(DATES_FORMAT),
  };
};

const isEntityId = (text = '') => /^(0|-?[1-9]\d*)$/.test(text);

const readSearch = (link: DeepLinkSearchProps): SearchParameters => ({
  entityId: isEntityId(link.placeid) ? link.placeid : null,
  entityName: link.placename,
  searchText: link.placename,
  ...readStay(link),
  adults: Number.parseInt(link.guests ?? '', 10),
  rooms: Number.parseInt(link.rooms ?? '', 10),
  latitude: null,
  longitude: null,
  target: null,
  trafficSource: link.source,
  upsortHotels: link.upsort_hotels,
  campaignId: link.campaign_id,
});

const isBlank = (search: SearchParameters) => !Object.values(search).some(Boolean);

/** Turns a link's values into the search that the screen opens with. A search in the past is left to the screen. */
export const deeplinkPropsTransformer = (properties: DayViewProperties) => {
  const others = omit(properties, [...linkKeys]);
  if (searchKeys.some(key => properties[key])) {
    return {
      ...others,
      searchParameters: readSearch(properties),
      preFilters: properties.filters || properties.preFilters || null,
    };
  }
  const { searchParameters } = others;
  return searchParameters && isBlank(searchParameters) ? { ...others, searchParameters: null } : others;
};
