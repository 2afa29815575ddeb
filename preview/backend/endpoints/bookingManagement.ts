import type {
  BookingEmailReply,
  CancelBookingReply,
  RefundStatusReply,
} from '@/services/endpoints/bookingManagement';
import type { BookingDetails, RefundDetails } from '@/store/model/bookingDetails';
import { type BookedStay, bookedStay, bookingBy, bookingByReference, referenceOf } from '../bookings';
import { amenitiesOf } from '../data/amenities';
import { pictureAddress } from '../data/hotels';
import { dateAfter } from '../dates';
import { couponTypeOf } from '../deals';
import { taxShare } from '../ratePrice';
import { cancellationFeature } from '../rates';
import { type BackendRequest, get, post } from '../router';
import { money } from '../wording';

const supportWebAddress = 'https://partner.example.com/help/';
const hour = 60 * 60 * 1000;

const refundOf = (total: number, currency: string): RefundDetails => ({
  refundAmount: { total, currency },
  refundSteps: [
    {
      refundStatus: 'Booking cancelled',
      stepStatus: 'finished',
      timestamp: new Date(Date.now() - hour).toISOString(),
      details: 'The hotel knows that you won’t come.',
    },
    {
      refundStatus: 'Refund on its way',
      stepStatus: 'started',
      details: 'Banks take up to five working days.',
    },
    { refundStatus: 'Refunded', stepStatus: 'not_started' },
  ],
});

const hotelInfo = (
  { hotel, offer, stay, nights }: BookedStay,
  request: BackendRequest,
): BookingDetails['hotelInfo'] => ({
  hotelId: hotel.id,
  name: hotel.name,
  stars: hotel.stars,
  address: hotel.address,
  coordinates: [hotel.longitude, hotel.latitude],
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
    name: offer.room.name,
    size: { unit: 'm2', min: offer.room.squareMetres },
    bedsInfo: { title: offer.room.beds },
    amenities: amenitiesOf(hotel).map(({ id, name }) => ({ code: id, title: name })),
  },
  rateInfo: {
    mealPlan: offer.breakfastIncluded
      ? { title: 'Breakfast included', baselineDelta: 'positive' }
      : { title: 'Room only', baselineDelta: 'neutral' },
    mealDetails: offer.breakfastIncluded
      ? Array.from({ length: nights }, (_, index) => ({
          date: dateAfter(stay.checkin, index + 1),
          mealsInfo: `Breakfast for ${stay.adults}`,
        }))
      : [],
    paymentType: offer.payOnArrival
      ? { key: 'PayOnArrival', title: 'Pay on arrival' }
      : { key: 'Prepaid', title: 'Paid when you booked' },
  },
  priceInfo: {
    price: offer.total,
    amountString: money(offer.total, request),
    discount: offer.totalBefore
      ? {
          originalPrice: offer.totalBefore,
          discountType: couponTypeOf(hotel.deal) ? 'Coupon' : 'ClosedUserGroup',
          discountCode: `−${hotel.deal?.percentage}%`,
        }
      : undefined,
    taxesAndFees: [
      {
        title: 'Taxes and fees',
        price: Math.round(offer.total * taxShare),
        currency: request.currency,
        isIncluded: true,
      },
      {
        title: 'City tax, paid at the hotel',
        price: 4 * nights,
        currency: request.currency,
        isIncluded: false,
      },
    ],
  },
});

const refundStatus = ({ params: { bookingReference = '' }, currency }: BackendRequest) => {
  const { offer } = bookedStay(bookingByReference(bookingReference), currency);
  const body: RefundStatusReply = { status: 200, data: { refundDetails: refundOf(offer.total, currency) } };
  return { body };
};

export const routes = [
  get('/bookingDetailsV2', request => {
    const id = request.query.get('quorvelBookingId') ?? '';
    const booking = bookingBy(id);
    const booked = bookedStay(booking, request.currency);
    const { hotel, stay, offer } = booked;
    const { multipleNames = [], contact } = booking.model.specs?.your_details ?? {};
    const [guest, ...others] = multipleNames.map(({ firstName = '', lastName = '' }) => ({
      firstName,
      lastName,
    }));
    const cancellation = cancellationFeature(offer, { hotel, stay, request, nightType: 'total' });
    const body: BookingDetails = {
      travelersInfo: {
        ...(guest ?? { firstName: 'Maria', lastName: 'Albuquerque' }),
        otherGuests: others,
        email: contact?.email ?? 'maria@post.example',
        phoneNumber: contact?.phone?.phoneNumber ?? '+351 912 345 678',
      },
      bookingInfo: {
        reference: referenceOf(id),
        checkIn: stay.checkin,
        checkOut: stay.checkout,
        checkinTime: 'From 15:00',
        checkoutTime: 'Until 11:00',
        adults: stay.adults,
        rooms: stay.rooms,
        childrenAges: [],
        currency: request.currency,
        isSendEmail: true,
      },
      hotelInfo: hotelInfo(booked, request),
      partnerInfo: { partnerId: offer.partner.id, partnerName: offer.partner.name },
      cancellationInfo: {
        cancelPolicy: {
          cancelPossible: !booking.isCancelled,
          description: cancellation.descriptions?.[0]?.text ?? '',
          shortDescription: cancellation.title,
        },
        refundDetails: booking.isCancelled ? refundOf(offer.total, request.currency) : undefined,
      },
      statusInfo: booking.isCancelled
        ? { status: 'CANCELLED', statusText: 'Cancelled', icon: 'close-circle', iconType: 'warning' }
        : { status: 'CONFIRMED', statusText: 'Confirmed', icon: 'tick-circle', iconType: 'success' },
    };
    return { body };
  }),

  post('/cancelbooking/:bookingId', ({ params }) => {
    bookingBy(params.bookingId!).isCancelled = true;
    const body: CancelBookingReply = {
      status: 200,
      data: { cancelStatus: 'success', description: 'Your booking is cancelled', supportWebAddress },
    };
    return { body };
  }),

  post('/bookingemail', () => {
    const body: BookingEmailReply = {
      status: 200,
      data: { sendEmailStatus: 'Success', errorMessage: '', supportWebAddress },
    };
    return { body };
  }),

  get('/refundstatus/:websiteId/:bookingReference', refundStatus),
  // For a booking without a reference.
  get('/refundstatus/:websiteId', refundStatus),
];
