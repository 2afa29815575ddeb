/*
 * Turns what happens in the checkout into analytics records. Each function takes the store's
 * state, reads from it the visit or the step on show, and sends records to one or more of the
 * background log, the hotel action events and monitoring. They keep no state of their own, so the
 * moment of the state that is passed in decides what is reported, above all the step in an event's
 * name.
 */
import { BookingSummaryBookActionEvents } from '@/analytics/events/BookingSummaryBookActionEvents';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { harmless } from '@/analytics/harmless';
import {
  ActionNames,
  EventDetails,
  EventSeverity,
  logNewRelicErrorEvents,
  ScreenNames,
} from '@/analytics/monitoring';
import { reporterOf, screenEventNames, visitOf } from '@/analytics/screenEvents';
import { logAppLevelEvent } from '@/app/appLevelEvents';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { analyticsPrefix } from '@/platform/configuration';
import type { EventRecord } from '@/platform/host/CoreAnalyticsBridge';
import { checkoutPageKey } from '@/platform/screenKeys';
import type { Rate } from '@/store/model/prices';
import type { RootState } from '@/store/rootReducer';
import { getForm } from '../../payment/paymentSelectors';
import { getCurrentStepId } from './checkoutState';

/**
 * Two names for the same page: this one goes into the hotel action events, while `eventName`
 * starts the names of background events.
 */
const checkoutAnalyticsName = screenEventNames[checkoutPageKey];
const { eventName, monitor } = reporterOf(checkoutPageKey);

/** A package would do this for every alphabet, at the cost of 60 KiB of bytecode. */
const upperCamelCase = (id: string) => id.replace(/(?:^|_)(.)/g, (_, letter: string) => letter.toUpperCase());

/** "Hotels_Checkout_YourDetails", after the step that is on show at the moment. */
export const getAnalyticsEventPrefix = (state: RootState) =>
  `${eventName}_${upperCamelCase(getCurrentStepId(state))}`;

/**
 * Puts the step in front: "NextTapped" becomes "Hotels_Checkout_YourDetails_NextTapped" while the
 * details are on show.
 */
const log = (state: RootState, name: string, record: EventRecord = {}) =>
  logBackgroundEvent(`${getAnalyticsEventPrefix(state)}_${name}`, record);

