/*
 * Serves guest reviews with their filters, counts helpful votes, and supplies translations of
 * reviews, descriptions and notices. Reviews are split between two partners: those of the first
 * open the unfiltered list, and those of the second can be filtered and sorted. The list and the
 * translation of a review build their replies with the same function, so the app gets one shape
 * from both. Ids tie the routes together: a partner review id holds the hotel's id, from which the
 * others find the review again. Nothing is stored between requests.
 */
import { partition } from 'es-toolkit/array';
import type { IconName } from '@/shared/kit/LmrIcon';
import type {
  AppliedReviewFilter,
  DescriptionTranslation,
  PolicyTranslation,
  Review,
  ReviewFilterGroup,
  ReviewsResults,
} from '@/store/model/reviews';
import { hotelById, pictureAddress, type SampleHotel } from '../data/hotels';
import { localTexts } from '../data/localTexts';
import { reviewsInEnglish, reviewsOf, type SampleReview, travellerTypes } from '../data/reviews';
import { cityNoticeKey, noticeKey, travellerNames } from '../hotelContent';
import { type BackendRequest, get } from '../router';
import { filtersOf } from '../search/criteria';
import { count, numbered, scoreInWords } from '../wording';
import { unknownHotel } from './hotels';

/** The app knows two partners of reviews. Those of the first come whole with the first page, under its own logo. */
const reviewPartners = ['h_vs', 'd_ct'] as const;
/**
 * One partner id maps to the first entry and every other id to the second, so a new sample partner
 * would join the second without any change here.
 */
const partnerOf = ({ partnerId }: SampleReview) => reviewPartners[partnerId === 'm_rw' ? 0 : 1];

const countries: Record<string, string> = {
  GB: 'United Kingdom',
  DE: 'Germany',
  PT: 'Portugal',
  FR: 'France',
  US: 'United States',
  JP: 'Japan',
  ES: 'Spain',
  NL: 'Netherlands',
};

/** How the back end names a kind of traveller, with the icon that it gives them. */
const authors: Record<(typeof travellerTypes)[number], { userType: string; userIcon: IconName }> = {
  couple: { userType: 'Couple', userIcon: 'toilets' },
  family: { userType: 'Family', userIcon: 'family' },
  solo: { userType: 'Solo traveller', userIcon: 'account' },
  business: { userType: 'Business traveller', userIcon: 'business' },
  group: { userType: 'Group traveller', userIcon: 'account' },
};

/**
 * Compares languages without their regions: en-GB and en-US both give en, so a British review
 * needs no translation for an American reader.
 */
const languageOf = (locale: string) => locale.split('-')[0]!;

/**
 * The texts stay in the traveller's language, and isNeedMachineTranslation tells the app whether
 * that differs from the reader's. A country code outside the table leaves the country's name
 * undefined. The hotel's reply appears only if the sample has an answer, and it borrows the
 * review's date.
 */
const reviewOf = (review: SampleReview, hotel: SampleHotel, { locale, origin }: BackendRequest): Review => ({
  hotelId: hotel.id,
  reviewId: review.id,
  partnerReviewId: `p-${review.id}`,
  partner: partnerOf(review),
  link: `https://partner.example.com/reviews/${hotel.id}`,
  locale: review.locale,
  ...authors[review.travellerType],
  userLocation: countries[review.countryCode],
  countryName: countries[review.countryCode],
  countryImage: `${origin}/pictures/flag-${review.countryCode}_60x40.png`,
  tripType: travellerNames[review.travellerType],
  checkinDate: review.date,
  checkinDateDesc: 'Stayed in',
  rating: review.score,
  formatRating: review.score.toFixed(1),
  totalRating: 5,
  scoreDesc: scoreInWords(review.score),
  isShowMachineTranslation: false,
  isNeedMachineTranslation: languageOf(review.locale) !== languageOf(locale),
  likeNum: review.helpfulCount,
  review: {
    title: review.title,
    text: review.text,
    commentDate: review.date,
    commentDateDesc: 'Written on',
    images: review.pictures.map(picture => ({ url: pictureAddress(origin, picture), type: 'Photo' })),
  },
  reply: review.answer
    ? {
        title: `${hotel.name} answers`,
        text: review.answer,
        commentDate: review.date,
        // Whoever got pictures answers with some.
        images: review.pictures.map((_, index) => ({
          url: pictureAddress(origin, hotel.pictures.at(-1 - index)!),
          type: 'Photo',
        })),
      }
    : undefined,
});

