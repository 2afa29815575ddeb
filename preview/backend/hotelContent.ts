/*
 * Builds the content of a hotel's page from a sample hotel. `hotelContent` puts together what the
 * helpers return for their sections, then leaves out fields for a few hotels. Where a helper needs
 * chance, it makes its own generator from a word and the hotel's id, so a further draw in the
 * gallery doesn't shift the ratings or the posts. The request gives the origin for picture
 * addresses and goes into the wording of the review count.
 */
import { omit } from 'es-toolkit/object/omit';
import type { ColorName } from '@/shared/kit/tokens';
import type {
  AmenityGroup,
  GalleryCategory,
  GalleryImage,
  HotelContent,
  HotelDescription,
  HotelPolicy,
  RatingCategory,
} from '@/store/model/hotel';
import { type AmenityEntry, amenitiesOf } from './data/amenities';
import { pictureAddress, type SampleHotel } from './data/hotels';
import { localTexts } from './data/localTexts';
import { brandLogo } from './data/partners';
import { randomFrom } from './data/random';
import { travellerTypes } from './data/reviews';
import type { BackendRequest } from './router';
import { count, scoreInWords } from './wording';

/**
 * An image belongs to a category by carrying its `name`, so the names here and those in
 * `galleryOf` must change together. No image carries 'All'.
 */
const categories: GalleryCategory[] = [
  { name: 'All', displayName: 'All' },
  { name: 'House', displayName: 'The house' },
  { name: 'Rooms', displayName: 'Rooms' },
  { name: 'Traveller', displayName: 'By travellers' },
  { name: 'Video', displayName: 'Videos' },
];

const galleryOf = (hotel: SampleHotel, { origin }: BackendRequest): HotelContent['gallery'] => {
  const random = randomFrom(`gallery ${hotel.id}`);
  // Takes the category first, so that the result can be handed straight to `map`; the index that
  // `map` adds is ignored.
  const imageOf = (category: string) => (picture: string) => ({
    dynamic: pictureAddress(origin, picture),
    thumbnail: pictureAddress(origin, picture, '160x160'),
    uri: pictureAddress(origin, picture, '1200x800'),
    category,
  });
  // Pictures whose names don't start with 'room' count as views of the house. They serve again
  // with a 't' added for travellers, and the first once more with a 'v' for the video.
  const views = hotel.pictures.filter(picture => !picture.startsWith('room'));
  const byTravellers = views.map((picture): GalleryImage => {
    const guest = random.pick(travellerTypes);
    return {
      ...imageOf('Traveller')(`${picture}t`),
      guest_type: guest,
      travel_type_info: travellerNames[guest],
    };
  });
  return {
    images: [
      ...views.map(imageOf('House')),
      ...hotel.rooms.flatMap(({ pictures }) => pictures).map(imageOf('Rooms')),
      ...byTravellers,
      ...views.slice(0, 1).map(picture => imageOf('Video')(`${picture}v`)),
    ],
    categories,
  };
};

/**
 * Typed by `travellerTypes`, so a new type won't compile until it has its words here. `galleryOf`
 * stands above but reads this only when called, after the module has loaded.
 */
export const travellerNames: Record<(typeof travellerTypes)[number], string> = {
  couple: 'Travelled as a couple',
  family: 'Travelled with family',
  solo: 'Travelled alone',
  business: 'Travelled for work',
  group: 'Travelled with friends',
};

/** A third of the houses are much photographed. */
const postsOf = (hotel: SampleHotel, { origin }: BackendRequest): HotelContent['ugc'] => {
  const random = randomFrom(`posts ${hotel.id}`);
  // This draw comes first; a hotel that fails it has no `ugc` at all, not an empty list. The
  // others get a post for each of their first four pictures.
  if (!random.chance(0.35)) return undefined;
  return {
    posts: hotel.pictures.slice(0, 4).map((picture, index) => ({
      icon: random.pick(['instagram', 'twitter']),
      author: random.pick(['marta.on.foot', 'slowmornings', 'two_and_a_map', 'jonas_eats']),
      imageUrl: pictureAddress(origin, `${picture}p`, '400x400'),
      text: `Our days at ${hotel.name}`,
      postUrl: `https://posts.example.com/${hotel.id}/${index + 1}`,
    })),
  };
};

const barColor = (score: number): ColorName => (score >= 4 ? 'colorFern' : 'colorAmber');

