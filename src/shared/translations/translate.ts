/*
 * Turns a key and arguments into finished text, or into a list of strings and elements where
 * something has to be styled or inserted. `translate` first looks for an operation registered
 * under the key, which calls back into the service with its own table or dictionary key. Any other
 * key is looked up directly and its placeholders are filled from left to right. Both ways end in
 * `getTranslatedString`, which reports a missing text and returns a visible substitute instead of
 * throwing.
 */
import { clamp } from 'es-toolkit/math/clamp';
import { mapValues } from 'es-toolkit/object/mapValues';
import { escapeRegExp } from 'es-toolkit/string/escapeRegExp';
import type { ReactElement } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { culture } from '@/platform/culture';
import { LocalisationBridge } from '@/platform/host/LocalisationBridge';
import { type PluralTable, pluralTables } from './pluralTables';
import { type SegmentList, splitAndReplaceToken, styleReplacement } from './styledText';

/**
 * `never[]` lets operations with quite different parameters share one type; what callers may pass
 * is stated by `Translate` instead.
 */
type Operation = (service: TranslationsService, ...args: never[]) => string | SegmentList;

const byCount =
  (table: PluralTable): Operation =>
  (service, count: number | string) =>
    service.translateWithNumber(table, count);

const withElement =
  (key: string): Operation =>
  (service, token: string, element: ReactElement) =>
    service.translateWithImg(key, token, element);

const withBraceTags =
  (key: string): Operation =>
  (service, tagName: string, replacement: string) =>
    service.translateWithBrace(key, tagName, replacement);

/** Names served by an operation of their own, even where the dictionary holds a text of the same name. */
export const specialisedResources = {
  ...mapValues(pluralTables, byCount),
  hdb_exclusive_you_save_amt: withBraceTags('hdb_exclusive_you_save_amt'),
  hdb_exclusive_you_save_percent: withBraceTags('hdb_exclusive_you_save_percent'),
  hdb_label_fromPrice: withBraceTags('hdb_label_fromPrice'),
  Partner_reviews_title: withElement('Partner_reviews_title'),
  hbd_booking_details_partner: withElement('hbd_booking_details_partner'),
  hdb_dbook_provides: withElement('hdb_room_rates_details_partner_provides'),
  hdb_meta_provides: withElement('hdb_meta_room_rate_detail_partner_info'),
  hdb_confirmation_label_contact_unconfirmed_link: withElement(
    'hdb_confirmation_label_contact_unconfirmed_link',
  ),
  hdb_hotel_details_copied: (service, replacement: string, tagName: string, style?: StyleProp<TextStyle>) =>
    service.translateWithStyle('hdb_hotel_details_copied', replacement, tagName, style),
} satisfies Record<string, Operation>;

/**
 * An own-property check, since `in` would also accept inherited names such as "toString" and then
 * call them as operations.
 */
const isSpecialised = (key: string): key is keyof typeof specialisedResources =>
  Object.hasOwn(specialisedResources, key);

/**
 * Has to match the entries built by `withElement`: these return a list, and a name left out here
 * would be typed as returning a string.
 */
type NameWithElement =
  | 'Partner_reviews_title'
  | 'hbd_booking_details_partner'
  | 'hdb_dbook_provides'
  | 'hdb_meta_provides'
  | 'hdb_confirmation_label_contact_unconfirmed_link';

/**
 * The order matters: TypeScript takes the first overload that fits, and the one for any string
 * would hide the others if it stood first.
 */
interface Translate {
  (name: NameWithElement, token: string, element: ReactElement): SegmentList;
  (
    name: 'hdb_hotel_details_copied',
    replacement: string,
    tagName: string,
    style?: StyleProp<TextStyle>,
  ): string | SegmentList;
  /** Arguments fill the text's placeholders in order; those that are neither text nor number are skipped. */
  (key: string, ...args: unknown[]): string;
}

/**
 * Without the global flag, `replace` changes only the first match. Each argument therefore uses up
 * one placeholder: "{from} to {to}" with "Monday" becomes "Monday to {to}".
 */
const PLACEHOLDER = /\{[^{}]+\}/;

/** The function keeps "$" in a price from being read as a replacement pattern. */
const fillFirstPlaceholder = (text: string, value: string | number) =>
  text.replace(PLACEHOLDER, () => String(value));

export class TranslationsService {
  /**
   * The default is read when the service is constructed, which for the shared one below is when
   * this module loads.
   */
  constructor(readonly localisationBridge = LocalisationBridge.translations) {}

  translate = ((key: string, ...args: never[]) => {
    if (isSpecialised(key)) return (specialisedResources[key] as Operation)(this, ...args);
    return args
      .filter((arg: unknown) => typeof arg === 'string' || typeof arg === 'number')
      .reduce(fillFirstPlaceholder, this.getTranslatedString(key));
  }) as Translate;

  getTranslatedString = (key: string): string => {
    const text = Object.hasOwn(this.localisationBridge, key) ? this.localisationBridge[key] : undefined;
    if (typeof text === 'string') return text;
    logBackgroundEvent('MISSING_TRANSLATION', { key, locale: culture.fullLocale });
    return `*${key}*`;
  };

  translateWithNumber = (table: PluralTable, count: number | string): string => {
    // What isn't a number counts as 0, and the ends are clamped: with six keys, 7 gives index 5
    // and -1 gives 0. The text below gets the original count, not the index.
    const index = clamp(Number(count) || 0, 0, table.length - 1);
    return this.translate(table[index]!, count);
  };

  /** Fills one placeholder before, in and after the tagged span, and keeps the tags of the first span only. */
  translateWithTag = (
    key: string,
    replacement: string | number,
    openingTag: string,
    closingTag: string,
  ): string => {
    // The tags are escaped because braces have a meaning in patterns. The captured group makes
    // `split` keep the span's content, so pieces alternate between outside and inside; the lazy
    // match ends each span at its nearest closing tag.
    const span = new RegExp(`${escapeRegExp(openingTag)}(.*?)${escapeRegExp(closingTag)}`);
    const [before, tagged, ...rest] = this.getTranslatedString(key)
      .split(span)
      .map(piece => fillFirstPlaceholder(piece, replacement));
    // No second piece means that the text has no such pair of tags; the filled text is then
    // returned as it is.
    return tagged === undefined ? before! : [before, openingTag, tagged, closingTag, ...rest].join('');
  };

  translateWithBrace = (key: string, tagName: string, replacement: string | number) =>
    this.translateWithTag(key, replacement, `{${tagName}}`, `{/${tagName}}`);

  translateWithAngleBrackets = (key: string, tagName: string, replacement: string | number) =>
    this.translateWithTag(key, replacement, `<${tagName}>`, `</${tagName}>`);

  /**
   * Filling comes first because it works on strings, whereas `styleReplacement` may return
   * elements.
   */
  translateWithStyle = (
    key: string,
    replacement: string | number,
    tagName: string,
    style: StyleProp<TextStyle> = {},
  ) => styleReplacement(this.translateWithAngleBrackets(key, tagName, replacement), tagName, style);

  translateWithImg = (key: string, token: string, element: ReactElement): SegmentList =>
    splitAndReplaceToken(this.getTranslatedString(key), token, element);

  /**
   * Fields are initialised in order, so this has to stay below `translateWithImg`.
   */
  translateWithLink = this.translateWithImg;
}

/**
 * Taking the methods off their object works only because they are arrow functions, which keep
 * their `this`.
 */
export const { translate, translateWithTag } = new TranslationsService();
