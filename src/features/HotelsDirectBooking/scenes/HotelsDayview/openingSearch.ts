import { createUuid } from '@/platform/uuid';
import { DISCOUNT_TRAFFICSOURCES } from '@/store/constants';
import type { SearchParameters } from '@/store/model/search';
import { childrenAgesText } from '../../components/searchControls/guests/childrenAges';
import { campaignBuckets } from './campaignBuckets';

/** Filter type → ids joined by commas. */
export type PreFilters = Record<string, string>;

/** What the screen was opened with. It stays the same for the whole visit. */
export interface Opening {
  /** None when the traveller has yet to say what to search for. */
  search?: SearchParameters;
  /** To be applied once the first complete search tells which filters there are. */
  preFilters: PreFilters;
  /** The sort of a campaign. */
  sortType?: string;
  /** Why the preset filters couldn't be read. */
  presetFailure?: Error;
}

/** Only its own ids count: "constructor" is no campaign. */
const bucketOf = ({ bucket = '' }: SearchParameters) =>
  Object.hasOwn(campaignBuckets, bucket) ? campaignBuckets[bucket] : undefined;

/** A campaign wins over the link, and the link over the record. A broken text ends the reading. */
const readPresets = (search: SearchParameters, preFilters: string | null | undefined) => {
  const presets: Pick<Opening, 'preFilters' | 'sortType' | 'presetFailure'> = { preFilters: {} };
  try {
    for (const text of [search.prefilters, preFilters]) {
      if (typeof text === 'string') presets.preFilters = JSON.parse(text) ?? {};
    }
  } catch (failure) {
    return { ...presets, presetFailure: failure as SyntaxError };
  }
  const bucket = bucketOf(search);
  return bucket ? { preFilters: bucket.filters ?? {}, sortType: bucket.sortType } : presets;
};

export const isFromCampaign = ({ trafficSource = '' }: SearchParameters) =>
  DISCOUNT_TRAFFICSOURCES.includes(trafficSource);

/** Numbers that a link left out become null here: neither the host nor an address can take not-a-number. */
const copyOf = (search: SearchParameters): SearchParameters => JSON.parse(JSON.stringify(search));

export const settleOpening = (
  search: SearchParameters | null | undefined,
  preFilters?: string | null,
): Opening => {
  if (!search || Object.keys(search).length === 0) return { preFilters: {} };
  return {
    search: {
      ...copyOf(search),
      childrenAges: childrenAgesText(search.childrenAges),
      impressionId: search.impressionId || createUuid(),
      campaignId: isFromCampaign(search) ? search.campaignId : '',
    },
    ...readPresets(search, preFilters),
  };
};
