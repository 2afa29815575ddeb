/*
 * Keeps one flag, false until an action sets it; the last value dispatched wins.
 */
import { HAS_COUPON_SET } from '../actionTypes';

type HasCouponState = boolean;

type Action = { type: typeof HAS_COUPON_SET; hasCoupon: boolean };

export const hasCoupon = (state: HasCouponState = false, action: Action): HasCouponState =>
  action.type === HAS_COUPON_SET ? action.hasCoupon : state;
