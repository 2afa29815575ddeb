/*
 * Draws HotelCard in a series of named states, from a full card with a members' price down to one
 * with no photos or reviews. A few base contents are written out by hand, and the entries of cards
 * reuse them, mostly by spreading one and overriding some fields. Content then wraps one card per
 * entry in a Specimen. The sample data is built once, when the module loads.
 */
import {
  HotelCard,
  type HotelCardContent,
} from '@/features/HotelsDirectBooking/components/hotelCard/HotelCard';
import type { ColorName } from '@/shared/kit/tokens';
import type { HotelRateFeature } from '@/store/model/search';
import { type GallerySection, Specimen } from '../Section';

/**
 * Takes a scene with its number already attached: photosOf('room') asks for 'room-27544008001' and
 * gets ['/backend/pictures/room-27544008001_WxH.webp'].
 */
const photo = (name: string) => `/backend/pictures/${name}_WxH.webp`;
const photosOf = (...scenes: string[]) => scenes.map(scene => photo(`${scene}-27544008001`));

/**
 * The text doubles as the key, so two features with the same text should not go on one card.
 */
const feature = (text: string, color: ColorName = 'colorFern'): HotelRateFeature => ({
  key: text,
  text,
  color,
});
const cancellation = feature('Free cancellation');
const breakfast = feature('Breakfast included');
const onArrival = feature('Pay on arrival', 'colorZephGrayTint02');

/**
 * Spread first in the contents below, so a later field wins, as isWholeStay and searchCompleted do
 * in some cards. Without "as const", 'settled' would widen to string.
 */
const usual = { index: 0, priceStage: 'settled', isWholeStay: false, searchCompleted: true } as const;

const miradouro: HotelCardContent = {
  ...usual,
  hotelId: 'miradouro',
  hotelName: 'Casa do Miradouro',
  stars: 4,
  images: photosOf('rooftops', 'room', 'terrace', 'garden'),
  reviewSummary: {
    value: 4.6,
    formatValue: '4.6',
    description: 'Excellent',
    count: 1204,
    formatCount: '1,204',
  },
  location: '0.6 km from the centre',
  cug: { cugWithoutLabel: 'Members’ price', discount: '−12%', priceWithoutDiscount: '€168' },
  price: '€148',
  rateFeatures: [cancellation, breakfast],
};

const alta: HotelCardContent = {
  ...usual,
  hotelId: 'alta',
  hotelName: 'Hotel Maré Alta',
  stars: 5,
  images: photosOf('sea', 'room', 'terrace', 'garden', 'courtyard'),
  reviewSummary: {
    value: 4.8,
    formatValue: '4.8',
    description: 'Exceptional',
    count: 862,
    formatCount: '862',
  },
  location: '2.4 km from the centre',
  price: '€232',
  rateFeatures: [cancellation, onArrival],
};

const azulejos: HotelCardContent = {
  ...usual,
  hotelId: 'azulejos',
  hotelName: 'Largo dos Azulejos',
  stars: 4,
  images: photosOf('tiles', 'room', 'street'),
  reviewSummary: { value: 4.3, formatValue: '4.3', description: 'Very good', count: 517, formatCount: '517' },
  location: '0.3 km from the centre',
  cug: { cugWithoutLabel: '−9% on mobile', priceWithoutDiscount: '€135' },
  price: '€123',
  rateFeatures: [breakfast],
};

/**
 * The spread is shallow, so reviewSummary is spread again by hand; otherwise the score of 4.6
 * taken from miradouro would be lost.
 */
const wordy: HotelCardContent = {
  ...miradouro,
  hotelId: 'wordy',
  hotelName: 'Grande Hotel dos Descobrimentos e das Índias Orientais',
  stars: 5,
  reviewSummary: { ...miradouro.reviewSummary, description: 'Außergewöhnlich gut', formatCount: '12.045' },
  location: '1,6 km vom Praça dos Restauradores entfernt',
  cug: { cugWithoutLabel: 'Preis für Mitglieder', discount: '−12 %', priceWithoutDiscount: 'Rp 13.748.000' },
  price: 'Rp 12.098.000',
  rateFeatures: [feature('Kostenlose Stornierung'), feature('Frühstück inbegriffen'), onArrival],
};

/**
 * The names are also React keys, so they must differ. Setting price to undefined after the spread
 * is what removes the base's price. The coupon's figures agree with alta's own price: 15% off €273
 * is €232.05, shown as €232. Its end lies 30 × 3,600,000 ms, or 30 hours, after the module loads,
 * so it doesn't go stale between visits.
 */
const cards: [name: string, content: HotelCardContent][] = [
  ['Members’ price', miradouro],
  ['No deal', alta],
  ['One badge', azulejos],
  [
    'Direct discount, put first',
    {
      ...alta,
      isUpSorted: true,
      cheapestOfferPartnerName: 'Staylark',
      coupon: {
        discountType: 2,
        discountPercentage: 15,
        priceWithoutCoupon: '€273',
        expirationDateTime: new Date(Date.now() + 30 * 3_600_000).toISOString(),
      },
    },
  ],
  ['Long texts, whole stay', { ...wordy, isWholeStay: true }],
  ['Long texts, one badge', { ...wordy, cug: { ...wordy.cug, discount: '' } }],
  [
    'Tripadvisor’s score, name below the photos',
    {
      ...azulejos,
      reviewSummary: { ...azulejos.reviewSummary, value: 4.5, formatValue: '4.5', taImage: true },
      isNameBelowPhotos: true,
    },
  ],
  ['Prices loading', { ...miradouro, price: undefined, priceStage: 'loading' }],
  ['No price yet', { ...alta, price: undefined, searchCompleted: false, rateFeatures: [] }],
  ['Sold out, one photo', { ...alta, price: undefined, rateFeatures: [], images: photosOf('courtyard') }],
  ['Hardly anything known', { ...usual, hotelId: 'new', hotelName: 'Pensão Nova', price: '€61', images: [] }],
];

const doNothing = () => undefined;

export const hotelCards: GallerySection = {
  title: 'Hotel cards',
  Content: () => (
    <>
      {cards.map(([name, content]) => (
        <Specimen key={name} name={name} wide>
          <HotelCard {...content} onPress={doNothing} onImageSwipe={doNothing} />
        </Specimen>
      ))}
    </>
  ),
};