/** Only the beginning is read: it tells who rated. Some hotels were rated by nobody in particular. */
const ratingLogos = ['https://www.tripadvisor.com/rating.png', 'https://reviews.example.com/rating.png', ''];

const ratingOf = (hotel: SampleHotel, request: BackendRequest): HotelContent['reviewRatingSummary'] => {
  const { score, scores, reviewCount } = hotel;
  // Without reviews the whole section is left out, whatever `scores` holds.
  if (reviewCount === 0) return undefined;
  const category = (type: keyof typeof scores, name: string): RatingCategory => ({
    type,
    name,
    score: scores[type],
    formatScore: scores[type].toFixed(1),
    color: barColor(scores[type]),
  });
  // `score` is rounded to halves, `formatScore` to tenths: 4.3 doubles to 8.6, rounds to 9 and
  // gives '4.5' beside '4.3', while 4.2 gives '4.0'.
  return {
    score: (Math.round(score * 2) / 2).toFixed(1),
    formatScore: score.toFixed(1),
    scoreDesc: scoreInWords(score),
    scoreLogoImageUrl: randomFrom(`rating ${hotel.id}`).pick(ratingLogos),
    formatCountString: count(reviewCount, request),
    categories: [
      category('location', 'Location'),
      category('cleanliness', 'Cleanliness'),
      category('service', 'Service'),
      category('value', 'Value for money'),
    ],
    highScoreReviews: [
      { type: 'breakfast', icon: 'cafe', text: 'Guests praise the {strong}breakfast{/strong}' },
      { type: 'staff', icon: 'thumbs-up', text: 'Guests praise the {strong}staff{/strong}' },
    ],
  };
};

/** One house in five wrote only in its own language. */
const descriptionOf = (hotel: SampleHotel): HotelDescription => {
  // Each country with a sample hotel needs an entry in `localTexts`; `policiesOf` relies on it
  // too.
  const local = localTexts[hotel.city.countryCode]!;
  // The check for an empty text comes before chance, so a country without a local description
  // keeps to the English one.
  const isLocal = local.description !== '' && randomFrom(`description ${hotel.id}`).chance(0.2);
  return isLocal
    ? { content: local.description, locale: local.locale, needTranslation: true, translated: false }
    : { content: hotel.description, locale: 'en-GB', needTranslation: false, translated: false };
};

/**
 * These keys mark the two policies taken from `localTexts`, the only ones here with
 * `needTranslation`.
 */
export const noticeKey = 'ImportantNoticeFromTheHotel';
export const cityNoticeKey = 'ImportantNoticeAboutTheCity';

const policiesOf = (hotel: SampleHotel): HotelPolicy[] => {
  const { locale, notice, cityNotice } = localTexts[hotel.city.countryCode]!;
  const hasPets = hotel.amenities.includes('PetsAllowed');
  // The same for each hotel but for the pets, the notices and the name of the city. The ages and
  // the €25 for an extra bed are told again in `childrenAndExtraBed`, so change both.
  return [
    {
      key: 'Breakfast',
      type: 'Breakfast',
      icon: 'cafe',
      values: [{ content: 'Served from 7 to 11 in the garden room.' }],
      details: [
        { type: 'What’s served', values: [{ content: 'Bread, fruit, eggs, cheese and strong coffee' }] },
        { type: 'If your rate doesn’t include it', values: [{ content: '€12 a person' }] },
      ],
    },
    {
      key: 'AvailableBeds',
      type: 'Cots and extra beds',
      icon: 'child',
      values: [
        { title: 'Cot, up to 2 years', content: 'One for each room, on request', is_free: true },
        { title: 'Extra bed, from 3 years', content: '€25 a night, on request', is_free: false },
      ],
    },
    {
      key: 'Pets',
      type: 'Pets',
      icon: 'hotels--pets-allowed',
      values: [
        { content: hasPets ? 'Dogs and cats are welcome, at no extra cost.' : 'No pets, except guide dogs.' },
      ],
    },
    {
      key: 'PaymentMethod',
      type: 'Cards',
      icon: 'payment-card',
      values: [
        {
          title: 'The hotel takes',
          content: ['Visa Card', 'Master Card', 'American Express Card', 'Maestro', 'JCB Card'],
        },
      ],
    },
    {
      key: noticeKey,
      type: 'From the hotel',
      icon: 'information-circle',
      values: [{ content: notice }],
      needTranslation: true,
      locale,
      translated: false,
    },
    {
      key: cityNoticeKey,
      type: `About ${hotel.city.name}`,
      values: [{ content: cityNotice }],
      needTranslation: true,
      locale,
      translated: false,
    },
  ];
};

