/*
 * Turns the two outcomes of a booking into events: the status and the error come from the action,
 * the offer from the store. That state is the one before the action, so the chosen rate and the
 * redirect must have been stored by earlier actions.
 */
import { requestCulture } from '@/platform/culture';
import { BOOKING_ERROR_SET, BOOKING_UPDATED_SET } from '@/store/actionTypes';
import type { RootState } from '@/store/rootReducer';
import { selectDBookPartnerId } from '@/store/selectors/rates';
import { BaseLogHandler } from './BaseLogHandler';

const bookedOffer = (state: RootState) => ({
  PartnerID: selectDBookPartnerId(state),
  HotelId: state.queryParameters.hotelId,
  RedirectId: state.redirect.id,
  ...requestCulture,
});

export const bookingUpdateHandler = BaseLogHandler.for(BOOKING_UPDATED_SET, ({ data }, { getState }) => ({
  name: 'BOOKING_UPDATED_SET',
  payload: {
    description: 'A booking has been done',
    status: data.bookingResult.status,
    ...bookedOffer(getState()),
  },
}));

/**
 * An empty `errorReason` counts as missing because of `||`: '' is reported as 'Unknown error'.
 */
export const bookingErrorHandler = BaseLogHandler.for(BOOKING_ERROR_SET, ({ data }, { getState }) => ({
  name: 'BOOKING_ERROR_SET',
  payload: {
    description: data.bookingResult.errorReason || 'Unknown error',
    status: data.bookingResult.status,
    error: data.bookingResult.error,
    ...bookedOffer(getState()),
  },
}));
