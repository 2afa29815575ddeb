import { capitalize } from 'es-toolkit/string/capitalize';
import type { BookingReply } from '@/services/endpoints/booking';
import type { RoomDetail } from '@/store/model/prices';
import { hotelById, type SampleHotel } from './data/hotels';
import { nightsOf, offersOf, type SampleOffer, type SampleStay } from './data/offers';
import { dateAfter, today } from './dates';
import { withCampaign } from './deals';
import { agesIn } from './stay';

interface PhoneNumber {
  dialCode: string;
  phoneNumber: string;
}
/** Where the form shows a choice of dialling codes, the number's field holds both. */
type Phone = PhoneNumber | { phoneNumber: PhoneNumber };

/** What the app sends with a booking, as far as it is read here. */
export interface BookingModel {
  specs?: {
    your_details?: {
      multipleNames?: { firstName?: string; lastName?: string }[];
      contact?: { email?: string; phone?: Phone };
    };
  };
  hotelItinerary?: {
    hotelId?: string;
    checkinDate?: string;
    checkoutDate?: string;
    adults?: number | string;
    rooms?: number | string;
    /** Joined by commas. */
    childrenAges?: string;
  };
  href?: { rateRef?: string };
  hrefHash?: string;
  /** What the pre-check said last. */
  roomDetail?: RoomDetail;
}

interface Booking {
  model: BookingModel;
  isSubmitted: boolean;
  checks: number;
  /** The bank's question can't be answered twice, also before the answer shows. */
  isAnswered: boolean;
  /** What the traveller's bank found, once it was asked. */
  bankAnswer?: 'passed' | 'refused';
  isCancelled: boolean;
}

export const phoneInWords = (phone: Phone) => {
  const { dialCode, phoneNumber } = 'dialCode' in phone ? phone : phone.phoneNumber;
  return `+${dialCode} ${phoneNumber}`;
};

const bookings = new Map<string, Booking>();

const newBooking = (): Booking => ({
  model: {},
  isSubmitted: false,
  checks: 0,
  isAnswered: false,
  isCancelled: false,
});

/** A booking that nobody made is a sample one: any id can be looked at. */
export const bookingBy = (id: string): Booking => {
  const booking = bookings.get(id) ?? newBooking();
  bookings.set(id, booking);
  return booking;
};

/** The region in front tells the app which gateway holds the booking. */
export const createBookingId = () => {
  const id = `eu-west-1:${48301 + bookings.size}`;
  bookings.set(id, newBooking());
  return id;
};

const sampleHotel = '27544008001';

export interface BookedStay {
  hotel: SampleHotel;
  stay: SampleStay;
  offer: SampleOffer;
  nights: number;
}

export const bookedStay = ({ model }: Booking, currency: string): BookedStay => {
  const { hotelId, checkinDate, checkoutDate, adults, rooms, childrenAges } = model.hotelItinerary ?? {};
  const [, bookedTotal, deal] = model.hrefHash?.split(' ') ?? [];
  const known = hotelById(hotelId ?? '') ?? hotelById(sampleHotel)!;
  const hotel = deal === 'flight' ? withCampaign(known) : known;
  const stay = {
    checkin: checkinDate ?? dateAfter(today(), 30),
    checkout: checkoutDate ?? dateAfter(today(), 33),
    adults: Number(adults) || 2,
    rooms: Number(rooms) || 1,
    childrenAges: agesIn(childrenAges),
  };
  const offers = offersOf(hotel, stay, currency);
  const chosen = offers.find(({ id }) => id === model.href?.rateRef);
  const found = chosen ?? offers.find(({ partner }) => partner.funnelType === 'dbook') ?? offers[0]!;
  const [terms] = model.roomDetail?.rates?.[0]?.rateSummary ?? [];
  const nights = nightsOf(stay);
  const total = Number(bookedTotal) || found.total;
  const freeCancellation = terms ? terms.baselineDelta === 'positive' : found.freeCancellation;
  return { hotel, stay, offer: { ...found, total, perNight: total / nights, freeCancellation }, nights };
};

/** What the partner calls the booking. */
export const referenceOf = (id: string) => `SL-${id.replace(/\D/g, '').slice(-5).padStart(5, '0')}-KX`;

export const bookingByReference = (reference: string): Booking =>
  [...bookings].find(([id]) => referenceOf(id) === reference)?.[1] ?? newBooking();

type Outcome = Omit<BookingReply, 'referenceCode' | 'bookingId'>;
type OutcomeOf = (booking: Booking, currency: string) => Outcome;

const priceChangedBy =
  (factor: number): OutcomeOf =>
  (booking, currency) => ({
    status: 'PRICE CHANGE',
    rate: {
      cost: { totalWithTax: { traveller: Math.round(bookedStay(booking, currency).offer.total * factor) } },
    },
  });