export const checkoutEvents = harmless({
  // Reports the checkout page as such, without a step in its name; `stepReady` does that for the
  // single steps.
  stepOpened: (state: RootState) => {
    const visit = visitOf(state.queryParameters);
    HotelsActionEvents.logPageLoad(visit.trafficSource, visit.impressionId, checkoutAnalyticsName);
    monitor(ActionNames.PAGE_LOADED, EventDetails.CHECKOUT_PAGE_LOADED, visit, 'CheckoutContainer');
  },

  // `isPayment` picks the event, but the prefix of the background event comes from the state. The
  // two have to speak of the same step, or the name contradicts itself.
  stepReady: (state: RootState, isPayment: boolean) => {
    const visit = visitOf(state.queryParameters);
    const event = isPayment ? 'PaymentPage_Loaded' : 'YourDetailPage_Loaded';
    log(state, event);
    HotelsActionEvents.logPageLoad(
      visit.trafficSource,
      visit.impressionId,
      `${checkoutAnalyticsName}_${event}`,
    );
    // Monitoring gets the same action and details as in `stepOpened`; `step` and the component's
    // name tell the records apart.
    const record = { ...visit, step: isPayment ? 'payment' : 'guestDetail' };
    monitor(ActionNames.PAGE_LOADED, EventDetails.CHECKOUT_PAGE_LOADED, record, 'CheckoutForm');
  },

  // The type is passed on as it comes, along with the hotel, to both the action events and
  // monitoring.
  policyChanged: (state: RootState, policyChangedType: string) => {
    const visit = visitOf(state.queryParameters);
    const { hotelId } = state.queryParameters;
    HotelsActionEvents.logCheckoutPolicyChanged(
      visit.trafficSource,
      visit.impressionId,
      policyChangedType,
      hotelId,
    );
    const record = { ...visit, policyChangedType, hotelId };
    monitor(ActionNames.POLICY_CHECK, EventDetails.POLICY_HAS_CHANGED, record, 'CheckoutForm');
  },

  /** The reports expect it after every change of the checkout. */
  checkoutUpdated: ({ redirect }: RootState) =>
    logBackgroundEvent('HotelsBook', { DeeplinkURL: redirect.id }),

  androidBackTapped: (state: RootState) => log(state, 'AndroidBackTapped'),

  // Needs the state from before the step changes: index 0 is reported as "your_detail", any higher
  // one as "payment".
  navigateBackTapped: (state: RootState) =>
    log(state, 'NavigateBackTapped', {
      currentStep: state.checkoutData.currentStep > 0 ? 'payment' : 'your_detail',
    }),

  // Meant for the state in which the step is still the old one, as the name of its background
  // event is built from it. `nextStepTapped` is the counterpart after the change.
  nextTapped: (state: RootState) => {
    const visit = visitOf(state.queryParameters);
    HotelsActionEvents.logCheckoutNextButtonClicked(visit.trafficSource, visit.impressionId);
    log(state, 'NextTapped');
    monitor(ActionNames.BUTTON_CLICKED, EventDetails.CHECKOUT_NEXT_BUTTON_CLICKED, visit, 'CheckoutForm');
  },

  /** After the step has changed, so that it carries the name of the next one. */
  nextStepTapped: (state: RootState) => log(state, 'NextStepTapped'),

  // Reports one press on the book button to five receivers. The form is read from the state as it
  // is at that moment, and the rate is the one being booked.
  bookTapped: (state: RootState, { href, cugDeal, couponDeal }: Rate) => {
    const visit = visitOf(state.queryParameters);
    const { trafficSource, impressionId } = visit;
    const { your_details, payment } = getForm(state);
    // An empty string stands in where there is no card holder, for instance because the payment
    // part isn't in the form, so that `includes` below can be called.
    const holder = payment?.cardHolderFullName ?? '';
    // Only the first guest is compared with the card holder.
    const guest = your_details?.multipleNames?.[0];
    const { paymentMethod } = state.payment;

    BookingSummaryBookActionEvents.logBookingSummaryBookAction(
      `${analyticsPrefix}${checkoutAnalyticsName}`,
      impressionId,
    );
    HotelsActionEvents.logCheckoutBookButtonClicked(trafficSource, impressionId);
    // The names are reduced to two yes-or-no values. The comparison is exact: for guest Mary
    // Smith, "Mary Smith" is consistent, but "MARY SMITH" or a second space between the names is
    // not. An empty form gives false for both.
    monitor(
      ActionNames.BUTTON_CLICKED,
      EventDetails.CHECKOUT_BOOK_BUTTON_CLICKED,
      {
        ...visit,
        existWhiteSpace: holder.includes(' '),
        nameConsistency: holder === `${guest?.firstName} ${guest?.lastName}`,
      },
      'CheckoutForm',
    );
    // `isCug` and `isCoupon` tell whether the booked rate carries such a deal; `hasCoupon` comes
    // from the store and is independent of the rate.
    log(state, 'BookTapped', {
      paymentMethod,
      isCug: Boolean(cugDeal),
      isCoupon: Boolean(couponDeal),
      hasCoupon: state.hasCoupon,
      openedFromHotelsDayView: state.openedFromHotelsDayView,
    });
    // This event goes by the rate's reference and has no step in its name.
    logAppLevelEvent('booking__submitted', { rate_id: href.rateRef, paymentMethod });
  },

  // The method is an argument, so the record doesn't depend on whether the store already holds the
  // new choice.
  paymentMethodChosen: (state: RootState, paymentMethod: string) =>
    log(state, 'Payment_Selection', { paymentMethod }),

  contactNumberOffered: (state: RootState) =>
    monitor(
      ActionNames.CONTENT_LOADED,
      EventDetails.SAVE_CONTACT_NUMBER_CONTENT_LOADED,
      visitOf(state.queryParameters),
      'SaveContactNumber',
    ),

  // Logged for both values of `status`, so a record alone doesn't mean that the number was saved.
  contactNumberSaved: (state: RootState, status: boolean) =>
    monitor(
      ActionNames.BUTTON_CLICKED,
      EventDetails.SAVE_CONTACT_NUMBER_STATUS_SET,
      { ...visitOf(state.queryParameters), status },
      'SaveContactNumber',
    ),

  /** The partner asks for something that this version of the app doesn't know. */
  formNotBuilt: (state: RootState, message: string) =>
    logNewRelicErrorEvents(
      ScreenNames.CHECKOUT,
      'CheckoutForm',
      ActionNames.ERROR_HANDLE,
      EventDetails.SCENE_SCREEN_ERROR_HANDLE,
      EventSeverity.ERROR,
      message,
      null,
      visitOf(state.queryParameters),
    ),
});
