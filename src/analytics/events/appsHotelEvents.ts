/*
 * Sends AppsHotelEvent events, told apart by their actionType. Most are plain button or display
 * events that carry nothing beyond where they came from, and these are made by log from an action
 * type alone. A change of price type needs further details, so it builds its event itself.
 */
import { harmless } from '@/analytics/harmless';
import { ActionType, PriceType } from '@/analytics/schema/generated/enumerations/apps_hotel';
import { sendMiniEvent } from './sendMiniEvent';
import { lookUp, type Text } from './values';

/**
 * What the events have in common; each field may be left out and is then sent as undefined.
 */
interface Origin {
  trafficSource?: Text;
  impressionId?: Text;
  pageName?: Text;
}

/**
 * sourceType and targetType are the words before and after the change, expected to be keys of
 * priceTypes.
 */
interface PriceTypeChange extends Origin {
  sourceType: Text;
  targetType: Text;
  searchNights: number;
}

/**
 * Keyed by the words that callers use: a change from 'per' to 'total' is sent as PER_NIGHT to
 * TOTAL.
 */
const priceTypes = { per: PriceType.PER_NIGHT, total: PriceType.TOTAL };

/**
 * Called once per action while the module loads, it returns the function that callers use later.
 * The three fields are picked by name, so other properties of the object a caller passes stay out
 * of the event.
 */
const log =
  (actionType: ActionType) =>
  ({ trafficSource, impressionId, pageName }: Origin) =>
    sendMiniEvent('apps_hotel', 'AppsHotelEvent', { actionType, trafficSource, impressionId, pageName });

export const appsHotelEvents = harmless({
  logPriceTypeChanged: ({
    trafficSource,
    impressionId,
    pageName,
    sourceType,
    targetType,
    searchNights,
  }: PriceTypeChange) =>
    sendMiniEvent('apps_hotel', 'AppsHotelEvent', {
      actionType: ActionType.PRICE_TYPE_CHANGED,
      trafficSource,
      impressionId,
      pageName,
      priceTypeChangeInfo: {
        sourceType: lookUp(priceTypes, sourceType),
        targetType: lookUp(priceTypes, targetType),
        searchNights,
      },
    }),
  logMapManualSearchButtonAppear: log(ActionType.MAP_MANUAL_SEARCH_BUTTON_APPEAR),
  logMapManualSearchButtonClick: log(ActionType.MAP_MANUAL_SEARCH_BUTTON_CLICK),
  logRefreshSearchButtonClick: log(ActionType.REFRESH_SEARCH),
  logBackToResultsButtonClick: log(ActionType.BACK_TO_RESULTS),
  logManageBookingButtonClick: log(ActionType.MANAGE_BOOKING_BUTTON_CLICK),
  logBookingDetailCheckRefundButtonClick: log(ActionType.BOOKING_DETAIL_CHECK_REFUND_BUTTON_CLICK),
  logBookingDetailViewHotelButtonClick: log(ActionType.BOOKING_DETAIL_VIEW_HOTEL_BUTTON_CLICK),
  logBookingDetailTaxiHelpButtonClick: log(ActionType.BOOKING_DETAIL_TAXI_HELP_BUTTON_CLICK),
  logBookingDetailCancelBookingButtonClick: log(ActionType.BOOKING_DETAIL_CANCEL_BOOKING_BUTTON_CLICK),
  logBookingDetailSendConfirmationEmailButtonClick: log(
    ActionType.BOOKING_DETAIL_SEND_CONFIRMATION_EMAIL_BUTTON_CLICK,
  ),
  logBookingDetailSendBookingVoucherButtonClick: log(
    ActionType.BOOKING_DETAIL_SEND_BOOKING_VOUCHER_BUTTON_CLICK,
  ),
  logBookingDetailSendEReceiptButtonClick: log(ActionType.BOOKING_DETAIL_SEND_E_RECEIPT_BUTTON_CLICK),
});
