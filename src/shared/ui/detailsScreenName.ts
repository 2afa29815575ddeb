/** The name by which events know the hotel's details page and everything drawn on it. */
export const detailsScreenName = 'HotelOverallDetailsPage';