/** A challenge that the traveller answers, or one that the bank's page answers by itself. */
const challenge =
  (type: '3DS_CHALLENGE' | '3DS_FINGERPRINT', page: string): OutcomeOf =>
  ({ bankAnswer }) => {
    if (bankAnswer === 'passed') return { status: 'CONFIRMED' };
    if (bankAnswer === 'refused')
      return { status: 'INVALID', error: 'PAYMENT_FAILURE', errorReason: 'REFER_TO_CARD_ISSUER' };
    return {
      status: '3DSECURE',
      pspReference: 'psp-1',
      paymentAuthChallenge: {
        type,
        url: `https://bank.example.com/${page}`,
        method: 'POST',
        body: { TransactionId: 'transaction-1', TransNo: '1' },
      },
    };
  };

/** How a booking ends, by the last name of its first guest: so every ending can be reached by typing. */
const outcomes: Record<string, OutcomeOf> = {
  Waiting: () => ({ status: 'ACCEPTED' }),
  Unconfirmed: () => ({ status: 'UNCONFIRMED' }),
  Undecided: () => ({ status: 'PENDING' }),
  Declined: () => ({ status: 'INVALID', error: 'PAYMENT_FAILURE', errorReason: 'CVV_WRONG' }),
  Failed: () => ({ status: 'FAILED', error: 'The partner could not take the booking' }),
  Gone: () => ({ status: 'INVALID', error: 'UNAVAILABLE' }),
  Dearer: priceChangedBy(1.1),
  Cheaper: priceChangedBy(0.9),
  Challenge: challenge('3DS_CHALLENGE', 'challenge'),
  Unseen: challenge('3DS_FINGERPRINT', 'unseen'),
  Unreachable: challenge('3DS_CHALLENGE', 'unreachable'),
  Silent: challenge('3DS_FINGERPRINT', 'silent'),
  Hesitant: challenge('3DS_FINGERPRINT', 'unseen'),
  // A status that the app doesn’t know.
  Odd: () => ({ status: 'ON HOLD' as never }),
};

/** "gone" counts like "Gone". */
const firstGuestOf = ({ specs }: BookingModel) =>
  capitalize(specs?.your_details?.multipleNames?.[0]?.lastName ?? '');

/** What the card processor says at once, also by the last name: the reason, or none. */
const refusals: Record<string, { BRAINTREE_ERROR: true; errorReason?: string }> = {
  Refused: { BRAINTREE_ERROR: true, errorReason: 'REFER_TO_CARD_ISSUER' },
  Unexplained: { BRAINTREE_ERROR: true },
};
export const refusalOf = (model: BookingModel) => refusals[firstGuestOf(model)];

/** Longer than the app waits for a reply. */
const LATENESS = 14_000;

/** What takes its time, by the last name, too: until it is done, nobody sees anything of it. */
const delays: Record<'submission' | 'bankAnswer' | 'cancellation', Record<string, number>> = {
  submission: { Late: LATENESS, Falling: 5000 },
  bankAnswer: { Hesitant: LATENESS },
  cancellation: { Late: LATENESS },
};

/** Answers after how many milliseconds it is done. */
const takeTime = (step: keyof typeof delays, model: BookingModel, finish: () => void) => {
  const delay = delays[step][firstGuestOf(model)] ?? 0;
  if (delay) setTimeout(finish, delay);
  else finish();
  return delay;
};

export const submitBooking = (id: string, model: BookingModel) =>
  takeTime('submission', model, () => {
    Object.assign(bookingBy(id), { ...newBooking(), model, isSubmitted: true });
  });

/** A guest's booking is on its way, and yet its submission is called a failure. */
export const isSubmissionFailing = (model: BookingModel) => firstGuestOf(model) === 'Falling';

export const answerForBank = (booking: Booking, bankAnswer: Booking['bankAnswer']) => {
  booking.isAnswered = true;
  return takeTime('bankAnswer', booking.model, () => {
    booking.bankAnswer = bankAnswer;
  });
};

export const cancelBooking = (booking: Booking) =>
  takeTime('cancellation', booking.model, () => {
    booking.isCancelled = true;
  });

export const outcomeOf = (booking: Booking, currency: string): Outcome =>
  outcomes[firstGuestOf(booking.model)]?.(booking, currency) ?? { status: 'CONFIRMED' };

/** The partner needs a moment: the first look finds the booking still on its way. */
export const statusOf = (id: string, currency: string) => {
  const booking = bookingBy(id);
  booking.checks += 1;
  if (booking.checks === 1) return { status: 'PENDING' as const };
  return { ...outcomeOf(booking, currency), id, reference: referenceOf(id) };
};

/** A guest's booking is there, and yet the first look at it fails. */
export const isLookFailing = ({ model, checks }: Booking) =>
  firstGuestOf(model) === 'Stumbling' && checks === 1;
