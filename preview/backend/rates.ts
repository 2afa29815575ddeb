import { groupBy } from 'es-toolkit/array';
import type { IconName } from '@/shared/kit/LmrIcon';
import type { NightType } from '@/store/model/filters';
import type {
  BaselineDelta,
  Price,
  Rate,
  RateFeature,
  RateGroup,
  RateItem,
  RoomPhoto,
  RoomType,
} from '@/store/model/prices';
import { pictureAddress, type SampleHotel, type SampleRoom } from './data/hotels';
import { convert, nightsOf, type SampleOffer, type SampleStay } from './data/offers';
import { partnerLogo } from './data/partners';
import { dateAfter } from './dates';
import { couponOf, cugOf } from './deals';
import type { BackendRequest } from './router';
import { dateInWords, money } from './wording';

/** What the prices of one hotel are worked out from. */
export interface RateContext {
  hotel: SampleHotel;
  stay: SampleStay;
  request: BackendRequest;
  nightType: NightType;
}

/** What the traveller compares: a night or the whole stay. */
export const amountOf = ({ total, perNight }: SampleOffer, nightType: NightType) =>
  nightType === 'total' ? total : perNight;

const good = '#19794D';
export const taxShare = 0.06;

/**
 * The lines of a breakdown add up to the total: the nights, in whole amounts, and the taxes. Where the deal has a line
 * of its own, they stand at the price before it.
 */
export const priceOfRate = (offer: SampleOffer, { hotel, stay, request }: RateContext): Price => {
  const shown = (amount: number) => money(amount, request);
  const nights = nightsOf(stay);
  const hasSavingLine = hotel.deal !== undefined && hotel.deal.kind !== 'mobile';
  const listed = (hasSavingLine && offer.perNightBefore) || offer.perNight;
  const nightlyBase = Math.round(listed * (1 - taxShare));
  const base = nightlyBase * nights * stay.rooms;
  const taxes = shown(listed * nights * stay.rooms - base);
  const total = shown(offer.total);
  const payment = { text: total, baselineDelta: 'neutral' };
  return {
    total,
    perNight: shown(offer.perNight),
    base: shown(base),
    baseTotal: shown(base),
    totalWithTaxes: total,
    perNightWithTaxes: shown(offer.perNight),
    perNightWithoutTaxes: shown(nightlyBase),
    rawTotal: offer.total,
    rawPerNight: offer.perNight,
    rawTotalWithTaxes: offer.total,
    isPriceIncludeTaxes: true,
    daily: Array.from({ length: nights }, (_, index) => ({
      date: dateAfter(stay.checkin, index),
      price: shown(nightlyBase * stay.rooms),
    })),
    surcharges: {
      title: 'Taxes and fees',
      totalTaxes: taxes,
      content: [{ name: 'Taxes and fees', amount: taxes }],
    },
    paymentScheduleBreakdown: {
      totalWithTaxes: total,
      ...(offer.payOnArrival
        ? { payOnArrival: { ...payment, baselineDelta: 'positive', color: good } }
        : { payNow: payment }),
    },
    ...(offer.payOnArrival
      ? { payNow: { text: shown(0) }, payOnArrival: { text: total } }
      : { payNow: { text: total, surcharges: [{ name: 'Taxes and fees', amount: taxes }] } }),
  };
};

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

export const cancellationFeature = (offer: SampleOffer, { stay, request }: RateContext) => {
  const deadline = dateInWords(dateAfter(stay.checkin, -2), request.locale);
  return offer.freeCancellation
    ? feature('cancellationPolicy', 'tick-circle', 'Free cancellation', true, [
        { text: `Cancel until ${deadline} and pay nothing. After that the first night is charged.` },
      ])
    : feature('cancellationPolicy', 'policy', 'Non-refundable', false, [
        { text: 'If you cancel or don’t arrive, the whole stay is charged.' },
      ]);
};

const featuresOf = (offer: SampleOffer, context: RateContext): RateFeature[] => {
  const { room, breakfastIncluded, payOnArrival } = offer;
  const { stay } = context;
  const dates = Array.from({ length: nightsOf(stay) }, (_, index) => dateAfter(stay.checkin, index + 1));
  return [
    feature('bedType', 'room', room.beds, false),
    breakfastIncluded
      ? feature(
          'mealPlan',
          'meal',
          'Breakfast included',
          true,
          dates.map(date => ({ date, text: `Breakfast for ${stay.adults}` })),
        )
      : feature('mealPlan', 'meal', 'Room only', false),
    cancellationFeature(offer, context),
    payOnArrival
      ? feature('paymentPolicy', 'wallet', 'Pay on arrival', true)
      : feature('paymentPolicy', 'payment-card', 'Pay now', false),
    // The checkout asks for as many names as this number says.
    feature('maxOccupancy', 'adult', `Sleeps ${room.sleeps}`, false, [], String(room.sleeps)),
    feature('confirmationType', 'tick', 'Confirmed at once', false, [
      { text: '{Partner} confirms your booking within a few minutes.' },
    ]),
    feature('smoking', 'hotels--smoking', 'Non-smoking', false),
    feature('windows', 'window', 'With a window', false),
  ];
};

