import { partition } from 'es-toolkit/array/partition';
import { type CultureName, cultures } from './cultures';

export type FlagValue = boolean | string | number;

/** Ways in which the sample back end can be made to misbehave. */
export const troubles = ['slow', 'fail', 'timeout', 'nothing', 'rubbish'] as const;
export type Trouble = (typeof troubles)[number];

/** What the device answers when it is asked where it is: a place, that it can't tell at all, or the code of a failure. */
export const locationAnswers = [
  'found',
  'NOT_SUPPORTED',
  'UNKNOWN_ERROR',
  'DENIED_ERROR',
  'DENIED_ERROR_REQUIRE_RATIONALE',
] as const;
export type LocationAnswer = (typeof locationAnswers)[number];

/** Everything that can be chosen in the preview. It travels in the page's address, so that a state can be linked to. */
export interface PreviewSettings {
  os: 'Android' | 'iOS';
  culture: CultureName;
  appearance: 'light' | 'dark';
  direction: 'ltr' | 'rtl';
  signedIn: boolean;
  location: LocationAnswer;
  flags: Record<string, FlagValue>;
  /** By the first word of the endpoint's path; "*" means all. */
  trouble: Record<string, Trouble>;
  /** The page to open at once, instead of the home page. */
  screen: string | null;
  /** The page gets sample properties, made anew each time; a checkout's are too long for an address. */
  sample: boolean;
  properties: Record<string, unknown>;
}

export const directionOf = (culture: CultureName) => (culture.startsWith('ar') ? 'rtl' : 'ltr');

const flagValue = (text: string): FlagValue => {
  if (text === 'true' || text === 'false') return text === 'true';
  return text;
};

const entriesUnder = (prefix: string, query: URLSearchParams) =>
  [...query]
    .filter(([key]) => key.startsWith(prefix))
    .map(([key, value]) => [key.slice(prefix.length), value] as const);

const isTrouble = (text: string): text is Trouble => (troubles as readonly string[]).includes(text);

const jsonRecord = (text: string | null): Record<string, unknown> => {
  try {
    const value: unknown = JSON.parse(text ?? '{}');
    return value && typeof value === 'object' ? { ...value } : {};
  } catch {
    return {};
  }
};

/**
 * `?os=iOS&culture=de-DE&appearance=dark&signedIn=true&direction=rtl&location=UNKNOWN_ERROR&flag.NAME=value&trouble.search=slow`
 * `&screen=HotelsDayView&prop.placeid=27544008&props={"any":"JSON"}` or `&screen=HDBCheckout&sample`. What is
 * missing or unknown falls back.
 */
export const readSettings = (query: URLSearchParams): PreviewSettings => {
  const wanted = query.get('culture') ?? '';
  const culture = wanted in cultures ? (wanted as CultureName) : 'en-GB';
  const direction = query.get('direction');
  return {
    os: query.get('os') === 'iOS' ? 'iOS' : 'Android',
    culture,
    appearance: query.get('appearance') === 'dark' ? 'dark' : 'light',
    direction: direction === 'rtl' || direction === 'ltr' ? direction : directionOf(culture),
    signedIn: query.get('signedIn') === 'true',
    location: locationAnswers.find(answer => answer === query.get('location')) ?? 'found',
    flags: Object.fromEntries(entriesUnder('flag.', query).map(([key, value]) => [key, flagValue(value)])),
    trouble: Object.fromEntries(
      entriesUnder('trouble.', query).filter((entry): entry is [string, Trouble] => isTrouble(entry[1])),
    ),
    screen: query.get('screen'),
    sample: query.has('sample'),
    properties: { ...jsonRecord(query.get('props')), ...Object.fromEntries(entriesUnder('prop.', query)) },
  };
};

/** The inverse of `readSettings`; what equals the default stays out of the address. */
export const writeSettings = (settings: PreviewSettings): URLSearchParams => {
  const query = new URLSearchParams();
  const set = (key: string, value: string, usual: string) => value !== usual && query.set(key, value);
  set('os', settings.os, 'Android');
  set('culture', settings.culture, 'en-GB');
  set('appearance', settings.appearance, 'light');
  set('direction', settings.direction, directionOf(settings.culture));
  set('signedIn', String(settings.signedIn), 'false');
  set('location', settings.location, 'found');
  for (const [key, value] of Object.entries(settings.flags)) query.set(`flag.${key}`, String(value));
  for (const [endpoint, trouble] of Object.entries(settings.trouble))
    query.set(`trouble.${endpoint}`, trouble);
  if (settings.screen) {
    query.set('screen', settings.screen);
    if (settings.sample) query.set('sample', '');
    const [texts, others] = partition(
      Object.entries(settings.properties),
      ([, value]) => typeof value === 'string',
    );
    for (const [key, value] of texts) query.set(`prop.${key}`, String(value));
    if (others.length > 0) query.set('props', JSON.stringify(Object.fromEntries(others)));
  }
  return query;
};

/** The sample back end reads its troubles from its own address, because the app adds nothing else to a request. */
export const backendPath = (trouble: PreviewSettings['trouble']) => {
  const list = Object.entries(trouble).map(entry => entry.join('='));
  return list.length > 0 ? `/backend/trouble:${list.join(',')}` : '/backend';
};
