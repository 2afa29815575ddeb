/*
 * Holds what the checkout form needs across its steps: the checkout data with the rate it belongs
 * to, the step on screen, and the flags for validation, the e-mail check and saving the contact
 * number. Each action sets its own part and leaves the rest alone. The reducer therefore enforces
 * no order between them: whoever loads the data or moves between steps must dispatch the matching
 * actions. Nothing here resets the whole state at once.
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
} from '../actionTypes';
import type { CheckoutInfo } from '../model/checkout';

interface CheckoutDataState {
  error: boolean;
  /**
   * Set by its own action, so storing the data doesn't by itself end the loading.
   */
  finishedLoading: boolean;
  data: CheckoutInfo;
  /** `redirect.id` of the rate that `data` belongs to: a later choice has another one until its own arrives. */
  redirectId?: string;
  /** Index of the step on screen. */
  currentStep: number;
  /** Every field shows what is wrong with it, even those not touched yet. */
  checkAllValidity: boolean;
  /**
   * One of three e-mail values that change independently: whether the check is shown as running,
   * its verdict, and whether the verdict is still to be taken up.
   */
  isShowEmailLoading: boolean | null;
  /** null until the back end has checked the address. */
  isEmailValid: boolean | null;
  /** A check has ended and the e-mail field hasn't taken up its result yet. */
  isCheckoutEmailState: boolean | null;
  isShowSaveContactNumber: boolean;
  isSaveContactNumber: boolean;
}

type Action =
  | { type: typeof CHECKOUT_DATA_SET; checkoutInfo: CheckoutInfo; redirectId?: string }
  | { type: typeof CHECKOUT_FINISHED_SET; finishedLoading: boolean }
  | { type: typeof CHECKOUT_ERROR_SET; errorMessage: string }
  | { type: typeof CHECKOUT_ERROR_CLEAR }
  | { type: typeof CHECKOUT_STEP_UPDATE; checkoutStepNumber: number }
  | { type: typeof CHECKOUT_CHECK_SET }
  | { type: typeof CHECKOUT_CHECK_CLEAR }
  | { type: typeof CHECKOUT_EMAIL_SET; isEmailValid: boolean | null }
  | { type: typeof CHECKOUT_EMAIL_STATE; isCheckoutEmailState: boolean | null }
  | { type: typeof CHECKOUT_EMAIL_LOADING; isShowEmailLoading: boolean | null }
  | { type: typeof CHECKOUT_SHOW_CONTACT_NUMBER_SET; isShowSaveContactNumber: boolean }
  | { type: typeof CHECKOUT_SAVE_CONTACT_NUMBER_SET; isSaveContactNumber: boolean };

/**
 * The single step keeps `currentStep` 0 pointing at an existing entry before the real steps
 * arrive. The three e-mail values start as null, which sets "nothing asked yet" apart from a false
 * answer.
 */
const initialState: CheckoutDataState = {
  error: false,
  finishedLoading: false,
  data: { steps: [{ spec: { label: '' } }] },
  currentStep: 0,
  checkAllValidity: false,
  isShowEmailLoading: null,
  isEmailValid: null,
  isCheckoutEmailState: null,
  isShowSaveContactNumber: false,
  isSaveContactNumber: true,
};

export const checkoutData = (state: CheckoutDataState = initialState, action: Action): CheckoutDataState => {
  switch (action.type) {
    case CHECKOUT_DATA_SET:
      // Data and id change together, so a reader can compare the id with the chosen rate. An
      // action without an id overwrites the old one with undefined rather than leaving it on the
      // new data.
      return { ...state, data: action.checkoutInfo, redirectId: action.redirectId };
    case CHECKOUT_FINISHED_SET:
      return { ...state, finishedLoading: action.finishedLoading };
    case CHECKOUT_ERROR_SET:
      return { ...state, error: true };
    case CHECKOUT_ERROR_CLEAR:
      return { ...state, error: false };
    case CHECKOUT_STEP_UPDATE:
      // Taken as given, with no check against the number of steps in `data`; keeping the index in
      // range is up to the caller.
      return { ...state, currentStep: action.checkoutStepNumber };
    case CHECKOUT_CHECK_SET:
      return { ...state, checkAllValidity: true };
    case CHECKOUT_CHECK_CLEAR:
      return { ...state, checkAllValidity: false };
    case CHECKOUT_EMAIL_SET:
      // Accepts null as well, which puts the address back to unchecked, for instance after an
      // edit.
      return { ...state, isEmailValid: action.isEmailValid };
    case CHECKOUT_EMAIL_STATE:
      return { ...state, isCheckoutEmailState: action.isCheckoutEmailState };
    case CHECKOUT_EMAIL_LOADING:
      return { ...state, isShowEmailLoading: action.isShowEmailLoading };
    case CHECKOUT_SHOW_CONTACT_NUMBER_SET:
      return { ...state, isShowSaveContactNumber: action.isShowSaveContactNumber };
    case CHECKOUT_SAVE_CONTACT_NUMBER_SET:
      return { ...state, isSaveContactNumber: action.isSaveContactNumber };
    default:
      return state;
  }
};
