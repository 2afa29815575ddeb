/*
 * Runs the translation service on a small dictionary of its own, so that each row can be traced
 * from key and arguments to the finished text. Only the last test goes through the shared
 * `translate`, which reads the host's dictionary.
 */
import { Text } from 'react-native';
import { culture } from '@/platform/culture';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { TranslationsService, translate } from './translate';

const link = <Text>Staylark</Text>;

/**
 * The null stands for a text that is present but unusable: it has to be reported like a missing
 * one. "never read" would surface if a plural name were looked up directly instead of through its
 * table.
 */
const service = new TranslationsService({
  plain: 'Rooms',
  empty: '',
  hdb_adult_num_2: null,
  price: 'From {price}',
  range: '{from} to {to}',
  nested: '{first}, {second}',
  LABEL_COMMON_night: '{n} night',
  LABEL_COMMON_nightsX: '{n} nights',
  dbook_nights: 'never read',
  hdb_label_common_guests_0: 'no guests',
  hdb_label_common_guests: '{n} guests',
  hdb_adult_num_X: '{n} adults',
  hdb_adult_num_1: '{n} adult',
  hdb_children_age_0: 'Under 1',
  hdb_children_1_children: 'one',
  hdb_children_5_children: 'five',
  hdb_label_fromPrice: 'a {x} b {tag}from {x} c{/tag} d {x} e {tag}more{/tag}',
  hdb_room_rates_details_partner_provides: '{partner} offers this room',
  hdb_hotel_details_copied: '{name} copied',
});

describe('translate', () => {
  // Count 7 runs past the six guest keys and takes the last, yet the text still says 7. Likewise
  // -1 picks the key at index 0 but is printed as it came.
  test.each<[string, unknown[], string]>([
    ['plain', [], 'Rooms'],
    ['empty', [], ''],
    ['price', ['$5'], 'From $5'],
    ['price', ["$& $1 $'"], "From $& $1 $'"],
    ['price', [12.5, 'surplus'], 'From 12.5'],
    ['range', ['Monday'], 'Monday to {to}'],
    ['range', [undefined, {}, true, 'Monday'], 'Monday to {to}'],
    ['nested', ['{late}', 'a', 'b'], 'a, b'],
    ['dbook_nights', [0], '0 nights'],
    ['dbook_nights', [1], '1 night'],
    ['dbook_nights', [30], '30 nights'],
    ['dbook_guests', [0], 'no guests'],
    ['dbook_guests', [7], '7 guests'],
    ['dbook_adult_num', [-1], '-1 adults'],
    ['dbook_adult_num', ['1'], '1 adult'],
    ['dbook_adult_num', [12], '12 adults'],
    ['dbook_adult_num', [2], '*hdb_adult_num_2*'],
    ['dbook_children_ages', [0], 'Under 1'],
    ['dbook_chilren_children', [0], 'one'],
    ['dbook_chilren_children', [9], 'five'],
    ['hdb_label_fromPrice', ['tag', '$9'], 'a $9 b {tag}from $9 c{/tag} d $9 e more'],
  ])('%s with %j', (key, args, expected) => {
    expect(service.translate(key, ...args)).toBe(expected);
  });

  // The inserted element is a clone with a key that `link` lacks, so only type and props are
  // compared.
  test('puts an element where the token stands', () => {
    expect(service.translate('hdb_dbook_provides', '{partner}', link)).toEqual([
      expect.objectContaining({ type: Text, props: link.props }),
      ' offers this room',
    ]);
  });

  test('gives plain text where a styled text has no tags', () => {
    expect(service.translate('hdb_hotel_details_copied', 'Address', 'style0')).toBe('Address copied');
  });

  // "constructor" and "toString" exist on every plain object's prototype, so they prove that only
  // own entries count. Two calls must give two reports: misses aren't remembered. The whole call
  // list is compared, so records mustn't carry over between rows.
  test.each(['nowhere', 'constructor', 'toString'])('shows and reports the missing key %s', key => {
    const log = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
    expect(service.translate(key)).toBe(`*${key}*`);
    expect(service.translate(key)).toBe(`*${key}*`);
    expect(log.mock.calls).toEqual(
      Array(2).fill(['MISSING_TRANSLATION', { key, locale: culture.fullLocale }]),
    );
  });

  test("reads the host's texts", () => {
    expect(translate('hdb_see_more')).toBe('See more');
  });
});
