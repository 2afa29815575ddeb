/*
 * Turns the sample offers of one hotel into the shapes the app reads: room types that hold rate
 * groups that hold rates, and a flat rate item for a single offer. On the first path offers are
 * split by room, then by shared terms, and then built one by one into rates; the flat item is
 * built apart, but takes its deals and selling points from the same helpers. Nothing is kept
 * between calls: hotel, stay, request and night type travel in the context. The offers aren't
 * sorted here, so whoever calls must pass them in the order they should stand.
 */
import { groupBy } from 'es-toolkit/array';
import type { IconName } from '@/shared/kit/LmrIcon';
import type { ColorName } from '@/shared/kit/tokens';
import type { NightType } from '@/store/model/filters';
import type {
  BaselineDelta,
  Rate,
  RateFeature,
  RateGroup,
  RateItem,
  RoomPhoto,
  RoomType,
} from '@/store/model/prices';
import { pictureAddress, type SampleRoom } from './data/hotels';
import { exchange, extraBedsOf, guestsOf, nightsOf, type SampleOffer, type SampleStay } from './data/offers';
import { partnerLogo } from './data/partners';
import { dateAfter, today } from './dates';
import { couponOf, cugOf } from './deals';
import { priceOfRate, type RateContext } from './ratePrice';
import { dateInWords, dayInWords, money, numbered, numberInWords } from './wording';

/** What the traveller compares: a night or the whole stay. */
export const amountOf = ({ total, perNight }: SampleOffer, nightType: NightType) =>
  nightType === 'total' ? total : perNight;

const good: ColorName = 'colorFern';

/** A good term is pointed out in colour; `value` is what the room filters compare. */
const feature = (
  key: string,
  icon: IconName,
  title: string,
  isGood: boolean,
  descriptions: RateFeature['descriptions'] = [],
  value = title,
): RateFeature => ({
  key,
  icon,
  title,
  value,
  baselineDelta: isGood ? 'positive' : 'neutral',
  color: isGood ? good : undefined,
  descriptions,
});

/** Two days before the stay. Where that is past, today; but never after the arrival. */
const lastFreeDay = ({ stay }: RateContext) =>
  [dateAfter(stay.checkin, -2), today(), stay.checkin].sort()[1]!;

/**
 * Both forms carry exactly one description, since `rateOf` takes the first one as the rate's
 * cancellation policy. The key must be the same in both as well, or that lookup finds nothing.
 */
export const cancellationFeature = (offer: SampleOffer, context: RateContext) => {
  // The middle of three sorted dates. For a check-in on the 10th the candidates are the 8th, today
  // and the 10th: when today is the 1st the deadline is the 8th, when today is the 9th it is the
  // 9th.
  const deadline = dateInWords(lastFreeDay(context), context.request.locale);
  return offer.freeCancellation
    ? feature('cancellationPolicy', 'tick-circle', 'Free cancellation', true, [
        { text: `Cancel until ${deadline} and pay nothing. After that the first night is charged.` },
      ])
    : feature('cancellationPolicy', 'close-circle', 'Non-refundable', false, [
        { text: 'If you cancel or don’t arrive, the whole stay is charged.' },
      ]);
};

export const breakfastFor = (stay: SampleStay) => `Breakfast for ${numberInWords(guestsOf(stay))}`;

/** The checkout takes as many names as `value` says. */
const occupancyFeature = (room: SampleRoom, stay: SampleStay) => {
  // Beds are counted per room, but the extra beds are added once for the whole stay: a room that
  // sleeps 2, booked 3 times with 1 extra bed, gives 2 × 3 + 1 = 7, worded "Sleeps 7 in 3 rooms".
  const places = room.sleeps * stay.rooms + extraBedsOf(room, stay);
  const title = `Sleeps ${places}${stay.rooms > 1 ? ` in ${stay.rooms} rooms` : ''}`;
  // The bare number goes in as `value`, because the title with its words could not be read as a
  // count. The empty list is there only to reach that last parameter.
  return feature('maxOccupancy', 'family', title, false, [], String(places));
};

/** Missing where the rooms' own beds are enough. */
export const extraBedIn = (room: SampleRoom, stay: SampleStay) => {
  // Zero gives undefined rather than "0 extra beds", so the rate's `extraBed` stays without a
  // value.
  const extraBeds = extraBedsOf(room, stay);
  return extraBeds > 0 ? `${numbered(extraBeds, 'extra bed')} included` : undefined;
};

/**
 * The order matters: `rateOf` takes the first four as the brief features, which are bed, meals,
 * cancellation and payment. A feature put in before them pushes one of these out of the short
 * list.
 */
