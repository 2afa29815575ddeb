/*
 * Turns three checkout actions into events without reading the store: what they say is fixed text,
 * plus the error message or the step from the action. The tracker has no further report for their
 * names, so the background log is their one way out.
 */
import { CHECKOUT_ERROR_SET, CHECKOUT_FINISHED_SET, CHECKOUT_STEP_UPDATE } from '@/store/actionTypes';
import { BaseLogHandler } from './BaseLogHandler';

export const checkoutErrorHandler = BaseLogHandler.for(CHECKOUT_ERROR_SET, ({ errorMessage }) => ({
  name: 'CHECKOUT_ERROR_SET',
  payload: {
    description: 'An error was caught while trying fetch the checkout forms',
    error: errorMessage,
  },
}));

export const checkoutFinishedHandler = BaseLogHandler.for(CHECKOUT_FINISHED_SET, () => ({
  name: 'CHECKOUT_FINISHED_SET',
  payload: { description: 'Checkout forms loading finished' },
}));

export const checkoutUpdatedHandler = BaseLogHandler.for(CHECKOUT_STEP_UPDATE, ({ checkoutStepNumber }) => ({
  name: 'CHECKOUT_STEP_UPDATE',
  payload: { description: 'Checkout step updated', checkoutStepNumber: String(checkoutStepNumber) },
}));
