/*
 * Builds the records of the checkout: its configuration, step, validity check, email state and
 * contact number, and the session token. Each creator just wraps its arguments with a type; none
 * checks a value or dispatches anything, so order and ranges are up to the caller.
 */
import {
  CHECKOUT_CHECK_CLEAR,
  CHECKOUT_CHECK_SET,
  CHECKOUT_DATA_SET,
  CHECKOUT_EMAIL_LOADING,
  CHECKOUT_EMAIL_SET,
  CHECKOUT_EMAIL_STATE,
  CHECKOUT_ERROR_CLEAR,
  CHECKOUT_ERROR_SET,
  CHECKOUT_FINISHED_SET,
  CHECKOUT_SAVE_CONTACT_NUMBER_SET,
  CHECKOUT_SHOW_CONTACT_NUMBER_SET,
  CHECKOUT_STEP_UPDATE,
  SESSIONTOKEN_SET,
} from '../actionTypes';
import type { CheckoutInfo } from '../model/checkout';

/** `redirectId` is that of the choice for which the configuration was asked. */
export const setCheckoutData = (checkoutInfo: CheckoutInfo, redirectId?: string) => ({
  type: CHECKOUT_DATA_SET,
  checkoutInfo,
  redirectId,
});
export const setCheckoutFinished = (finishedLoading: boolean) => ({
  type: CHECKOUT_FINISHED_SET,
  finishedLoading,
});
export const setCheckoutError = (errorMessage: string) => ({ type: CHECKOUT_ERROR_SET, errorMessage });
export const clearCheckoutError = () => ({ type: CHECKOUT_ERROR_CLEAR });

/** Moves the checkout to a step. */
export const updateCheckout = (checkoutStepNumber: number) => ({
  type: CHECKOUT_STEP_UPDATE,
  checkoutStepNumber,
});

/**
 * Takes no argument: to switch the check off, send `clearCheckAllValidity`, not this with `false`.
 */
export const setCheckAllValidity = () => ({ type: CHECKOUT_CHECK_SET });
export const clearCheckAllValidity = () => ({ type: CHECKOUT_CHECK_CLEAR });

/**
 * `null` is allowed beside `true` and `false` and reaches the record unchanged. A handler that
 * tests for falsiness would treat `null` and `false` alike.
 */
export const setCheckoutEmail = (isEmailValid: boolean | null) => ({
  type: CHECKOUT_EMAIL_SET,
  isEmailValid,
});
export const setCheckoutEmailState = (isCheckoutEmailState: boolean | null) => ({
  type: CHECKOUT_EMAIL_STATE,
  isCheckoutEmailState,
});
export const setEmailLoadingStatus = (isShowEmailLoading: boolean | null) => ({
  type: CHECKOUT_EMAIL_LOADING,
  isShowEmailLoading,
});

export const setShowSaveContactNumber = (isShowSaveContactNumber: boolean) => ({
  type: CHECKOUT_SHOW_CONTACT_NUMBER_SET,
  isShowSaveContactNumber,
});
export const setSaveContactNumber = (isSaveContactNumber: boolean) => ({
  type: CHECKOUT_SAVE_CONTACT_NUMBER_SET,
  isSaveContactNumber,
});

/**
 * Listed under a slice of its own, `sessionToken`, not with the checkout data.
 */
export const setSessionToken = (sessionToken: string) => ({ type: SESSIONTOKEN_SET, sessionToken });
