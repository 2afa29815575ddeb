/*
 * Keeps the state of a payment: the chosen method, whether several payments are offered, the
 * response and its success, and the error. Each action changes its own part only, so the caller
 * must dispatch all that belong to one outcome.
 */
import {
  PAYMENT_METHOD_SET,
  PAYMENT_MULTI_PAYMENTS_SET,
  PAYMENT_PAY_ERR_CLEAR,
  PAYMENT_PAY_ERR_SET,
  PAYMENT_PAY_RSP_SET,
  PAYMENT_PAY_RSP_SUCCESS_SET,
} from '../actionTypes';
import type { PAYMENT_METHODS } from '../constants';
import type { LoadingState } from '../slice';

/**
 * The union of the values in `PAYMENT_METHODS`, so a method added there is accepted here too.
 */
export type PaymentMethod = (typeof PAYMENT_METHODS)[keyof typeof PAYMENT_METHODS];

interface PaymentState extends LoadingState {
  isSuccess: boolean;
  paymentRsp: object | null;
  hasMultiPayments: boolean;
  /**
   * Null until a method is chosen; the action's type offers no way back to null.
   */
  paymentMethod: PaymentMethod | null;
}

type Action =
  | { type: typeof PAYMENT_PAY_RSP_SUCCESS_SET; isSuccess: boolean }
  | { type: typeof PAYMENT_PAY_RSP_SET; paymentRsp: object | null }
  | { type: typeof PAYMENT_MULTI_PAYMENTS_SET; hasMultiPayments: boolean }
  | { type: typeof PAYMENT_METHOD_SET; paymentMethod: PaymentMethod }
  | { type: typeof PAYMENT_PAY_ERR_SET; errorMessage: string }
  | { type: typeof PAYMENT_PAY_ERR_CLEAR };

const initialState: PaymentState = {
  isSuccess: false,
  paymentRsp: null,
  hasMultiPayments: false,
  paymentMethod: null,
  error: false,
  errorMessage: null,
};

export const payment = (state: PaymentState = initialState, action: Action): PaymentState => {
  switch (action.type) {
    case PAYMENT_PAY_RSP_SUCCESS_SET:
      return { ...state, isSuccess: action.isSuccess };
    case PAYMENT_PAY_RSP_SET:
      return { ...state, paymentRsp: action.paymentRsp };
    case PAYMENT_MULTI_PAYMENTS_SET:
      return { ...state, hasMultiPayments: action.hasMultiPayments };
    case PAYMENT_METHOD_SET:
      return { ...state, paymentMethod: action.paymentMethod };
    case PAYMENT_PAY_ERR_SET:
      // Leaves `isSuccess` and `paymentRsp` as they were, so values from an earlier attempt can
      // stand beside the error.
      return { ...state, error: true, errorMessage: action.errorMessage };
    case PAYMENT_PAY_ERR_CLEAR:
      // The message goes with the error, back to the null it started with.
      return { ...state, error: false, errorMessage: null };
    default:
      return state;
  }
};