const featuresOf = (offer: SampleOffer, context: RateContext): RateFeature[] => {
  const { room, breakfastIncluded, payOnArrival } = offer;
  const { stay } = context;
  const breakfast = breakfastFor(stay);
  // Breakfast follows a night, so the dates begin the day after check-in. Three nights from the
  // 10th give the 11th, 12th and 13th, the last being the day of departure.
  const dates = Array.from({ length: nightsOf(stay) }, (_, index) => dateAfter(stay.checkin, index + 1));
  return [
    feature('bedType', 'hotels', room.beds, false),
    breakfastIncluded
      ? feature(
          'mealPlan',
          'cafe',
          breakfast,
          true,
          dates.map(date => ({ date, text: breakfast })),
        )
      : feature('mealPlan', 'breakfast-cross', 'Room only', false),
    cancellationFeature(offer, context),
    payOnArrival
      ? feature('paymentPolicy', 'wallet', 'Pay on arrival', true)
      : feature('paymentPolicy', 'payment-card', 'Paid when you book', false),
    occupancyFeature(room, stay),
    feature('confirmationType', 'lightning', 'Confirmed at once', false, [
      { text: '{Partner} confirms your booking while you wait.' },
    ]),
    feature('smoking', 'hotels--smoking', 'Non-smoking', false),
    feature('windows', 'window', 'With a window', false),
  ];
};

/**
 * Every photo is credited to the partner that is passed in. A rate names its own partner, while a
 * group or a room names that of its first offer.
 */
const photosOf = (room: SampleRoom, partner: string, { request }: RateContext): RoomPhoto[] =>
  room.pictures.map(picture => ({
    url: pictureAddress(request.origin, picture, '1200x800'),
    fromPartner: partner,
  }));

/**
 * The good terms that the offer really has, under the same keys as in `featuresOf`. An offer with
 * none of the three gives an empty list, which callers have to expect.
 */
export const attributesOf = (offer: SampleOffer) =>
  [
    { key: 'mealPlan', title: 'Breakfast included', holds: offer.breakfastIncluded },
    { key: 'cancellationPolicy', title: 'Free cancellation', holds: offer.freeCancellation },
    { key: 'paymentPolicy', title: 'Pay on arrival', holds: offer.payOnArrival },
  ].flatMap(({ key, title, holds }) =>
    holds ? [{ key, value: title, title, baselineDelta: 'positive' satisfies BaselineDelta }] : [],
  );

/**
 * May be empty. `rateItemOf` then falls back to a text of its own, and the sticky summary of a
 * rate is left with the room's name alone.
 */
const sellingPoints = (offer: SampleOffer) => attributesOf(offer).map(({ title }) => title);

/**
 * Added only when the room's price factor is above 1.3, not at 1.3 itself. With breakfast such a
 * room lists 14 inclusions: two that every offer has, breakfast, and these eleven.
 */
const many = [
  'Bathrobe and slippers',
  'Bottled water each day',
  'Coffee machine',
  'Evening turndown',
  'Fruit on arrival',
  'Gym',
  'Late check-out until 2 p.m.',
  'Luggage storage',
  'Newspaper',
  'Sauna',
  'Shoe shine',
];

/** The best rooms come with more than a list shows at first. */
const inclusionsOf = ({ room, breakfastIncluded }: SampleOffer) => [
  'Wifi',
  'Taxes and fees',
  ...(breakfastIncluded ? ['Breakfast'] : []),
  ...(room.priceFactor > 1.3 ? many : []),
];

/** What only some rates have, spread so that a hotel with several partners shows most of it. */
const extrasOf = (offer: SampleOffer, { hotel, stay, request }: RateContext): Partial<Rate> => {
  // Terms that don't hold spread `false`, which adds no key at all; only `extraBed` is there in
  // any case, perhaps undefined. The deposit is the price of one night, whatever the length of the
  // stay. `rateOf` spreads the result over the fields it has already set, so a key of the same
  // name here would replace them.
  const { partner, room, breakfastIncluded, freeCancellation, payOnArrival, perNight } = offer;
  // The same partner gets no direct label at an independent hotel: both conditions must hold.
  const isSoldByHotel = partner.id === 'd_ct' && hotel.chain !== 'Independent';
  return {
    ...(isSoldByHotel && { showDirect: true, directLabel: 'Direct' }),
    ...(partner.id === 'd_ni' && freeCancellation && { creditCardText: '5% back with a travel card' }),
    extraBed: extraBedIn(room, stay),
    ...(breakfastIncluded && { benefits: ['Welcome drink', 'Late check-out', 'Free bicycles'] }),
    ...(payOnArrival && {
      guaranteePolicy: {
        description: 'The deposit is released when you check out.',
        depositAmount: money(perNight, request),
      },
    }),
  };
};

