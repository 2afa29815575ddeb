/*
 * Serves what a traveller does after booking: reading the details, cancelling, having an e-mail
 * sent and following a refund. The handlers find the stored booking, and `bookedStay` works out
 * its hotel, offer and stay again in the currency of the request. Prices and refunds both rest on
 * the split between what was paid online and what the hotel collects, so the two helpers for that
 * split feed the details as well as the refund route. A few fixed booking ids bring about rare
 * situations without any preparation.
 */
import type {
  BookingEmailReply,
  BookingEmailRequest,
  CancelBookingReply,
  RefundStatusReply,
} from '@/services/endpoints/bookingManagement';
import type { BookingDetails, RefundDetails } from '@/store/model/bookingDetails';
import {
  type BookedStay,
  bookedStay,
  bookingBy,
  bookingByReference,
  cancelBooking,
  outcomeOf,
  phoneInWords,
  referenceOf,
} from '../bookings';
import { roomAmenitiesOf } from '../data/amenities';
import { pictureAddress } from '../data/hotels';
import { dateAfter } from '../dates';
import { couponTypeOf } from '../deals';
import { taxesOf } from '../ratePrice';
import { breakfastFor, cancellationFeature, extraBedIn } from '../rates';
import { type BackendRequest, get, post } from '../router';
import { moneyToTheCoin } from '../wording';

const supportWebAddress = 'https://partner.example.com/help/';
/**
 * In milliseconds, 3,600,000, to be taken off `Date.now()`.
 */
const hour = 60 * 60 * 1000;

/** Bookings with something special about them: `props={"hotelIds":{"quorvelBookingId":"eu-west-1:90001"}}`. */
const specialBookings = {
  partnerKeepsIt: 'eu-west-1:90001',
  refunded: 'eu-west-1:90002',
  withoutPosition: 'eu-west-1:90003',
  taxInYen: 'eu-west-1:90004',
};

/** An e-mail is refused by the name of whom it is for: "refused@post.example", "unknown@post.example". */
const emailRefusals: Record<string, BookingEmailReply> = {
  refused: {
    status: 200,
    data: { sendEmailStatus: 'Fail', errorMessage: 'The partner sends none', supportWebAddress },
  },
  unknown: {
    status: 400,
    data: { sendEmailStatus: 'Fail', errorMessage: 'Order not found', supportWebAddress },
  },
};

/** The town's part of the taxes, where the rest was paid with the booking. */
const stillToPay = ({ hotel, offer, stay }: BookedStay) =>
  offer.payOnArrival ? 0 : taxesOf(offer, hotel, stay).cityTax;

/** What comes back after a cancellation: all that was paid, or nothing. */
const refundable = (booked: BookedStay) =>
  booked.offer.freeCancellation && !booked.offer.payOnArrival ? booked.offer.total - stillToPay(booked) : 0;

/**
 * Tells a refund as three steps. The cancellation is finished in either case; `hasArrived` moves
 * the other two from started and not started to finished. For a prepaid, freely cancellable offer
 * of 300 with 12 of city tax, the total is 288, since the hotel never collected the 12.
 */
const refundOf = (booked: BookedStay, currency: string, hasArrived: boolean): RefundDetails | undefined => {
  const total = refundable(booked);
  // Nothing to give back means no refund at all, rather than one of 0 with steps that lead
  // nowhere.
  if (total === 0) return undefined;
  // The times are counted back from the moment of the request, so a refund that has arrived was
  // always cancelled 100 hours ago and paid one hour ago, in that order.
  return {
    refundAmount: { total, currency },
    refundSteps: [
      {
        refundStatus: 'Booking cancelled',
        stepStatus: 'finished',
        timestamp: new Date(Date.now() - (hasArrived ? 100 : 0) * hour).toISOString(),
        details: 'The hotel knows that you won’t come.',
      },
      {
        refundStatus: 'Refund on its way',
        stepStatus: hasArrived ? 'finished' : 'started',
        details: 'Banks take 5 to 10 working days.',
      },
      hasArrived
        ? {
            refundStatus: 'Refunded',
            stepStatus: 'finished',
            refundSuccess: true,
            timestamp: new Date(Date.now() - hour).toISOString(),
          }
        : { refundStatus: 'Refunded', stepStatus: 'not_started' },
    ],
  };
};

/**
 * CANCELLED and CONFIRMED are the only final states with words of their own. Any other status, and
 * none at all, reads as not confirmed yet.
 */
