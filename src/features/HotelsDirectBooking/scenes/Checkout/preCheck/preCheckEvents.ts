/*
 * Reports how the checkout's price check went to up to three receivers: the background log, the
 * hotel action events and New Relic. Each event takes the store's state as an argument and derives
 * the traffic source and impression from it through journeyOf, so nothing is remembered between
 * calls. Outcomes from testOutcome are translated by the lookup tables into the values that the
 * events carry. Errors and found changes go to all three receivers, the other events to one.
 */
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { PriceCheckFailureType, PriceCheckLevel } from '@/analytics/events/valueTables';
import { harmless } from '@/analytics/harmless';
import {
  ActionNames,
  type EventDetail,
  EventDetails,
  EventSeverity,
  logNewRelicErrorEvents,
  logNewRelicEvents,
  ScreenNames,
} from '@/analytics/monitoring';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import type { EventRecord } from '@/platform/host/CoreAnalyticsBridge';
import type { Rate } from '@/store/model/prices';
import type { RootState } from '@/store/rootReducer';
import { getSearchId } from '@/store/slices/searchId';
import { journeyOf } from '../../../payment/monitorPayment';
import type { CheckLevel, Outcome, TestStatus } from './testOutcome';

const pageName = ScreenNames.CHECKOUT;
const component = 'AvailabilityAndPriceCheckOnCheckoutPage';

/**
 * Both directions of a price change become the same state here; only FAILURE_TYPE_MAPPING keeps
 * them apart. For priceDecreased, firstAnswer sends PRICE_CHANGED while changeFound sends
 * PRICE_DOWN. As a full Record, it won't compile until a new status gets an entry.
 */
const preCheckStates: Record<TestStatus, string> = {
  testSucceeded: 'RATE_AVAILABLE',
  entityUnavailable: 'ROOM_UNAVAILABLE',
  priceIncreased: 'PRICE_CHANGED',
  priceDecreased: 'PRICE_CHANGED',
};

/**
 * Partial because CheckLevel also holds 'dbook', which has no counterpart here and would look up
 * as undefined. An Outcome carries just 'hotel' or 'rate'.
 */
const CHECK_LEVEL_MAPPING: Partial<Record<CheckLevel, PriceCheckLevel>> = {
  hotel: PriceCheckLevel.HOTEL,
  room: PriceCheckLevel.ROOM,
  rate: PriceCheckLevel.RATE,
};

const FAILURE_TYPE_MAPPING: Partial<Record<TestStatus, PriceCheckFailureType>> = {
  entityUnavailable: PriceCheckFailureType.ENTITY_UNAVAILABLE,
  priceIncreased: PriceCheckFailureType.PRICE_UP,
  priceDecreased: PriceCheckFailureType.PRICE_DOWN,
};

/**
 * The record is spread last, so a key in it wins over the same key from the journey or the hotel
 * id. Passing undefined, as pricesUpdated does when an outcome has no details, falls back to the
 * empty record.
 */
const monitor = (state: RootState, detail: EventDetail, record: EventRecord = {}) =>
  logNewRelicEvents(pageName, component, ActionNames.CHECK_PRICE, detail, {
    ...journeyOf(state),
    hotelId: state.queryParameters.hotelId,
    ...record,
  });

export const preCheckEvents = harmless({
  failed: (state: RootState, errorMessage = '') => {
    const journey = journeyOf(state);
    logBackgroundEvent('CheckAvailAndPriceError', { pageName, errorMessage });
    HotelsActionEvents.logCheckPriceError(journey.trafficSource, journey.impressionId, errorMessage);
    // Goes past monitor, because errors have a logger of their own with severity and message. It
    // therefore carries the journey alone, without the hotel id that monitor adds.
    logNewRelicErrorEvents(
      pageName,
      component,
      ActionNames.CHECK_PRICE,
      EventDetails.CHECKOUT_CHECK_PRICE_ERROR,
      EventSeverity.ERROR,
      errorMessage,
      null,
      journey,
    );
  },

  rateAnswered: (state: RootState) => monitor(state, EventDetails.CHECKOUT_CHECK_PRICE),

  pricesUpdated: (state: RootState, details: Outcome['details']) =>
    monitor(state, EventDetails.CHECKOUT_CHECK_PRICE_UPDATE, details),

  /** The first answer of all, while the guest's details are filled in. */
  firstAnswer: (state: RootState, { href, cugDeal }: Rate, { status, details }: Outcome) => {
    const { trafficSource, impressionId } = journeyOf(state);
    // The arguments are told apart by position alone. Price and currency are there when
    // rateOutcome read them from the partner's answer; an outcome of hotelOutcome has no details
    // and leaves both undefined.
    HotelsActionEvents.logCheckoutPreCheckState(
      state.queryParameters.hotelId,
      href.roomRef,
      href.rateRef,
      cugDeal,
      false,
      getSearchId(state),
      preCheckStates[status],
      state.redirect.id,
      trafficSource,
      impressionId,
      details?.price,
      details?.currency,
    );
  },

  changeFound: (state: RootState, { status, level, details }: Outcome, isFirstTimePreCheck: boolean) => {
    const { trafficSource, impressionId } = journeyOf(state);
    const { hotelId } = state.queryParameters;
    const failureType = FAILURE_TYPE_MAPPING[status];
    const checkLevel = CHECK_LEVEL_MAPPING[level];
    logBackgroundEvent('CheckAvailAndPriceFailure', { pageName, testStatus: status, level, ...details });
    // The hotel id goes in as a number here, whereas monitor passes it on as the store holds it.
    HotelsActionEvents.logCheckPriceFailure(
      trafficSource,
      impressionId,
      Number.parseInt(hotelId ?? '', 10),
      failureType,
      checkLevel,
      details?.price,
      details?.currency,
      state.redirect.id,
    );
    // Enum values and the flag are turned into text for the record, so false arrives as 'false'.
    // Whether this was the first check is told to New Relic alone.
    monitor(state, EventDetails.CHECKOUT_CHECK_PRICE_FAILURE, {
      failureType: String(failureType),
      checkLevel: String(checkLevel),
      isFirstTimePreCheck: String(isFirstTimePreCheck),
      ...details,
    });
  },
});
