/** The count is the index; a count past the end takes the last key. */
export type PluralTable = readonly string[];

const oneToNine = [1, 2, 3, 4, 5, 6, 7, 8, 9];

/** A key for each count up to nine and a general one, which zero takes too unless it has its own. */
const upToNine = (keyOf: (count: number) => string, general: string, zero = general): PluralTable => [
  zero,
  ...oneToNine.map(keyOf),
  general,
];

/** Some names and keys are misspelt ("chilren"): the host's dictionary and the screens agree on them. */
export const pluralTables = {
  dbook_nights: ['LABEL_COMMON_nightsX', 'LABEL_COMMON_night', 'LABEL_COMMON_nightsX'],
  dbook_guests: [
    'hdb_label_common_guests_0',
    'hdb_label_common_guest',
    'hdb_label_common_guests_2',
    'hdb_label_common_guests_3',
    'hdb_label_common_guests_4',
    'hdb_label_common_guests',
  ],
  hdb_nights: upToNine(
    count => (count === 1 ? 'hdb_nights_1_night' : `hdb_nights_${count}_nights`),
    'hdb_nights_X_nights',
  ),
  dbook_total_for_nights: upToNine(
    count => (count === 1 ? 'hdb_total_for_1_night' : `hdb_total_for_${count}_nights`),
    'hdb_total_for_X_nights',
  ),
  dbook_lowestprice_from_sites: upToNine(
    count => (count === 1 ? 'hdb_from_1_site' : `hdb_from_${count}_sites`),
    'hdb_from_x_sites',
  ),
  dbook_children_ages: upToNine(
    count => `hdb_children_age_${count}`,
    'hdb_children_age_X',
    'hdb_children_age_0',
  ),
  dbook_chilren_num: upToNine(
    count => `hdb_children_num_${count}`,
    'hdb_children_num_X',
    'hdb_children_num_0',
  ),
  dbook_adult_num: upToNine(count => `hdb_adult_num_${count}`, 'hdb_adult_num_X'),
  hdb_num_reviews: upToNine(count => `hdb_${count}_reviews`, 'hdb_X_reviews'),
  hdb_label_num_reviews: upToNine(count => `hdb_Reviews_label_${count}`, 'hdb_Reviews_label_X'),
  hdb_searchPageError_label_filters_clear_show_hotels: upToNine(
    count => `hdb_searchPageError_label_filters_clear_show_hotels${count}`,
    'hdb_searchPageError_label_filters_clear_show_hotelsOther',
  ),
  dbook_chilren_children: [1, 2, 3, 4, 5].map(count => `hdb_children_${count}_children`),
} as const satisfies Record<string, PluralTable>;