/**
 * Rates of one group share these terms. The app leaves out of its cards what this text names as "meal", "cancellation"
 * or "pay": the last isn't in the heading, so it is called otherwise.
 */
const groupFlag = (offer: SampleOffer) =>
  [
    offer.breakfastIncluded && 'Meal',
    offer.freeCancellation && 'FreeCancellation',
    offer.payOnArrival && 'AtTheHotel',
  ]
    .filter(Boolean)
    .join('_') || 'Basic';

/** One line above the group's rates. */
const headingsOf = ({ breakfastIncluded, freeCancellation }: SampleOffer) => {
  // Both terms have to be tested together first, or an offer with breakfast and free cancellation
  // would be headed by breakfast alone. An offer with neither gets an empty list, and so no
  // heading.
  if (breakfastIncluded && freeCancellation) return ['Breakfast and free cancellation'];
  if (breakfastIncluded) return ['Breakfast included'];
  return freeCancellation ? ['Free cancellation'] : [];
};

export const beforeDeal = (
  offer: SampleOffer,
  { request, nightType }: Pick<RateContext, 'request' | 'nightType'>,
) => {
  // An offer without earlier prices counts its present ones as such, so nothing is saved. The
  // price follows the night type, but the saving is that of the whole stay: with a total of 180
  // that was 200, and 90 a night that was 100, the nightly form gives 100 as the price and 20 as
  // saved.
  const { total, totalBefore = total, perNight, perNightBefore = perNight } = offer;
  return {
    price: money(nightType === 'total' ? totalBefore : perNightBefore, request),
    saved: money(totalBefore - total, request),
  };
};

/** The hotel's deal, in the form that fits its kind. */
export const dealsOf = (offer: SampleOffer, context: RateContext) => {
  // The hotel may have no deal. Both helpers get the same deal and the same prices before it, and
  // each answers for its own kind.
  const { deal } = context.hotel;
  const before = beforeDeal(offer, context);
  return { cugDeal: cugOf(deal, before), couponDeal: couponOf(deal, before) };
};

/**
 * Builds one rate from the offer and its context. The `hrefHash` joins id, total and kind of deal
 * with spaces, leaving out the kind where there is no deal: an offer "a1" at 180 without one gives
 * "a1 180".
 */
export const rateOf = (offer: SampleOffer, context: RateContext): Rate => {
  const { partner, room } = offer;
  const { request } = context;
  // Built once and used three times: in full, as the brief list, and as the source of the
  // cancellation text, so these can't contradict each other.
  const features = featuresOf(offer, context);
  // Comes from the same `lastFreeDay` as the deadline in the cancellation feature, so both texts
  // name one day. It is put into the rate only where cancelling is free.
  const freeUntil = dayInWords(lastFreeDay(context), request.locale);
  return {
    href: {
      partnerRef: partner.id,
      roomRef: room.id,
      rateRef: offer.id,
      paymentType: offer.payOnArrival ? 'PayOnArrival' : 'Prepaid',
    },
    // Comes back with the booking, whose price and deal it tells: the hotel's own may have changed by then.
    hrefHash: [offer.id, offer.total, context.hotel.deal?.kind].filter(Boolean).join(' '),
    offerType: 'dbook',
    roomId: room.id,
    roomName: room.name,
    commendatoryFlag: groupFlag(offer),
    price: priceOfRate(offer, context),
    partner: { partnerId: partner.id, name: partner.name, logo: partnerLogo(request.origin, partner) },
    ...dealsOf(offer, context),
    bookingData: `data-${offer.id}`,
    paymentCode: offer.payOnArrival ? 'ARRIVAL' : 'PREPAID',
    trackingId: `track-${offer.id}`,
    rateFeatures: features,
    rateBriefFeatures: features.slice(0, 4),
    bedsString: room.beds,
    cancellationPolicy: features.find(({ key }) => key === 'cancellationPolicy')?.descriptions?.[0]?.text,
    ...(offer.freeCancellation && {
      cancellationPolicyShortDescription: `Free cancellation until ${freeUntil}`,
      freeMessageForRefundable: `Plans change: {tag}cancel for free until ${freeUntil}{/tag}`,
    }),
    photos: photosOf(room, partner.name, context),
    priceIncludes: inclusionsOf(offer).map(name => ({ name })),
    ...extrasOf(offer, context),
    stickySummary: [room.name, ...sellingPoints(offer)].join(' · '),
    acceptedCards: [
      { name: 'Visa', code: 'visa' },
      { name: 'Mastercard', code: 'master-card' },
      { name: 'American Express', code: 'american-express' },
    ],
  };
};

