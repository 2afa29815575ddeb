/*
 * Maps the name of one section to the component that draws it, feeding that component from the
 * store and from `operations`. Sections that need little more than the hotel and the query are
 * drawn straight from the switch. Those that need other slices of the store or a context go
 * through small components further down, which select these themselves, so a change in the nearby
 * map, for instance, doesn't redraw the description. Which sections exist and in what order is
 * decided in `detailsSections`; the guards here just draw nothing when data is absent.
 */
import { memo, useContext } from 'react';
import { useAppSelector } from '@/store/hooks';
import { getSearchEntity, queryFilters } from '@/store/selectors/dayView';
import { HotelRatingSummary } from '../../../components/hotelContent/HotelRatingSummary';
import { AvailableDealsContainer } from '../../../components/rates/AvailableDealsContainer';
import { RatesUnavailable } from '../../../components/rates/RatesUnavailable';
import { SeeRatesSection } from '../../../components/rates/SeeRatesSection';
import { ReviewPreview } from '../../../components/reviews/ReviewPreview';
import { AmenitiesStrip } from '../components/AmenitiesStrip';
import { GoodToKnowSection } from '../components/GoodToKnowSection';
import { HotelDescription } from '../components/HotelDescription';
import { LocationSection } from '../components/location/LocationSection';
import { MenuAddress } from '../components/MenuAddress';
import { ReviewsBar } from '../components/reviewsBar/ReviewsBar';
import { SocialScrapbook } from '../components/SocialScrapbook';
import { getOtherHotels } from '../components/similarHotels/otherHotels';
import { SimilarHotelsContainer } from '../components/similarHotels/SimilarHotelsContainer';
import { HotelTitleBox } from '../components/titleBox/HotelTitleBox';
import type { DetailsOperations } from '../detailsOperations';
import { RoomChoiceContext } from '../rooms/useRoomChoice';
import type { SectionName } from './detailsSections';

type SectionContentProps = { name: SectionName; operations: DetailsOperations };

/**
 * The three selectors run whatever the name is, since hooks can't stand inside the cases, so each
 * section on the page is redrawn when the hotel or the query changes. `memo` spares it the redraws
 * of its parent, provided `operations` stays the same object; a new one on every drawing would
 * undo that.
 */
const DrawnSection = ({ name, operations }: SectionContentProps) => {
  const hotel = useAppSelector(state => state.hotelStatic.hotel);
  const query = useAppSelector(state => state.queryParameters);
  const newLegalDisclaimerEnable = useAppSelector(state => Boolean(state.config.newLegalDisclaimerEnable));

  // Everything taken out here may be undefined until the hotel has loaded, hence the optional
  // chaining and the empty defaults in the cases below.
  const { general, location, reviewRatingSummary, goodToKnow, amenities, ugc } = hotel;
  const { name: hotelName = '' } = general ?? {};
  const { hotelId = '', trafficSource, impressionId } = query;

  // A name added to `SectionName` needs a case here too: without one the function returns
  // undefined and the section has no content.
  switch (name) {
    case 'titleBox':
      return <HotelTitleBox hotelName={hotelName} hotelStars={general?.stars} query={query} />;
    case 'reviewsBar':
      return <Rating operations={operations} />;
    case 'menuAddress':
      // `detailsSections` lists this section only when there is an address. The check for a
      // location satisfies the types and draws nothing if there is none.
      return (
        location && (
          <MenuAddress
            location={location}
            trafficSource={trafficSource}
            impressionId={impressionId}
            goToNearbyMap={operations.goToNearbyMapPlus}
          />
        )
      );
    case 'ratesUnavailable':
      return <RatesUnavailable />;
    case 'seeRates':
      return (
        <SeeRatesSection
          hotelName={hotelName}
          newLegalDisclaimerEnable={newLegalDisclaimerEnable}
          goToHotelRates={operations.goToHotelRates}
          scrollToAnchor={operations.scrollToAnchor}
          setMetaPriceConsistency={operations.setMetaPriceConsistency}
        />
      );
    case 'availableDeals':
      return <AvailableDeals operations={operations} />;
    case 'hotelRating':
      return <HotelRatingSummary reviewRatingSummary={reviewRatingSummary} />;
    case 'reviews':
      return <Reviews operations={operations} />;
    case 'socialScrapbook':
      return <SocialScrapbook posts={ugc?.posts ?? []} />;
    case 'location':
      return <Location operations={operations} />;
    // An object without text or picture would pass this check; `detailsSections` has already
    // dropped the section then, because it asks for `content` or `image`.
    case 'description':
      return (
        goodToKnow?.description && (
          <HotelDescription
            hotelDescription={goodToKnow.description}
            hotelId={hotelId}
            hotelName={hotelName}
          />
        )
      );
    case 'amenities':
      return (
        <AmenitiesStrip
          amenities={amenities?.contentV2 ?? []}
          goToHotelAmenities={operations.goToHotelAmenities}
        />
      );
    case 'goodToKnow':
      return (
        <GoodToKnowSection
          checkinTime={goodToKnow?.checkinTime}
          checkoutTime={goodToKnow?.checkoutTime}
          hotelPolicies={goodToKnow?.policies}
          goToHotelPolicies={operations.goToHotelPolicies}
        />
      );
    case 'recommendGeneralSimilarHotels':
      return <OtherHotels operations={operations} />;
  }
};