const statusInfo = (status: string | undefined): BookingDetails['statusInfo'] => {
  switch (status) {
    case 'CANCELLED':
      return { status, statusText: 'Cancelled', icon: 'close-circle', iconType: 'warning' };
    case 'CONFIRMED':
      return { status, statusText: 'Confirmed', icon: 'tick-circle', iconType: 'success' };
    default:
      return { status, statusText: 'Not confirmed yet', icon: 'time', iconType: 'normal' };
  }
};

/**
 * Shared by the hotel's own city tax and the one in yen. `isIncluded: false` tells readers that
 * the amount comes on top of `price`.
 */
const cityTax = { title: 'City tax, paid at the hotel', isIncluded: false };

/** As the checkout told it: what was paid then, and what the hotel asks for. */
const priceInfo = (
  id: string,
  booked: BookedStay,
  request: BackendRequest,
): BookingDetails['hotelInfo']['priceInfo'] => {
  const { hotel, offer, stay, nights } = booked;
  const { currency } = request;
  // Taken off the price, the earlier price and the taxes alike, then listed as an entry of its
  // own, so that no euro counts twice. A total of 300 with taxes of 40, 12 of them for the town,
  // gives a price of 288, included taxes of 28 and 12 at the hotel. For an offer paid on arrival
  // this is 0 and nothing is split off.
  const onArrival = stillToPay(booked);
  const refund = refundable(booked);
  // The original price loses the same city tax as the price, which keeps the discount's size: 350
  // against 300 becomes 338 against 288.
  return {
    price: offer.total - onArrival,
    amountString: refund > 0 ? moneyToTheCoin(refund, request) : undefined,
    discount: offer.totalBefore
      ? {
          originalPrice: offer.totalBefore - onArrival,
          discountType: couponTypeOf(hotel.deal) ? 'Coupon' : 'ClosedUserGroup',
          discountCode: `−${hotel.deal?.percentage}%`,
        }
      : undefined,
    taxesAndFees: [
      {
        title: 'Taxes and fees',
        price: taxesOf(offer, hotel, stay).taxes - onArrival,
        currency,
        isIncluded: true,
      },
      ...(onArrival > 0 ? [{ ...cityTax, price: onArrival, currency }] : []),
      ...(id === specialBookings.taxInYen ? [{ ...cityTax, price: 700 * nights, currency: 'JPY' }] : []),
    ],
  };
};

/**
 * Coordinates go longitude first, and an empty list stands for a hotel without a position.
 * Breakfast is dated from the morning after each night, so three nights from 12 June give 13, 14
 * and 15 June, the day of departure included. `filter(Boolean)` drops a missing extra bed, which
 * would otherwise leave a loose " + " behind the beds.
 */
const hotelInfo = (
  id: string,
  { hotel, offer, stay, nights }: BookedStay,
  request: BackendRequest,
): BookingDetails['hotelInfo'] => ({
  hotelId: hotel.id,
  name: hotel.name,
  stars: hotel.stars,
  address: hotel.address,
  coordinates: id === specialBookings.withoutPosition ? [] : [hotel.longitude, hotel.latitude],
  images: [
    ...hotel.pictures.map(picture => ({
      dynamic: pictureAddress(request.origin, picture),
      category: 'House',
    })),
    ...offer.room.pictures.map(picture => ({
      dynamic: pictureAddress(request.origin, picture),
      category: 'Rooms',
    })),
  ],
  roomInfo: {
    name: stay.rooms > 1 ? `${stay.rooms} × ${offer.room.name}` : offer.room.name,
    size: { unit: 'm2', min: offer.room.squareMetres },
    bedsInfo: { title: [offer.room.beds, extraBedIn(offer.room, stay)].filter(Boolean).join(' + ') },
    amenities: roomAmenitiesOf(hotel).map(({ id, name }) => ({ code: id, title: name })),
  },
  rateInfo: {
    mealPlan: offer.breakfastIncluded
      ? { title: 'Breakfast included', baselineDelta: 'positive' }
      : { title: 'Room only', baselineDelta: 'neutral' },
    mealDetails: offer.breakfastIncluded
      ? Array.from({ length: nights }, (_, index) => ({
          date: dateAfter(stay.checkin, index + 1),
          mealsInfo: breakfastFor(stay),
        }))
      : [],
    paymentType: offer.payOnArrival
      ? { key: 'PayOnArrival', title: 'Pay on arrival' }
      : { key: 'Prepaid', title: 'Paid when you booked' },
  },
  priceInfo: priceInfo(id, { hotel, offer, stay, nights }, request),
});

/**
 * Shared by the routes with and without a reference; without one the parameter is absent and the
 * lookup gets an empty string. `refundDetails` stays undefined when the offer gives nothing back.
 */
