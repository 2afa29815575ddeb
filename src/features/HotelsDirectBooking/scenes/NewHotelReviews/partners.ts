/** Whom the reviews come from, as the back end calls them. */
export const TRIPADVISOR = 'h_vs';
export const TRIP = 'd_ct';
