/*
 * Suggests destinations for a typed text and finds the city and district around a position, all
 * from the sample data. A text is first matched against the names, then each hit is turned into a
 * suggestion with the typed part marked. Both matching and marking compare names without accents
 * and in lower case, so they have to use the same helper.
 */
import type { AutoSuggestSuggestion } from '@/store/model/autosuggest';
import type { LocatedPlace } from '@/store/model/poi';
import { cities } from '../data/cities';
import { everyDestination, landmarksOf, nearestTo, type SampleDestination } from '../data/destinations';
import { kilometresBetween } from '../data/hotels';
import { get } from '../router';

const most = 10;
/** Kilometres from a city's centre: further out, a position lies nowhere in particular. */
const outOfTown = 60;

/** One plain letter for each, so that positions in the name stay the same. */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

const emphasise = (name: string, typed: string) => {
  // For São Paulo and the text sao, the match starts at 0 and ends at 3, and those positions are
  // then cut from the accented name: {strong}São{/strong} Paulo. An empty text would match at 0
  // and put an empty pair of marks in front, hence the early return.
  const start = plain(name).indexOf(plain(typed));
  if (!typed || start < 0) return name;
  const end = start + typed.length;
  return `${name.slice(0, start)}{strong}${name.slice(start, end)}{/strong}${name.slice(end)}`;
};

const suggestionOf = (place: SampleDestination, typed: string): AutoSuggestSuggestion => {
  const { id, name, kind, city } = place;
  // A city is told apart by its country, any other place by its city. Where that is missing, the
  // filter below drops it along with its comma.
  const where = kind === 'City' ? city?.country : city?.name;
  return {
    entityId: id,
    entityName: name,
    class: kind,
    suggestItem: [emphasise(name, typed), where].filter(Boolean).join(', '),
    nation: city?.country,
    city: city?.name,
    ...(city &&
      kind === 'City' && {
        pois: landmarksOf(city).map(landmark => ({ entityId: landmark.id, entityName: landmark.name })),
      }),
  };
};

/** Names that begin with the text, then those with a word that does. */
const matching = (typed: string) => {
  const text = plain(typed);
  const all = everyDestination();
  const first = all.filter(({ name }) => plain(name).startsWith(text));
  // The space before the text stands for the start of a later word: park finds Hyde Park but not
  // Sparkford. Names already in the first group are left out, so no place comes twice.
  return [...first, ...all.filter(place => !first.includes(place) && plain(place.name).includes(` ${text}`))];
};

export const routes = [
  /** Without a text: the popular destinations. */
  get('/autoSuggest', ({ query }) => {
    const typed = query.get('textInputValue')?.trim() ?? '';
    // The limit of ten applies to typed texts. Without one, as many places come as there are
    // cities, so the order of everyDestination decides which they are.
    const places = typed ? matching(typed).slice(0, most) : everyDestination().slice(0, cities.length);
    const body: AutoSuggestSuggestion[] = places.map(place => suggestionOf(place, typed));
    return { body };
  }),

  get('/currentlocation', ({ query }) => {
    const position = query.get('lat_lon') ?? '';
    // A missing position reads as 0, 0, because an empty string turns into the number 0 and the
    // longitude falls back to its default.
    const [latitude = 0, longitude = 0] = position.split(',').map(Number);
    const city = nearestTo({ latitude, longitude }, cities);
    // The nearest city is found at any distance, so this check is what rejects positions at sea or
    // in the country. Exactly 60 kilometres still counts as in town.
    if (kilometresBetween({ latitude, longitude }, city) > outOfTown)
      return { body: { city: null, district: null, lat_lon: position } satisfies LocatedPlace };
    const district = nearestTo({ latitude, longitude }, city.districts);
    const body: LocatedPlace = {
      city: { id: city.id, name: city.name },
      district: { id: district.id, name: district.name },
      lat_lon: position,
    };
    return { body };
  }),
];
