/*
 * Shows the blocks that sit among hotel results: quick filters, points of interest, hotels
 * recommended by kind of guest or to everybody, and the loading state. The sample data mixes
 * ordinary entries with long names, missing fields and unknown types to try the layouts. The
 * points of interest reach their card through the test store, whereas filters and hotels are
 * passed as props. The callbacks do nothing, so a press changes no data here.
 */
import { useState } from 'react';
import { Provider } from 'react-redux';
import { PoiRecommendCard } from '@/features/HotelsDirectBooking/scenes/HotelsDayview/components/poiRecommendCard/PoiRecommendCard';
import { QuickFilters } from '@/features/HotelsDirectBooking/scenes/HotelsDayview/components/quickFilters/QuickFilters';
import { LoadingHotels } from '@/features/HotelsDirectBooking/scenes/HotelsDayview/components/recommended/LoadingHotels';
import { RecommendGeneralHotels } from '@/features/HotelsDirectBooking/scenes/HotelsDayview/components/recommended/RecommendGeneralHotels';
import { RecommendGuestHotels } from '@/features/HotelsDirectBooking/scenes/HotelsDayview/components/recommended/RecommendGuestHotels';
import { DISCOUNT_TYPE } from '@/store/constants';
import type { FilterFacet } from '@/store/model/filters';
import type { PoiOption } from '@/store/model/poi';
import type { RecommendedHotel } from '@/store/model/recommendations';
import { createTestStore } from '@/store/testing';
import { type GallerySection, Specimen } from '../Section';

/** The gallery is opened in a browser, whose types the app's code does without. */
declare const location: { origin: string };

const doNothing = () => undefined;

const stars: FilterFacet = {
  type: 'stars',
  values: [
    { id: '5', label: '5', count: 12 },
    { id: '4', label: '4', count: 40 },
    { id: '3', label: '3', count: 61 },
  ],
};
/**
 * The labels are empty, so the bounds are all these values offer for display. The ranges join end
 * to end: 100 closes the first and opens the second, and a null maxPrice leaves the last without
 * an upper limit.
 */
const prices: FilterFacet = {
  type: 'price_buckets',
  values: [
    { id: '0', label: '', count: 14, minPrice: 0, maxPrice: 100 },
    { id: '1', label: '', count: 52, minPrice: 100, maxPrice: 200 },
    { id: '2', label: '', count: 9, minPrice: 200, maxPrice: null },
  ],
};

/**
 * Fills the fields that the samples don't vary with empty strings, so that a full PoiOption comes
 * out.
 */
const point = (id: string, name: string, type: string, icon: string): PoiOption => ({
  id,
  name,
  type,
  icon,
  coordinate: '',
  image_url: '',
  sub_poi_type: '',
});

/**
 * clusterList is a list of clusters, here a single one with four points. The second has a long
 * name; the fourth has a type without an entry in translations and an icon that doesn't exist.
 */
const poiFilter = {
  poiRecommendCardTitle: 'Stay close to what you came for',
  translations: { Sights: 'Sights and museums', Transport: 'Stations and airports' },
  clusterList: [
    [
      point('1', 'Castelo de São Jorge', 'Sights', 'landmark'),
      point('2', 'Museu Nacional do Azulejo e da Cerâmica Portuguesa', 'Sights', 'landmark'),
      point('3', 'Rossio', 'Transport', 'train'),
      point('4', 'A place of no known type', 'Other', 'no such icon'),
    ],
  ],
};

/**
 * rest is spread last and overrides the defaults, even with an explicit undefined: that is how a
 * sample loses its picture or price. The name also serves as hotelId, so names must differ.
 */
const hotel = (name: string, scene: string, rest: Partial<RecommendedHotel>): RecommendedHotel => ({
  hotelId: name,
  name,
  heroImage: `${location.origin}/backend/pictures/${scene}-27544008001_WxH.webp`,
  stars: 4,
  distance: '0.6 km from the centre',
  reviewSummary: {
    value: 4.6,
    formatValue: '4.6',
    description: 'Excellent',
    count: 1204,
    positiveCount: 960,
  },
  price: '€148',
  guestReviewCount: 'Liked by 401 couples',
  ...rest,
});