const refundStatus = ({ params: { bookingReference = '' }, currency }: BackendRequest) => {
  const booked = bookedStay(bookingByReference(bookingReference), currency);
  // This route knows the booking by its reference and not by its id, so the special id is turned
  // into a reference before the two are compared.
  const hasArrived = bookingReference === referenceOf(specialBookings.refunded);
  const body: RefundStatusReply = {
    status: 200,
    data: { refundDetails: refundOf(booked, currency, hasArrived) },
  };
  return { body };
};

export const routes = [
  get('/bookingDetailsV2', request => {
    const id = request.query.get('quorvelBookingId') ?? '';
    const booking = bookingBy(id);
    const booked = bookedStay(booking, request.currency);
    const { hotel, stay, offer } = booked;
    const { multipleNames = [], contact } = booking.model.specs?.your_details ?? {};
    // The first name on the form is the lead traveller and the rest become `otherGuests`. If the
    // model has no names, `guest` is undefined and the reply falls back to Maria Albuquerque.
    const [guest, ...others] = multipleNames.map(({ firstName = '', lastName = '' }) => ({
      firstName,
      lastName,
    }));
    const isRefunded = id === specialBookings.refunded;
    // The refunded special booking counts as cancelled although nobody has called the cancel route
    // for it.
    const isCancelled = booking.isCancelled || isRefunded;
    // Its title and first description become the policy in the reply. The booking test compares
    // that title with the one from the pre-check, so both have to be worded alike.
    const cancellation = cancellationFeature(offer, { hotel, stay, request, nightType: 'total' });
    // A cancellation overrides whatever the booking's own outcome says, and only a cancelled
    // booking carries refund details.
    const body: BookingDetails = {
      travelersInfo: {
        ...(guest ?? { firstName: 'Maria', lastName: 'Albuquerque' }),
        otherGuests: others,
        email: contact?.email ?? 'maria@post.example',
        phoneNumber: contact?.phone ? phoneInWords(contact.phone) : '+351 912 345 678',
      },
      bookingInfo: {
        reference: referenceOf(id),
        checkIn: stay.checkin,
        checkOut: stay.checkout,
        checkinTime: '15:00',
        checkoutTime: '11:00',
        adults: stay.adults,
        rooms: stay.rooms,
        childrenAges: stay.childrenAges,
        currency: request.currency,
        isSendEmail: true,
      },
      hotelInfo: hotelInfo(id, booked, request),
      partnerInfo: { partnerId: offer.partner.id, partnerName: offer.partner.name },
      cancellationInfo: {
        cancelPolicy: {
          cancelPossible: !isCancelled,
          description: cancellation.descriptions?.[0]?.text ?? '',
          shortDescription: cancellation.title,
        },
        refundDetails: isCancelled ? refundOf(booked, request.currency, isRefunded) : undefined,
      },
      statusInfo: statusInfo(isCancelled ? 'CANCELLED' : outcomeOf(booking, request.currency).status),
    };
    return { body };
  }),

  post('/cancelbooking/:bookingId', ({ params }) => {
    const booking = bookingBy(params.bookingId!);
    const isKept = params.bookingId === specialBookings.partnerKeepsIt;
    // `isCancelled && …` yields `false` for a live booking, which the check below reads as no
    // refusal. The partner's refusal comes first and holds however often it is asked.
    const refusal = isKept
      ? 'The partner keeps the booking'
      : booking.isCancelled && 'It was cancelled before';
    // A refusal also has status 200; the client has to read `cancelStatus`.
    const body: CancelBookingReply = {
      status: 200,
      data: refusal
        ? { cancelStatus: 'failure', description: refusal, supportWebAddress }
        : { cancelStatus: 'success', description: 'Your booking is cancelled', supportWebAddress },
    };
    // `cancelBooking` runs only now, after `isCancelled` was read for the reply. Called earlier,
    // it would make each first cancellation look like a repeated one. A refusal changes nothing
    // and needs no delay.
    return { body, delay: refusal ? 0 : cancelBooking(booking) };
  }),

  post('/bookingemail', request => {
    const [recipient = ''] = (request.body as BookingEmailRequest).recipientEmail.split('@');
    const body: BookingEmailReply = emailRefusals[recipient] ?? {
      status: 200,
      data: { sendEmailStatus: 'Success', errorMessage: '', supportWebAddress },
    };
    return { body };
  }),

  get('/refundstatus/:websiteId/:bookingReference', refundStatus),
  // For a booking without a reference.
  get('/refundstatus/:websiteId', refundStatus),
];
