import { omit } from 'es-toolkit/object/omit';
import type { HostProperties, ResultsLink, ResultsOpening } from '@/app/payloads';
import type { SearchParameters } from '@/store/model/search';
import { readStay } from '../../components/searchControls/readStay';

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

/** Hosts also hand over a number. One that is too long would be that of another place. */
const readEntityId = (id?: string | number) => {
  const text = String(id);
  return Number.isInteger(Number(text)) && String(Number(text)) === text ? text : null;
};

const readSearch = (link: ResultsLink): SearchParameters => ({
  entityId: readEntityId(link.placeid),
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
export const deeplinkPropsTransformer = (properties: ResultsOpening & HostProperties) => {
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
