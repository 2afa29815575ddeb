/*
 * Draws the hotel's content as a list of sections, each a chunk that wraps the content for its
 * name. The list comes from detailsSections, which gets the hotel, the prices, the reviews and
 * whether there are other hotels from the store, so new data in any of these makes it anew. The
 * price state also decides how chunks that depend on prices are marked during a load.
 */
import { useDeferredValue, useMemo } from 'react';
import { useAppSelector } from '@/store/hooks';
import { getFinishedHotelPrices } from '@/store/selectors/prices';
import { SeeAllButton } from '../../components/hotelContent/SeeAllButton';
import { getOtherHotels } from './components/similarHotels/otherHotels';
import type { DetailsOperations } from './detailsOperations';
import { BrandStrip } from './sections/BrandStrip';
import { DetailsChunk } from './sections/DetailsChunk';
import { detailsSections, showsPrices } from './sections/detailsSections';
import { SectionContent } from './sections/SectionContent';

/** This many sections fill the first screen. The others are drawn once it stands. */
const FIRST_SECTIONS = 4;

/** With fewer groups of amenities, the strip shows them all. */
const MAX_AMENITY_GROUPS = 3;

/** Everything below the photos: a flat list of sections. */
export const HotelOverallDetailsBody = ({ operations }: { operations: DetailsOperations }) => {
  const hotel = useAppSelector(state => state.hotelStatic.hotel);
  const prices = useAppSelector(state => state.hotelPrices.prices);
  const hotelReviews = useAppSelector(state => state.hotelReviews.results);
  // Selecting the yes or no, not the list, spares a render when the other hotels change but some
  // remain.
  const hasOtherHotels = useAppSelector(state => getOtherHotels(state).length > 0);
  const sections = useMemo(
    () => detailsSections({ hotel, prices, hotelReviews, hasOtherHotels }),
    [hotel, prices, hotelReviews, hasOtherHotels],
  );
  // False on the first render, then true in a deferred one: slice(0, 4) becomes slice(0,
  // undefined), the whole list.
  const isFilled = useDeferredValue(true, false);
  const isLoadingPrices = !useAppSelector(getFinishedHotelPrices);
  // Splits a running load in two: without a cheapest price seeRates keeps its room, with one the
  // sections with prices count as outdated. Both can't hold at once.
  const hasPrices = Boolean(prices.cheapestPrice);

  const amenities = hotel.amenities?.contentV2 ?? [];
  // Three groups give false and no button, four give the button.
  const seeAllAmenities = amenities.length > MAX_AMENITY_GROUPS && (
    <SeeAllButton source="hotelAmenities" onPress={() => operations.goToHotelAmenities({ amenities })} />
  );

  return (
    <>
      <BrandStrip />
      {sections.slice(0, isFilled ? undefined : FIRST_SECTIONS).map(section => (
        <DetailsChunk
          key={section.name}
          {...section}
          keepsRoom={section.name === 'seeRates' && isLoadingPrices && !hasPrices}
          isOutdated={showsPrices(section.name) && isLoadingPrices && hasPrices}
          rightButton={section.name === 'amenities' && seeAllAmenities}
          setScrollAnchor={operations.setScrollAnchor}
        >
          <SectionContent name={section.name} operations={operations} />
        </DetailsChunk>
      ))}
    </>
  );
};
