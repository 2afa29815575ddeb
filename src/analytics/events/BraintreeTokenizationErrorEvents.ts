import { sendMiniEvent } from './sendMiniEvent';
import type { Text } from './values';

export const BraintreeTokenizationErrorEvents = {
  logBraintreeTokenizationError: (errorMessage: Text) =>
    sendMiniEvent('hotel', 'BraintreeTokenizationError', { errorMessage }),
};