/**
 * The ids are what the app sends back as a filter, and holds decides both the count beside a tag
 * and which reviews the tag lets through, so the two agree.
 */
const tags = [
  { id: '1', label: 'With photos', holds: ({ pictures }: SampleReview) => pictures.length > 0 },
  {
    id: '2',
    label: 'Breakfast',
    // The samples are written in several languages, so the patterns list words from more than one.
    // They look at the text, not the title, and ignore case.
    holds: ({ text }: SampleReview) => /breakfast|frühstück|déjeuner|bread/i.test(text),
  },
  { id: '3', label: 'Quiet', holds: ({ text }: SampleReview) => /quiet|ruhig|calme/i.test(text) },
  { id: '4', label: 'Staff', holds: ({ text }: SampleReview) => /they|staff|personal|equipa/i.test(text) },
  {
    id: '5',
    label: 'Room',
    holds: ({ text }: SampleReview) => /room|zimmer|quarto|chambre|habitación/i.test(text),
  },
];

/**
 * Reviews are sorted by falling rank, which is why the lowest rating needs a minus: a score of 2
 * becomes -2 and comes before a 5, which becomes -5.
 */
const sorts: Record<string, { label: string; rank: (review: SampleReview) => number }> = {
  newest: { label: 'Newest first', rank: ({ date }) => Date.parse(date) },
  highest: { label: 'Highest rating first', rank: ({ score }) => score },
  lowest: { label: 'Lowest rating first', rank: ({ score }) => -score },
  helpful: { label: 'Most helpful first', rank: ({ helpfulCount }) => helpfulCount },
};

const guestNames: Record<(typeof travellerTypes)[number], string> = {
  couple: 'Couples',
  family: 'Families',
  solo: 'Solo travellers',
  business: 'Business',
  group: 'Groups',
};

const languageNames = new Intl.DisplayNames('en', { type: 'language' });

const optionOf = (id: string, label: string, amount: number) => ({ id, title: label, label, count: amount });

/**
 * The counts come from the reviews passed in, before any filter is applied, so choosing one option
 * doesn't change the numbers beside the others. Languages are listed as they first occur in the
 * reviews, and the sort options all show the full number because sorting hides nothing.
 */
const filterGroups = (reviews: SampleReview[]): ReviewFilterGroup[] => {
  const counted = (matches: (review: SampleReview) => boolean) => reviews.filter(matches).length;
  const languages = [...new Set(reviews.map(({ locale }) => languageOf(locale)))];
  return [
    {
      type: 'guest_type',
      title: 'Who travelled',
      values: [
        optionOf('all', 'All travellers', reviews.length),
        ...travellerTypes.map(type =>
          optionOf(
            type,
            guestNames[type],
            counted(({ travellerType }) => travellerType === type),
          ),
        ),
      ],
    },
    {
      type: 'filter_locale',
      title: 'Language',
      values: [
        optionOf('all', 'All languages', reviews.length),
        ...languages.map(language =>
          optionOf(
            language,
            languageNames.of(language) ?? language,
            counted(({ locale }) => languageOf(locale) === language),
          ),
        ),
      ],
    },
    {
      type: 'sort',
      title: 'Sort by',
      values: Object.entries(sorts).map(([id, { label }]) => optionOf(id, label, reviews.length)),
    },
    {
      type: 'tags',
      title: 'Mentioned',
      values: tags.map(({ id, label, holds }) => optionOf(id, label, counted(holds))),
    },
  ];
};

/**
 * Looks at the first id alone, so a filter has one value at a time. No id, the value all, an
 * unknown tag and an unknown type such as sort let every review through. The image type shares the
 * ids of the tags.
 */
const meets = (review: SampleReview, { type, ids: [id] }: AppliedReviewFilter) => {
  if (!id || id === 'all') return true;
  if (type === 'guest_type') return review.travellerType === id;
  if (type === 'filter_locale') return languageOf(review.locale) === id;
  if (type === 'tags' || type === 'image') return tags.find(tag => tag.id === id)?.holds(review) ?? true;
  return true;
};

const perPage = 10;
const mostOfFirstPartner = 4;

