import { clamp } from 'es-toolkit/math';
import { day } from '../dates';
import type { SampleHotel, SampleRoom } from './hotels';
import { partnersOf, type SamplePartner } from './partners';
import { randomFrom } from './random';

const currencies = { EUR: 1, GBP: 0.86, USD: 1.09, JPY: 163, KRW: 1480, AED: 4, CNY: 7.8 };

export interface SampleStay {
  /** "YYYY-MM-DD" */
  checkin: string;
  checkout: string;
  rooms: number;
  adults: number;
  childrenAges: number[];
}

export interface SampleOffer {
  id: string;
  partner: SamplePartner;
  room: SampleRoom;
  /** For one night and all rooms, in the currency asked for, taxes included. */
  perNight: number;
  total: number;
  /** The same without the deal, when the hotel has one. */
  perNightBefore?: number;
  totalBefore?: number;
  breakfastIncluded: boolean;
  freeCancellation: boolean;
  payOnArrival: boolean;
}

const perEuro = (currency: string) => currencies[currency as keyof typeof currencies] ?? 1;

export const convert = (euros: number, currency: string) => Math.round(euros * perEuro(currency));

export const exchange = (amount: number, from: string, to: string) =>
  Math.round((amount / perEuro(from)) * perEuro(to));

/** A year of "0027" would make every offer list some 700,000 of them. */
const mostNights = 366;

export const nightsOf = ({ checkin, checkout }: Pick<SampleStay, 'checkin' | 'checkout'>) =>
  clamp(Math.round((Date.parse(checkout) - Date.parse(checkin)) / day) || 1, 1, mostNights);

export const guestsOf = ({ adults, childrenAges }: SampleStay) => adults + childrenAges.length;

/** For the children who find no place in the rooms' own beds. */
export const extraBedsOf = ({ sleeps }: SampleRoom, stay: SampleStay) =>
  Math.max(0, guestsOf(stay) - sleeps * stay.rooms);

/** Only family rooms have space for extra beds, but then for as many as there are children. */
const holds = ({ sleeps }: SampleRoom, stay: SampleStay) =>
  sleeps * stay.rooms >= (sleeps >= 4 ? stay.adults : guestsOf(stay));

/** Dearer from Friday to Sunday and in summer, so that calendars and searches show a difference. */
export const seasonFactor = (date: string) => {
  const at = new Date(`${date}T00:00:00Z`);
  const weekend = [5, 6].includes(at.getUTCDay()) ? 1.18 : 1;
  const summer = [5, 6, 7, 8].includes(at.getUTCMonth()) ? 1.15 : 1;
  return weekend * summer || 1;
};

let level = 1;

/** All prices go up, and down again the next time. */
export const changePrices = () => {
  level = level === 1 ? 1.08 : 1;
};

/** Many houses let their guests cancel whatever they pay; the others charge more for it. */
const termsOf = (hotel: SampleHotel) =>
  hotel.freeCancellation && randomFrom(`terms ${hotel.id}`).chance(0.6) ? [true] : [false, true];

const everyPartnersOffers = (hotel: SampleHotel, stay: SampleStay, currency: string): SampleOffer[] => {
  if (hotel.nightlyEuros === 0) return [];
  const random = randomFrom(`offers ${hotel.id}`);
  const partners = partnersOf(hotel.chain);
  const selling = random.shuffled(partners).slice(0, random.whole(3, partners.length));
  const factor = seasonFactor(stay.checkin) * level;
  const share = 1 - (hotel.deal?.percentage ?? 0) / 100;
  const nights = nightsOf(stay);
  const terms = termsOf(hotel);

  return selling
    .flatMap((partner, partnerIndex) =>
      hotel.rooms.flatMap(room =>
        terms.map(isFlexible => {
          const margin = partnerIndex === 0 ? 1 : random.between(1.01, 1.14);
          const surcharge = isFlexible && terms.length > 1 ? 1.07 : 1;
          const breakfastIncluded = hotel.breakfastIncluded || (isFlexible && random.chance(0.4));
          const before = hotel.nightlyEuros * room.priceFactor * factor * margin * surcharge;
          const perNight = convert(before * share, currency) * stay.rooms;
          const perNightBefore = hotel.deal && convert(before, currency) * stay.rooms;
          return {
            id: `${partner.id}-${room.id}-${isFlexible ? 'flex' : 'fix'}`,
            partner,
            room,
            perNight,
            total: perNight * nights,
            perNightBefore,
            totalBefore: perNightBefore && perNightBefore * nights,
            breakfastIncluded,
            freeCancellation: isFlexible && hotel.freeCancellation,
            payOnArrival: isFlexible && hotel.payOnArrival,
          };
        }),
      ),
    )
    .filter(({ room }) => holds(room, stay))
    .sort((one, other) => one.perNight - other.perNight);
};

/** Every tenth hotel can be booked only in the app, unless a partner is cheaper. */
const sellsHereAlone = ({ id }: SampleHotel, [cheapest]: SampleOffer[]) =>
  id.endsWith('0') && cheapest?.partner.funnelType === 'dbook';

/** The offers for the hotel's rooms that hold the party, the cheapest first; none when it is sold out. */
export const offersOf = (hotel: SampleHotel, stay: SampleStay, currency: string): SampleOffer[] => {
  const offers = everyPartnersOffers(hotel, stay, currency);
  return sellsHereAlone(hotel, offers)
    ? offers.filter(({ partner }) => partner.funnelType === 'dbook')
    : offers;
};