/**
 * Every room type refers to this one array, so changing it in place would change all rooms at
 * once.
 */
const roomAmenities = [
  { value: 'Air conditioning', icon: 'aircon' },
  { value: 'Wifi', icon: 'wifi' },
  { value: 'Private bathroom', icon: 'onsen' },
  { value: 'Television', icon: 'media' },
  { value: 'Tea and coffee', icon: 'cafe' },
  { value: 'Desk', icon: 'paperclip' },
  { value: 'Safe', icon: 'lock' },
  { value: 'Hairdryer', icon: 'weather--wind' },
  { value: 'Heating', icon: 'estimated' },
] satisfies { value: string; icon: IconName }[];

/**
 * Expects offers of a single room, as `roomTypesOf` passes them, because the photos are those of
 * the first offer's room. `groupBy` makes no empty group, so there is a first offer, and its flag
 * and heading hold for the whole group. The flags are words such as "Meal_FreeCancellation", so
 * `Object.values` returns the groups in the order they were first met.
 */
const groupsOf = (offers: SampleOffer[], context: RateContext): RateGroup[] =>
  Object.values(groupBy(offers, groupFlag)).map(group => ({
    commendatoryFlag: groupFlag(group[0]!),
    commendatoryValues: headingsOf(group[0]!),
    photos: photosOf(group[0]!.room, group[0]!.partner.name, context),
    rates: group.map(offer => rateOf(offer, context)),
  }));

/** Offers arrive cheapest first, and so stand rooms, groups and rates. */
export const roomTypesOf = (offers: SampleOffer[], context: RateContext): RoomType[] =>
  Object.values(groupBy(offers, ({ room }) => room.id)).map(group => {
    // A group has at least one offer, which the cast tells the compiler. Any offer would do for
    // the room, since all share its id; the partner is needed only to credit the photos.
    const [{ room, partner }] = group as [SampleOffer];
    return {
      id: room.id,
      name: room.name,
      sizeString: `${room.squareMetres} m²`,
      floors: room.priceFactor > 1.3 ? 'Top floor' : undefined,
      bedsString: room.beds,
      baseRoomBedsString: room.priceFactor === 1 ? [room.beds, '2 single beds'] : [room.beds],
      photos: photosOf(room, partner.name, context),
      amenities: roomAmenities,
      rateGroups: groupsOf(group, context),
    };
  });

/** The way to a partner's own page, or to the app's own rates when the offer is booked here. */
const deeplinkOf = ({ partner, id }: SampleOffer, { hotel, stay }: RateContext) =>
  partner.funnelType === 'meta'
    ? `https://partner.example.com/${partner.id}/hotels/${hotel.id}?rate=${id}&checkin=${stay.checkin}&checkout=${stay.checkout}`
    : undefined;

/**
 * Describes one offer as a single line of a price comparison. Where it leads depends on the funnel
 * type: "dbook" fills `href` and leaves `deeplink` undefined, "meta" does the reverse.
 */
export const rateItemOf = (offer: SampleOffer, context: RateContext): RateItem => {
  const { partner, room } = offer;
  const { hotel, request, nightType } = context;
  // The formatted price, the raw one and the one in pounds all start from this amount, so they
  // must change together: all are per night, or all for the stay.
  const amount = amountOf(offer, nightType);
  const { cugDeal, couponDeal } = dealsOf(offer, context);
  return {
    partnerId: partner.id,
    partnerName: partner.isOfficial ? hotel.name : partner.name,
    partnerLogo: partnerLogo(request.origin, partner),
    price: money(amount, request),
    rawPrice: amount,
    rawPriceGbp: exchange(amount, request.currency, 'GBP'),
    funnelType: partner.funnelType,
    deeplink: deeplinkOf(offer, context),
    roomType: room.name,
    roomPolicies: sellingPoints(offer).join(' · ') || 'Non-refundable',
    cugRate: cugDeal,
    coupon: couponDeal,
    isShowHotelName: partner.isOfficial,
    officialPriceLabel: partner.isOfficial ? 'Official site' : undefined,
    href: partner.funnelType === 'dbook' ? { partnerRef: partner.id, rateRef: offer.id } : undefined,
  };
};
