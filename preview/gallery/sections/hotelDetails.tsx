/*
 * Shows parts of the hotel details page with fixed sample data: filter chips, a notice in two
 * versions, review bars and a social post. The chips keep their filters in local state, so
 * pressing them can reorder them. The notice opens through Opener, which hands it an open flag and
 * a close function. The other callbacks lead to doNothing, so nothing leaves the gallery.
 */
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { RoomFilterChips } from '@/features/HotelsDirectBooking/components/rates/RoomFilterChips';
import { MetaPriceConsistencyModal } from '@/features/HotelsDirectBooking/scenes/HotelOverallDetails/components/MetaPriceConsistencyModal/MetaPriceConsistencyModal';
import { ReviewsBar } from '@/features/HotelsDirectBooking/scenes/HotelOverallDetails/components/reviewsBar/ReviewsBar';
import { SocialScrapbook } from '@/features/HotelsDirectBooking/scenes/HotelOverallDetails/components/SocialScrapbook';
import { sortFilters } from '@/features/HotelsDirectBooking/scenes/HotelOverallDetails/rooms/roomFilters';
import { tokens } from '@/shared/kit/tokens';
import type { ReviewRatingSummary } from '@/store/model/hotel';
import { Opener } from '../Opener';
import { type GallerySection, Specimen } from '../Section';

const doNothing = () => undefined;

const filter = (key: string, filterName: string) => ({ key, filterName, selected: false });
/**
 * Only the bedType filter carries bedTypes; the others are plain filters that start unselected.
 */
const roomFilters = [
  filter('mealPlan', 'Breakfast'),
  filter('cancellation', 'Free cancellation'),
  { ...filter('bedType', 'Beds'), bedTypes: [{ title: '1 king bed', value: 'king' }] },
  filter('payment', 'Pay at the hotel'),
];

const Chips = ({ bedTypeSelectedString }: Partial<ComponentProps<typeof RoomFilterChips>>) => {
  // Each row starts from its own copies of the filters, made once on its first render, so the two
  // rows share neither state nor filter objects. The copies are shallow: the bedTypes array is
  // still the same one in both. A press passes the current filters and the pressed place to
  // sortFilters, and whatever comes back becomes the new state.
  const [filters, setFilters] = useState(() => roomFilters.map(each => ({ ...each })));
  return (
    <View style={{ padding: tokens.spacingBase }}>
      <RoomFilterChips
        roomFilters={filters}
        bedTypeSelectedString={bedTypeSelectedString}
        sortFilter={place => setFilters(sortFilters(filters, place))}
        openRoomTypeBottomSheet={doNothing}
      />
    </View>
  );
};

/**
 * One flag picks both the opener's title and the modal's version, so the two can't drift apart.
 */
const Notice = ({ isDisclaimer }: { isDisclaimer: boolean }) => (
  <Opener title={isDisclaimer ? 'How offers are ranked' : 'Why prices can differ'}>
    {(isOpen, close) => (
      <MetaPriceConsistencyModal
        isVisible={isOpen}
        newLegalDisclaimerEnable={isDisclaimer}
        closeMetaPriceConsistencyModal={close}
        linkToHowQuorvelWorks={doNothing}
      />
    )}
  </Opener>
);

const rating: ReviewRatingSummary = {
  score: '4.5',
  formatScore: '4.6',
  scoreDesc: 'Excellent',
  formatCountString: '1,204',
  categories: [{ type: 'location', name: 'Location', score: 4.8, formatScore: '4.8' }],
};

/**
 * The third element is either an empty array or left out. In the last entry it is left out, so
 * ReviewsBar gets a hotelReviews object whose reviews is undefined. The names serve as React keys
 * and must stay distinct.
 */
const bars: [name: string, summary: ReviewRatingSummary, reviews?: []][] = [
  ['ReviewsBar in words', rating, []],
  ['ReviewsBar with a provider', { ...rating, scoreLogoImageUrl: 'https://example.com', categories: [] }, []],
  ['ReviewsBar that leads nowhere', { ...rating, scoreDesc: 'Einer der besten am Ort', categories: [] }],
];

const post = {
  icon: 'unheard-of',
  author: 'somebody.with.a.rather.long.name',
  imageUrl: '',
  postUrl: 'https://example.com',
};

export const hotelDetails: GallerySection = {
  title: 'Hotel details',
  // The cast lets an object with nothing but reviews pass as hotelReviews. The type checker
  // therefore won't warn here if ReviewsBar comes to need another field of it.
  Content: () => (
    <>
      <Specimen name="RoomFilterChips" wide>
        <Chips />
        <Chips bedTypeSelectedString="1 king bed, 2 single beds" />
      </Specimen>
      <Specimen name="MetaPriceConsistencyModal">
        <Notice isDisclaimer={false} />
        <Notice isDisclaimer />
      </Specimen>
      {bars.map(([name, reviewRatingSummary, reviews]) => (
        <Specimen key={name} name={name} stacked>
          <ReviewsBar
            reviewRatingSummary={reviewRatingSummary}
            hotelReviews={{ reviews } as ComponentProps<typeof ReviewsBar>['hotelReviews']}
            goToNewHotelReviews={doNothing}
          />
        </Specimen>
      ))}
      <Specimen name="SocialScrapbook with one post" stacked>
        <SocialScrapbook posts={[post]} />
      </Specimen>
    </>
  ),
};
