// Dates are texts, "YYYY-MM-DD", as the app sends and reads them.

/** Milliseconds. */
export const day = 24 * 60 * 60 * 1000;

export const dateOf = (time: number) => new Date(time).toISOString().slice(0, 10);

export const today = () => dateOf(Date.now());

export const dateAfter = (date: string, days = 1) => dateOf(Date.parse(date) + days * day);
