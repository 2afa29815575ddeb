/*
 * Sends the message of a failed Braintree tokenization as a mini event with that single field.
 */
import { harmless } from '@/analytics/harmless';
import { sendMiniEvent } from './sendMiniEvent';
import type { Text } from './values';

export const BraintreeTokenizationErrorEvents = harmless({
  logBraintreeTokenizationError: (errorMessage: Text) =>
    sendMiniEvent('hotel', 'BraintreeTokenizationError', { errorMessage }),
});
