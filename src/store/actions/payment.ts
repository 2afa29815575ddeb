/*
 * Builds the actions for paying and for three card requests: creating, retrieving and updating.
 * Each card request has the same four creators (data, finished flag, error, clearing the error)
 * over action types of its own. All three carry a CardsInfo under the key `cardsInfo`, so only the
 * type tells a reducer which request it came from. The payment part has no finished flag, but a
 * success flag beside the response.
 */
import {
  CARD_CREATE_ERROR_CLEAN,
  CARD_CREATE_ERROR_SET,
  CARD_CREATE_FINISHED_SET,
  CARD_CREATE_RESULTS_SET,
  PAYMENT_METHOD_SET,
  PAYMENT_MULTI_PAYMENTS_SET,
  PAYMENT_PAY_ERR_CLEAR,
  PAYMENT_PAY_ERR_SET,
  PAYMENT_PAY_RSP_SET,
  PAYMENT_PAY_RSP_SUCCESS_SET,
  RETRIEVE_CARD_ERROR_CLEAN,
  RETRIEVE_CARD_ERROR_SET,
  RETRIEVE_CARD_FINISHED_SET,
  RETRIEVE_CARD_RESULTS_SET,
  UPDATE_CARD_ERROR_CLEAN,
  UPDATE_CARD_ERROR_SET,
  UPDATE_CARD_FINISHED_SET,
  UPDATE_CARD_RESULTS_SET,
} from '../actionTypes';
import type { CardsInfo } from '../model/cards';
import type { PaymentMethod } from '../slices/payment';

/**
 * Carries the flag alone. The response itself goes through setPaymentResponse, so reporting both
 * takes two dispatches.
 */
export const setPaymentResponseSuccess = (isSuccess: boolean) => ({
  type: PAYMENT_PAY_RSP_SUCCESS_SET,
  isSuccess,
});
/**
 * Takes null as well, so an earlier response can be replaced by none; the clearing action in this
 * group is for the error.
 */
export const setPaymentResponse = (paymentRsp: object | null) => ({ type: PAYMENT_PAY_RSP_SET, paymentRsp });
export const setMultiPaymentFlag = (hasMultiPayments: boolean) => ({
  type: PAYMENT_MULTI_PAYMENTS_SET,
  hasMultiPayments,
});
export const setPaymentMethod = (paymentMethod: PaymentMethod) => ({
  type: PAYMENT_METHOD_SET,
  paymentMethod,
});
export const setPaymentError = (errorMessage: string) => ({ type: PAYMENT_PAY_ERR_SET, errorMessage });
export const clearPaymentError = () => ({ type: PAYMENT_PAY_ERR_CLEAR });

export const setCardCreateData = (cardsInfo: CardsInfo) => ({ type: CARD_CREATE_RESULTS_SET, cardsInfo });
/**
 * The data action has no flag field, so the end of loading is reported separately through this
 * one.
 */
export const setCardCreateFinished = (finishedLoading: boolean) => ({
  type: CARD_CREATE_FINISHED_SET,
  finishedLoading,
});
export const setCardCreateError = (errorMessage: string) => ({ type: CARD_CREATE_ERROR_SET, errorMessage });
export const clearCardCreateError = () => ({ type: CARD_CREATE_ERROR_CLEAN });

export const setRetrieveCardData = (cardsInfo: CardsInfo) => ({ type: RETRIEVE_CARD_RESULTS_SET, cardsInfo });
export const setRetrieveCardFinished = (finishedLoading: boolean) => ({
  type: RETRIEVE_CARD_FINISHED_SET,
  finishedLoading,
});
export const setRetrieveCardError = (errorMessage: string) => ({
  type: RETRIEVE_CARD_ERROR_SET,
  errorMessage,
});
export const clearRetrieveCardError = () => ({ type: RETRIEVE_CARD_ERROR_CLEAN });

export const setUpdateCardData = (cardsInfo: CardsInfo) => ({ type: UPDATE_CARD_RESULTS_SET, cardsInfo });
export const setUpdateCardFinished = (finishedLoading: boolean) => ({
  type: UPDATE_CARD_FINISHED_SET,
  finishedLoading,
});
export const setUpdateCardError = (errorMessage: string) => ({ type: UPDATE_CARD_ERROR_SET, errorMessage });
export const clearUpdateCardError = () => ({ type: UPDATE_CARD_ERROR_CLEAN });