/**
 * From plain to awkward: the defaults alone; a coupon, where €273 less 15 percent is €232.05,
 * shown as €232; a long name with a long distance in mixed languages and a large total price; and
 * a hotel with nearly everything taken away.
 */
const hotels = [
  hotel('Casa do Miradouro', 'rooftops', {}),
  hotel('Hotel Maré Alta', 'sea', {
    stars: 5,
    price: '€232',
    coupon: {
      discountType: DISCOUNT_TYPE.directDiscount,
      discountPercentage: 15,
      priceWithoutCoupon: '€273',
    },
  }),
  hotel('Grande Hotel dos Descobrimentos e das Índias Orientais', 'tiles', {
    distance: '1,6 km vom Praça dos Restauradores und 800 m vom nächsten Bahnhof entfernt',
    reviewSummary: { value: 4.5, formatValue: '4.5', taImage: true, count: 7, positiveCount: 5 },
    price: 'Rp 12.098.000',
    priceType: 'total',
    cug: { priceWithoutDiscount: 'Rp 13.748.000' },
  }),
  hotel('Pensão Nova', 'street', {
    heroImage: undefined,
    stars: 0,
    distance: '',
    reviewSummary: undefined,
    price: undefined,
    guestReviewCount: undefined,
  }),
];

/**
 * Each tab's list is the same four hotels rotated by its place, so the tabs open on different
 * hotels. For family, place 1, slice(1) gives the second to fourth and slice(0, 1) puts the first
 * at the end; for couple, place 0, the order is unchanged. The types must match those in
 * guestHotelsTabs, where family is the selected one.
 */
const guestHotels = {
  guestHotelsTitle: 'Travellers like you stayed here',
  guestHotelsTabs: [
    { type: 'couple', title: 'Couples', selected: false },
    { type: 'family', title: 'Families', selected: true },
    { type: 'solo', title: 'On your own', selected: false },
    { type: 'business', title: 'Business', selected: false },
  ],
  guestHotelsList: ['couple', 'family', 'solo', 'business'].map((type, place) => ({
    type,
    hotels: [...hotels.slice(place), ...hotels.slice(0, place)],
  })),
};

const Content = () => {
  // Made once by the initialiser and shared by all the specimens below, with poiFilter as its
  // given state.
  const [store] = useState(() => createTestStore({ poiFilter }));
  // The general list repeats the same hotels under five types, so differences come from
  // generalType; 'none' also gets an empty discoverMoreText, to show the block without that text.
  return (
    <Provider store={store}>
      <Specimen name="Quick filters" wide>
        <QuickFilters appliedFilters={{}} availableFilters={[stars, prices]} />
      </Specimen>
      <Specimen name="Points of interest" wide>
        <PoiRecommendCard pageIndex={0} setSelectedSortType={doNothing} />
      </Specimen>
      <Specimen name="Hotels by kind of guest" wide>
        <RecommendGuestHotels
          guestHotels={guestHotels}
          nights={3}
          onPressHotel={doNothing}
          onPressTab={doNothing}
          onClose={doNothing}
        />
      </Specimen>
      {['popular', 'highest', 'recommend', 'booked', 'none'].map(generalType => (
        <Specimen key={generalType} name={`Hotels for everybody: ${generalType}`} wide>
          <RecommendGeneralHotels
            group={{ hotels, hotelsTitle: 'Popular right now' }}
            discoverMoreText={generalType === 'none' ? '' : 'Discover more'}
            generalType={generalType}
            nights={3}
            onPressHotel={doNothing}
            onClose={doNothing}
          />
        </Specimen>
      ))}
      <Specimen name="Hotels loading" wide>
        <LoadingHotels />
      </Specimen>
    </Provider>
  );
};

export const resultsInserts: GallerySection = { title: 'Results inserts', Content };