/** What a section shows. `detailsSections` has left out those that would be empty. */
export const SectionContent = memo(DrawnSection);

/**
 * The parts below receive no name, as the switch has already chosen them.
 */
type PartProps = Pick<SectionContentProps, 'operations'>;

/** What guests say, and the way to all of it. */
const useGuestsWords = ({ operations: { goToNewHotelReviews } }: PartProps) => ({
  reviewRatingSummary: useAppSelector(state => state.hotelStatic.hotel.reviewRatingSummary),
  hotelReviews: useAppSelector(state => state.hotelReviews.results),
  goToNewHotelReviews,
});

/**
 * Takes the summary out of the shared props so that it can be checked first; the reviews and the
 * way to them are passed on unchanged. With no summary there is no bar.
 */
const Rating = (props: PartProps) => {
  const { reviewRatingSummary, ...reviews } = useGuestsWords(props);
  return reviewRatingSummary && <ReviewsBar reviewRatingSummary={reviewRatingSummary} {...reviews} />;
};

/**
 * Unlike the bar above, this works without a summary: reviews can be listed for a hotel that has
 * no score, so the summary is handed on even when undefined.
 */
const Reviews = (props: PartProps) => <ReviewPreview {...useGuestsWords(props)} />;

/**
 * The room choice comes from a context, not from the store, so a provider has to stand above this
 * section; without a value nothing is drawn. `operations` is spread last and therefore wins over
 * `choice` wherever both have a prop of the same name.
 */
const AvailableDeals = ({ operations }: PartProps) => {
  const choice = useContext(RoomChoiceContext);
  const hasFilters = useAppSelector(state => Boolean(state.config.HDRoomMappingFiltersEnabled));
  return (
    choice && <AvailableDealsContainer HDRoomMappingFiltersEnabled={hasFilters} {...choice} {...operations} />
  );
};

/**
 * Subscribes to the nearby map, the filters and the search entity on behalf of this one section.
 * The nearby results arrive in a request of their own after the hotel, so the section can be drawn
 * before they are there and is redrawn when they come.
 */
const Location = ({ operations }: PartProps) => {
  const { location, distance } = useAppSelector(state => state.hotelStatic.hotel);
  const { hotelId = '', trafficSource, impressionId } = useAppSelector(state => state.queryParameters);
  const nearbyInfo = useAppSelector(state => state.nearbyMap.results);
  const filters = useAppSelector(queryFilters);
  const entity = useAppSelector(getSearchEntity);
  return (
    location && (
      <LocationSection
        location={location}
        distance={distance}
        nearbyInfo={nearbyInfo}
        filters={filters}
        entity={entity}
        hotelId={hotelId}
        trafficSource={trafficSource}
        impressionId={impressionId}
        goToNearbyMapPlus={operations.goToNearbyMapPlus}
      />
    )
  );
};

/**
 * The tabs come from the selector `getOtherHotels`, so this section is redrawn when its result
 * changes, independently of the hotel's own data.
 */
const OtherHotels = ({ operations }: PartProps) => {
  const tabs = useAppSelector(getOtherHotels);
  return <SimilarHotelsContainer tabs={tabs} goToHotelDetails={operations.goToHotelDetails} />;
};