/**
 * The order of these keys becomes the order of the groups, as `Object.entries` keeps it. A new
 * group won't compile until it is named here.
 */
const groupNames: Record<AmenityEntry['group'], string> = {
  Popular: 'Good to have',
  FoodAndDrink: 'Food and drink',
  InTheRooms: 'In the rooms',
  Services: 'Services',
  ExclusiveFacilities: 'To unwind',
  Family: 'For families',
  GettingAround: 'Getting around',
};

/** Too small to search by. */
const inEveryRoom = [
  'Hairdryer',
  'Kettle with tea and coffee',
  'Blackout curtains',
  'Sockets beside the bed',
  'Wardrobe',
  'Soap and shampoo',
  'Slippers',
  'Iron, on request',
  'Extra blankets',
];

const amenityGroupsOf = (hotel: SampleHotel): AmenityGroup[] => {
  const all = amenitiesOf(hotel);
  // Copies the entries into new objects, with `name` as `description`, so adding to `items` later
  // leaves the shared amenities as they were.
  const groupOf = (id: string, category: string, items: AmenityEntry[]): AmenityGroup => ({
    id,
    category,
    items: items.map(({ id: amenity, icon, name }) => ({ id: amenity, icon, description: name })),
  });
  const groups = Object.entries(groupNames).map(([group, name]) =>
    groupOf(
      group,
      name,
      all.filter(amenity => amenity.group === group),
    ),
  );
  const rooms = groups.find(({ id }) => id === 'InTheRooms');
  // Added before empty groups are dropped: a hotel without a single room amenity still shows these
  // nine, which have neither id nor icon.
  rooms?.items?.push(...inEveryRoom.map(description => ({ description })));
  // The first eight amenities appear twice, here and in their own groups, so the order in which
  // `amenitiesOf` returns them decides what is most wanted.
  return [groupOf('PopularAndEssential', 'Most wanted', all.slice(0, 8)), ...groups].filter(
    ({ items = [] }) => items.length > 0,
  );
};

const childrenAndExtraBed: HotelContent['childrenAndExtraBed'] = {
  title: 'Children and extra beds',
  content: [
    {
      key: 'ChildrenAndAvailableBeds',
      title: 'Children',
      values: [
        { title: 'Up to 2 years', content: 'Free in a cot' },
        { title: '3 to 11 years', content: 'Free in their parents’ bed, €25 a night in an extra bed' },
        { content: 'From 12 years on, guests count as adults.' },
      ],
    },
    {
      key: 'HotelRemarks',
      title: 'Good to know',
      values: [{ content: 'Ask for a cot or an extra bed when you book: there are only a few.' }],
    },
  ],
};

/** What some hotels don't tell, by the end of their ids, so that each can be opened at will. */
const untold: Record<string, (keyof HotelContent)[]> = {
  '029': ['gallery'],
  '030': ['location', 'distance'],
};

export const hotelContent = (hotel: SampleHotel, distance: string, request: BackendRequest): HotelContent => {
  const { city, latitude, longitude } = hotel;
  const content: HotelContent = {
    general: { name: hotel.name, stars: hotel.stars, brandLogo: brandLogo(request.origin, hotel.chain) },
    location: {
      address: hotel.address,
      shortAddress: `${hotel.district.name}, ${city.name}`,
      coordinates: { latitude, longitude },
      rawAddress: { cityId: city.id, city: city.name, adm1: city.name, nation: city.country },
    },
    distance,
    gallery: galleryOf(hotel, request),
    reviewRatingSummary: ratingOf(hotel, request),
    ugc: postsOf(hotel, request),
    goodToKnow: {
      description: {
        ...descriptionOf(hotel),
        image: pictureAddress(request.origin, hotel.pictures[0]!, '720x480'),
      },
      checkinTime: { title: 'Check-in', time: 'from 15:00' },
      checkoutTime: { title: 'Check-out', time: 'until 11:00' },
      policies: { title: 'House rules', content: policiesOf(hotel) },
    },
    amenities: { contentV2: amenityGroupsOf(hotel) },
    childrenAndExtraBed,
  };
  // The last three characters decide: an id ending in 029 comes without a gallery, one ending in
  // 030 without location and distance. For the rest nothing is omitted.
  return omit(content, untold[hotel.id.slice(-3)] ?? []);
};