export const routes = [
  get('/reviews/helpful', ({ query }) => {
    // The id p-123-2 gives hotel 123 and the second review, which is at index 1. If the id doesn't
    // fit the pattern, the index becomes NaN and no review is found.
    const [, hotelId = '', index] = query.get('partnerReviewId')?.match(/^p-(\d+)-(\d+)$/) ?? [];
    const hotel = hotelById(hotelId);
    const review = hotel && reviewsOf(hotel)[Number(index) - 1];
    // The vote is added to the sample's count for this reply alone. Without an operationType, null
    // turns into 0 and the count stays as it was.
    return review
      ? { body: String(review.helpfulCount + Number(query.get('operationType'))) }
      : { body: { error: 'There is no such review' } };
  }),

  get('/reviews/:hotelId', request => {
    const hotel = hotelById(request.params.hotelId!);
    if (!hotel) return unknownHotel;
    const [ofFirstPartner, ofSecondPartner] = partition(
      reviewsOf(hotel),
      review => partnerOf(review) === reviewPartners[0],
    );
    const filters = filtersOf(request.query);
    // Choosing a sort order counts as a filter too, so the first partner's reviews disappear then
    // as well.
    const isFiltered = filters.some(({ ids }) => ids.length > 0);
    // An absent or unknown sort gives no rank, and the reviews keep the order of the samples.
    const rank = sorts[filters.find(({ type }) => type === 'sort')?.ids[0] ?? '']?.rank;

    const first = isFiltered ? [] : ofFirstPartner.slice(0, mostOfFirstPartner);
    const matching = ofSecondPartner.filter(review => filters.every(filter => meets(review, filter)));
    // Sorts a copy, so the filtered list keeps its order.
    const others = rank ? matching.toSorted((one, other) => rank(other) - rank(one)) : matching;
    const listed = [...first, ...others];
    const offset = Number(request.query.get('offset')) || 0;
    // The offset counts through both partners together. With 4 reviews of the first and 12 of the
    // second, 16 are listed: the first page has 4 + 6, and at offset 10 the end is 20, which is
    // past 16 and completes the list.
    const end = offset + perPage;
    // The filters are counted over the second partner's reviews, as no others can be filtered. The
    // link to all reviews shows the hotel's own review count, which need not equal the number
    // listed here.
    const body: ReviewsResults = {
      reviews: listed.slice(offset, end).map(review => reviewOf(review, hotel, request)),
      filters: filterGroups(ofSecondPartner),
      title: 'Guest reviews',
      pageTitle: 'Guest reviews',
      cta: `See all ${count(hotel.reviewCount, request)} reviews`,
      searchStatus: {
        completed: end >= listed.length,
        total: listed.length,
        totalDesc: numbered(listed.length, 'review'),
        reviewPartner: reviewPartners
          .filter(partner => listed.some(review => partnerOf(review) === partner))
          .map(partnerId => ({ partnerId })),
      },
    };
    return { body };
  }),

  /** Into English, whatever was asked for: the sample texts know no other translation. */
  get('/translations/:partnerReviewId/:partner/:targetLocale/:sourceLocale', request => {
    const { partnerReviewId = '', targetLocale } = request.params;
    // The hotel's id is the middle part of an id like p-123-2. The review is then found by
    // comparing the whole id.
    const hotel = hotelById(partnerReviewId.split('-')[1] ?? '');
    const review = hotel && reviewsOf(hotel).find(({ id }) => `p-${id}` === partnerReviewId);
    if (!review) return { status: 404, body: { error: 'There is no such review' } };
    const original = reviewOf(review, hotel, request);
    // The English texts are looked up by the original title and laid over the original review, so
    // dates and pictures stay. A title without an entry leaves the texts as they were.
    const body: Review = {
      ...original,
      locale: targetLocale,
      isShowMachineTranslation: true,
      review: { ...original.review, ...reviewsInEnglish[review.title] },
    };
    return { body };
  }),

  get('/translations/description', ({ query }) => {
    const hotel = hotelById(query.get('entityId') ?? '');
    if (!hotel) return unknownHotel;
    const body: DescriptionTranslation = { content: hotel.description, translated: true };
    return { body };
  }),

  get('/policyTranslation', ({ query }) => {
    const hotel = hotelById(query.get('hotelId') ?? '');
    if (!hotel) return unknownHotel;
    // Each country that has a sample city needs an entry in the local texts, or this line throws.
    const { noticeInEnglish, cityNoticeInEnglish } = localTexts[hotel.city.countryCode]!;
    const key = query.get('policyType') ?? noticeKey;
    // The key goes back as it came. Any key other than the city's gets the hotel's notice.
    const body: PolicyTranslation = {
      translated: true,
      key,
      values: [{ content: key === cityNoticeKey ? cityNoticeInEnglish : noticeInEnglish }],
    };
    return { body };
  }),
];
