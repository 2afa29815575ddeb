/*
 * Pins down which sections `detailsSections` lists for given contents, in what order, and with
 * which titles, badges, anchors and dividers. Each test passes just the contents it cares about
 * through `sectionsOf`, which fills in the rest, and then reduces the sections to the one or two
 * fields under test.
 */
import type { Prices } from '@/store/model/prices';
import { type DetailsContents, detailsSections } from './detailsSections';

/**
 * The defaults describe a hotel about which nothing is known yet; whatever a test passes replaces
 * a default as a whole, without merging into it.
 */
const sectionsOf = (contents: Partial<DetailsContents>) =>
  detailsSections({ hotel: {}, prices: {}, hotelReviews: {}, hasOtherHotels: false, ...contents });

/**
 * The two offers differ in `funnelType` alone, the field that decides whether there are deals to
 * book here.
 */
const partnerOffer = { partnerId: 'p', partnerName: 'Partner', funnelType: 'meta' } as const;
const ownOffer = { ...partnerOffer, funnelType: 'dbook' } as const;

// Expected strings read `name:anchors`, with several anchors joined by commas. Every case with
// deals must have exactly one section holding the `seeRates` anchor, so that scrolling there has a
// single target. `metaInfo: null` means no partner offers, whereas leaving it out, as in the first
// case, still keeps the place for them.
test.each<[string, Prices, string]>([
  ['none yet', {}, 'seeRates:seeRates'],
  [
    'of partners only',
    { metaInfo: {}, cheapestPrice: { price: '£90' }, otaRates: [partnerOffer] },
    'seeRates:seeRates',
  ],
  [
    'of both, the best with a partner',
    { metaInfo: {}, cheapestPrice: { price: '£90', funnelType: 'meta' }, otaRates: [partnerOffer, ownOffer] },
    'seeRates:seeRates availableDeals:availableDeals',
  ],
  [
    'of both, the best here',
    { metaInfo: {}, cheapestPrice: { price: '£90', funnelType: 'dbook' }, otaRates: [ownOffer] },
    'seeRates: availableDeals:availableDeals,seeRates',
  ],
  [
    'only here',
    { metaInfo: null, cheapestPrice: { price: '£90', funnelType: 'dbook' }, otaRates: [ownOffer] },
    'availableDeals:availableDeals,seeRates',
  ],
  ['only here, but nothing is left', { metaInfo: null, otaRates: [ownOffer] }, 'ratesUnavailable:'],
])('prices %s', (_, prices, expected) => {
  // Skips the title box, which comes first whatever the prices are. With no hotel data, only the
  // price sections remain.
  const [, ...sections] = sectionsOf({ prices });
  expect(sections.map(({ name, anchors }) => `${name}:${anchors}`).join(' ')).toBe(expected);
});

test('rooms have a heading only beside partners’ offers', () => {
  const prices = { cheapestPrice: { price: '£90' }, otaRates: [ownOffer] };
  const titles = (metaInfo: Prices['metaInfo']) =>
    sectionsOf({ prices: { ...prices, metaInfo } }).find(({ name }) => name === 'availableDeals')?.title;
  expect([titles({}), titles(null)]).toEqual(['hdb_label_bookOnQuorvel', undefined]);
});

// Every field is present but holds nothing worth showing. The check-in time alone isn't enough for
// `goodToKnow`, which needs both times or some policies.
test('a hotel that says nothing has its name and its prices', () => {
  const hotel = {
    location: { rawAddress: {} },
    reviewRatingSummary: { formatScore: '' },
    ugc: { posts: [] },
    amenities: { contentV2: [] },
    goodToKnow: { description: {}, checkinTime: { title: 'From', time: '15:00' }, policies: { content: [] } },
  };
  expect(sectionsOf({ hotel }).map(({ name }) => name)).toEqual(['titleBox', 'seeRates']);
});

// An address is enough for both `menuAddress` and `location`. The score of 0 adds no rating
// sections and no badge.
test('a score of 0 is none', () => {
  const sections = sectionsOf({
    hotel: { location: { address: 'Rua 1' }, reviewRatingSummary: { score: '0.0', formatScore: '0,0' } },
  });
  expect(sections.map(({ name, badge }) => [name, badge])).toEqual([
    ['titleBox', undefined],
    ['menuAddress', undefined],
    ['seeRates', undefined],
    ['location', undefined],
  ]);
});

// `lineInTheDark` appears where card and page background meet: around `availableDeals` and before
// the similar hotels. The title box and the last section have no line.
test('a hotel that says everything, from top to bottom', () => {
  const sections = sectionsOf({
    hotel: {
      location: { address: 'Rua 1' },
      reviewRatingSummary: { score: '4.5', formatScore: '4.5' },
      ugc: { posts: [{ icon: 'twitter', author: 'A', imageUrl: '', postUrl: '' }] },
      amenities: { contentV2: [{ id: 'a' }] },
      goodToKnow: { description: { content: 'Nice' }, policies: { content: [{ key: 'k', type: 't' }] } },
    },
    hotelReviews: { reviews: [{ reviewId: '1' }] },
    prices: { metaInfo: {}, cheapestPrice: { price: '£90' }, otaRates: [ownOffer] },
    hasOtherHotels: true,
  });
  expect(sections.map(({ name, divider }) => `${name} ${divider}`)).toEqual([
    'titleBox none',
    'reviewsBar line',
    'menuAddress line',
    'seeRates lineInTheDark',
    'availableDeals lineInTheDark',
    'hotelRating line',
    'reviews line',
    'socialScrapbook line',
    'location line',
    'description line',
    'amenities line',
    'goodToKnow lineInTheDark',
    'recommendGeneralSimilarHotels none',
  ]);
});

test.each([
  ['5.0', 'hdb_hotels_details_exceptional_location'],
  ['4.5', 'hdb_hotels_details_excellent_location'],
  ['4.49', 'hdb_hotels_detail_good_location'],
  ['3.9', 'HOTELS_LABEL_DETAIL_Section_Location'],
  ['new', 'HOTELS_LABEL_DETAIL_Section_Location'],
  [undefined, undefined],
])('the place of a hotel rated %s', (score, title) => {
  const reviewRatingSummary = score === undefined ? undefined : { score };
  const sections = sectionsOf({ hotel: { location: { address: 'Rua 1' }, reviewRatingSummary } });
  expect(sections.find(({ name }) => name === 'location')?.title).toBe(title);
});