const photosOf = (room: SampleRoom, partner: string, { request }: RateContext): RoomPhoto[] =>
  room.pictures.map(picture => ({
    url: pictureAddress(request.origin, picture, '1200x800'),
    fromPartner: partner,
  }));

export const attributesOf = (offer: SampleOffer) =>
  [
    { key: 'mealPlan', title: 'Breakfast included', holds: offer.breakfastIncluded },
    { key: 'cancellationPolicy', title: 'Free cancellation', holds: offer.freeCancellation },
    { key: 'paymentPolicy', title: 'Pay on arrival', holds: offer.payOnArrival },
  ].flatMap(({ key, title, holds }) =>
    holds ? [{ key, value: title, title, baselineDelta: 'positive' satisfies BaselineDelta }] : [],
  );

const sellingPoints = (offer: SampleOffer) => attributesOf(offer).map(({ title }) => title);

/** Names the terms that the group's heading tells already: "meal", "cancellation" and "pay" are looked for. */
const groupFlag = (offer: SampleOffer) =>
  [
    offer.breakfastIncluded && 'Meal',
    offer.freeCancellation && 'FreeCancellation',
    offer.payOnArrival && 'PayOnArrival',
  ]
    .filter(Boolean)
    .join('_') || 'Basic';

export const beforeDeal = (
  offer: SampleOffer,
  { request, nightType }: Pick<RateContext, 'request' | 'nightType'>,
) => {
  const { total, totalBefore = total, perNight, perNightBefore = perNight } = offer;
  return {
    price: money(nightType === 'total' ? totalBefore : perNightBefore, request),
    saved: money(totalBefore - total, request),
  };
};

/** The hotel's deal, in the form that fits its kind. */
export const dealsOf = (offer: SampleOffer, context: RateContext) => {
  const { deal } = context.hotel;
  const before = beforeDeal(offer, context);
  return { cugDeal: cugOf(deal, before), couponDeal: couponOf(deal, before) };
};

export const rateOf = (offer: SampleOffer, context: RateContext): Rate => {
  const { partner, room } = offer;
  const { request } = context;
  const features = featuresOf(offer, context);
  return {
    href: {
      partnerRef: partner.id,
      roomRef: room.id,
      rateRef: offer.id,
      paymentType: offer.payOnArrival ? 'PayOnArrival' : 'Prepaid',
    },
    hrefHash: offer.id,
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
    cancellationPolicyShortDescription: offer.freeCancellation ? 'Free cancellation' : 'Non-refundable',
    photos: photosOf(room, partner.name, context),
    priceIncludes: ['Wifi', 'Taxes and fees', ...(offer.breakfastIncluded ? ['Breakfast'] : [])].map(
      name => ({
        name,
      }),
    ),
    stickySummary: [room.name, ...sellingPoints(offer)].join(' · '),
    acceptedCards: [
      { name: 'Visa', code: 'visa' },
      { name: 'Mastercard', code: 'master-card' },
      { name: 'American Express', code: 'american-express' },
    ],
  };
};

const roomAmenities = [
  { value: 'Air conditioning', icon: 'aircon' },
  { value: 'Wifi', icon: 'wifi' },
  { value: 'Private bathroom', icon: 'onsen' },
  { value: 'Television', icon: 'media' },
  { value: 'Tea and coffee', icon: 'cafe' },
  { value: 'Desk', icon: 'paperclip' },
  { value: 'Safe', icon: 'lock' },
  { value: 'Hair dryer', icon: 'weather--wind' },
  { value: 'Heating', icon: 'weather' },
] satisfies { value: string; icon: IconName }[];

const groupsOf = (offers: SampleOffer[], context: RateContext): RateGroup[] =>
  Object.values(groupBy(offers, groupFlag)).map(group => ({
    commendatoryFlag: groupFlag(group[0]!),
    commendatoryValues: sellingPoints(group[0]!),
    photos: photosOf(group[0]!.room, group[0]!.partner.name, context),
    rates: group.map(offer => rateOf(offer, context)),
  }));

/** Offers arrive cheapest first, and so stand rooms, groups and rates. */
export const roomTypesOf = (offers: SampleOffer[], context: RateContext): RoomType[] =>
  Object.values(groupBy(offers, ({ room }) => room.id)).map(group => {
    const [{ room, partner }] = group as [SampleOffer];
    return {
      id: room.id,
      name: room.name,
      sizeString: `${room.squareMetres} m²`,
      bedsString: room.beds,
      baseRoomBedsString: [room.beds],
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

export const rateItemOf = (offer: SampleOffer, context: RateContext): RateItem => {
  const { partner, room } = offer;
  const { hotel, request, nightType } = context;
  const amount = amountOf(offer, nightType);
  const { cugDeal, couponDeal } = dealsOf(offer, context);
  return {
    partnerId: partner.id,
    partnerName: partner.isOfficial ? hotel.name : partner.name,
    partnerLogo: partnerLogo(request.origin, partner),
    price: money(amount, request),
    rawPrice: amount,
    rawPriceGbp: Math.round((amount / convert(1000, request.currency)) * convert(1000, 'GBP')),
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
