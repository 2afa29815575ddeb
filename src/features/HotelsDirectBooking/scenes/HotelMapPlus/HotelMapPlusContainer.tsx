/*
 * Joins the hotels found with the search that the map page was opened with, reports the page load
 * and hands both to the view.
 */
import { omit } from 'es-toolkit/object/omit';
import { useEffect, useState } from 'react';
import type { SearchParameters } from '@/store/model/search';
import { HotelMapPlusView } from './HotelMapPlusView';
import { mapEvents } from './mapEvents';
import { useFoundHotels } from './useFoundHotels';

type HotelMapPlusContainerProps = { searchParameters?: SearchParameters };

export const HotelMapPlusContainer = ({ searchParameters = {} }: HotelMapPlusContainerProps) => {
  // The search below is worked out once, on the first render. It therefore stays the same object,
  // the effect doesn't fire again for later renders, and later changes to searchParameters are not
  // taken up.
  const found = useFoundHotels();
  // What was to stand first among the results has no place on a map.
  const [search] = useState(() => omit(searchParameters, ['upsortHotels']));
  useEffect(() => mapEvents.pageLoaded(search), [search]);

  return <HotelMapPlusView found={found} searchParameters={search} />;
};
