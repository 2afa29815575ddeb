/*
 * Makes up a hotel's reviews from a small stock of written texts. The hotel's id seeds the
 * generator, a score is drawn around the hotel's own, and that score decides which group of texts
 * the words come from. The other details are drawn from the same generator, while the dates are
 * counted back from a fixed day. Texts in other languages find their translation by title, so a
 * title changed in one place must change in the other.
 */
import { dateOf, day } from '../dates';
import type { SampleHotel } from './hotels';
import { partners } from './partners';
import { randomFrom } from './random';

export const travellerTypes = ['couple', 'family', 'solo', 'business', 'group'] as const;

export interface SampleReview {
  id: string;
  partnerId: string;
  countryCode: string;
  travellerType: (typeof travellerTypes)[number];
  /** "YYYY-MM-DD" */
  date: string;
  /**
   * A whole number from 1 to 5.
   */
  score: number;
  title: string;
  text: string;
  locale: string;
  helpfulCount: number;
  pictures: string[];
  answer?: string;
}

/**
 * The order counts, as reviewsOf takes the three apart by position.
 */
type Words = [locale: string, title: string, text: string];

const praise: Words[] = [
  [
    'en-GB',
    'We slept like logs',
    'Quiet room, heavy curtains, and breakfast under the trees. We would come back for the bread alone.',
  ],
  [
    'en-GB',
    'The view pays for it all',
    'Ask for the third floor. We stayed on the balcony until it was dark, two evenings in a row.',
  ],
  [
    'en-US',
    'Kind people, good coffee',
    'They kept our bags for a whole day after checkout and drew us a map of places to eat. All of them were great.',
  ],
  [
    'de-DE',
    'Sehr ruhig und sauber',
    'Zentral gelegen und trotzdem ruhig. Das Frühstück war frisch und das Personal sehr aufmerksam.',
  ],
  [
    'pt-PT',
    'Voltaremos com certeza',
    'Quarto luminoso, cama excelente e uma equipa muito simpática. Tudo se faz a pé.',
  ],
  [
    'fr-FR',
    'Une belle adresse',
    'Chambre calme sur la cour, literie parfaite et petit déjeuner très soigné.',
  ],
  [
    'es-ES',
    'Un lugar con encanto',
    'La habitación era pequeña pero preciosa, y el barrio se disfruta a cualquier hora.',
  ],
];
const mixed: Words[] = [
  [
    'en-GB',
    'Good, with one small catch',
    'Lovely house and friendly welcome. The lift was out of order, though, and four floors are four floors.',
  ],
  [
    'en-US',
    'Nice room, thin walls',
    'Clean and well located. Bring earplugs if you are a light sleeper: the street wakes up early.',
  ],
  ['de-DE', 'Schön, aber klein', 'Das Zimmer war hübsch eingerichtet, für zwei Koffer aber zu eng.'],
];
const blame: Words[] = [
  [
    'en-GB',
    'Not what we booked',
    'We had asked for a double and got two single beds pushed together. The desk was sorry but could not help.',
  ],
  ['fr-FR', 'Bruyant', 'La climatisation faisait du bruit toute la nuit et la fenêtre donnait sur un bar.'],
];
/** In English, by the title of the review. */
export const reviewsInEnglish: Record<string, { title: string; text: string }> = {
  'Sehr ruhig und sauber': {
    title: 'Very quiet and clean',
    text: 'Central and still quiet. Breakfast was fresh and the staff very attentive.',
  },
  'Voltaremos com certeza': {
    title: 'We will certainly be back',
    text: 'A bright room, an excellent bed and a very friendly team. Everything is within walking distance.',
  },
  'Une belle adresse': {
    title: 'A lovely address',
    text: 'A quiet room on the courtyard, perfect bedding and a carefully made breakfast.',
  },
  'Un lugar con encanto': {
    title: 'A place with charm',
    text: 'The room was small but beautiful, and the neighbourhood is a pleasure at any hour.',
  },
  'Schön, aber klein': {
    title: 'Pretty, but small',
    text: 'The room was nicely furnished, but too tight for two suitcases.',
  },
  Bruyant: {
    title: 'Noisy',
    text: 'The air conditioning hummed all night and the window looked onto a bar.',
  },
};

/**
 * Drawn apart from the text, so a review in German may well come from "JP".
 */
const countries = ['GB', 'DE', 'PT', 'FR', 'US', 'JP', 'ES', 'NL'];
/**
 * One entry in three is a text, so about a third of the reviews get an answer.
 */
const answers = ['Thank you for staying with us. We hope to see you again.', undefined, undefined];
/**
 * Date.UTC counts months from 0, so 9 is October. A fixed day keeps the dates the same on every
 * run, which today's date would not.
 */
const latest = Date.UTC(2026, 9, 20);
const reviewsKept = 60;

/**
 * The groups are 4 and 5, then 3, then 1 and 2.
 */
const wordsFor = (score: number) => (score >= 4 ? praise : score >= 3 ? mixed : blame);

/** Newest first. There are fewer than the hotel's count says, as a back end hands out only so many. */
export const reviewsOf = (hotel: SampleHotel): SampleReview[] => {
  const random = randomFrom(`reviews ${hotel.id}`);
  return Array.from({ length: Math.min(hotel.reviewCount, reviewsKept) }, (_, index) => {
    // The range leans downwards, and the clamp keeps the result on the scale: a hotel with 4.8
    // draws from 3.4 to 5.7, which rounds to 3 to 6 and ends as 3 to 5.
    const score = Math.min(5, Math.max(1, Math.round(hotel.score + random.between(-1.4, 0.9))));
    const [locale, title, text] = random.pick(wordsFor(score));
    // The fields draw in the order they are written, so moving one changes the values of this
    // review and of those after it. The first review has the latest date and each further one is
    // nine days older.
    return {
      id: `${hotel.id}-${index + 1}`,
      partnerId: random.pick(partners.slice(0, 4)).id,
      countryCode: random.pick(countries),
      travellerType: random.pick(travellerTypes),
      date: dateOf(latest - index * 9 * day),
      score,
      title,
      text,
      locale,
      helpfulCount: random.whole(0, 14),
      pictures: random.chance(0.2) ? hotel.pictures.slice(0, random.whole(1, 4)) : [],
      answer: random.pick(answers),
    };
  });
};
