import { clamp } from 'es-toolkit/math/clamp';
import { requestCulture } from '@/platform/culture';
import { ONE_MINUTE } from '@/platform/dates';
import { usableDelay } from '@/platform/delays';
import { createUuid } from '@/platform/uuid';
import { checkAvailAndChange, checkRateAvailAndChange, isRate } from '@/services/actions/prices';
import { RequestCanceller } from '@/services/RequestCanceller';
import { chooseRoomRate } from '@/store/actions/common';
import {
  clearCheckHotelPricesReadyFlag,
  clearCheckRatePriceReadyFlag,
  setCheckRatePriceDropFlag,
} from '@/store/actions/priceChecks';
import { isNightOver } from '@/store/isNightOver';
import { getNightType } from '@/store/selectors/prices';
import { getChosenRate } from '@/store/selectors/rates';
import { getCheckInDate, getNights } from '@/store/selectors/stayDates';
import type { AppStore } from '@/store/types';
import { preCheckEvents } from './preCheckEvents';
import { calculateHotelPricesByPrecheck } from './priceChanges';
import { replacePrices } from './replacePrices';
import { hotelOutcome, type LeftOpen, type Outcome, rateOutcome, TEST_STATUS } from './testOutcome';

const DEFAULT_INTERVAL = ONE_MINUTE;

/**
 * Asks again and again whether the chosen rate is still available at its price, for as long as its step is in front. Each
 * step has its own. The next question is asked some time after an answer was read; while the traveller has to decide,
 * and after an answer that can't be read, there is none.
 */
export class PriceWatch {
  private canceller = new RequestCanceller();
  private timer: ReturnType<typeof setTimeout> | undefined;
  private isInFront = false;
  /**
   * When to ask next, by the clock: a phone's timers stand still while it sleeps. Long past until an answer is read,
   * undefined while no question is to follow.
   */
  private dueAt: number | undefined = 0;
  private hasAsked = false;
  private hasAnswer = false;
  /** The back end has switched off the questions about a single rate. */
  private preCheckDisabled = false;

  constructor(
    private readonly store: AppStore,
    private readonly isFirstStep: boolean,
    /** Told what the traveller has to decide about: `goOn` or `accept` follows. */
    private readonly onChange: (outcome: Outcome) => void,
    /** Told that the room can't be had any more for the night that it was chosen for. */
    private readonly onNightOver: () => void,
  ) {}

  setInFront(isInFront: boolean) {
    this.isInFront = isInFront;
    // Nobody would see the answer: the question stays due.
    this.canceller.cancel();
    this.wait();
  }

  /** The traveller books at the new price. */
  goOn(outcome: Outcome) {
    this.accept(outcome);
    this.schedule();
  }

  /** Stores the new prices, which the hotel's page below shows, too. */
  accept({ prices, details, href }: Outcome) {
    const { dispatch, getState } = this.store;
    if (!prices) return;
    dispatch(replacePrices(prices));
    // At a new price the partner may also have a new reference for the room, which would pass for sold out.
    if (href && !getChosenRate(getState()))
      dispatch(chooseRoomRate(href.partnerRef, href.roomRef, href.rateRef));
    if (details) preCheckEvents.pricesUpdated(getState(), details);
  }

  private isNightOver() {
    return isNightOver(getCheckInDate(this.store.getState()));
  }

  private interval() {
    const { priceAndAvailabilityCheckInterval } = this.store.getState().config;
    return usableDelay(priceAndAvailabilityCheckInterval ?? 0, DEFAULT_INTERVAL);
  }

  private schedule() {
    this.dueAt = Date.now() + this.interval();
    this.wait();
  }

  private wait() {
    clearTimeout(this.timer);
    if (!this.isInFront) return;
    if (this.isNightOver()) return this.onNightOver();
    if (this.dueAt === undefined) return;
    // Never longer than usual, even if the clock was set back meanwhile.
    this.timer = setTimeout(() => this.ask(), clamp(this.dueAt - Date.now(), 0, this.interval()));
  }

  /** `leftOpen`: what the answer just read didn't say. It counts for this one question. */
  private async ask(leftOpen?: LeftOpen) {
    if (this.isNightOver()) return this.onNightOver();
    const { dispatch, getState } = this.store;
    const canceller = new RequestCanceller();
    this.canceller = canceller;
    this.dueAt = 0;

    const asksHotel = this.preCheckDisabled || leftOpen !== undefined;
    await dispatch(asksHotel ? this.hotelQuestion(canceller) : this.rateQuestion(canceller));
    if (canceller.isCanceled) return;
    this.dueAt = undefined;

    const state = getState();
    const { error, errorMessage } = state.checkPricesAndAvailability;
    dispatch(clearCheckHotelPricesReadyFlag());
    dispatch(clearCheckRatePriceReadyFlag());
    if (error) {
      preCheckEvents.failed(state, errorMessage ?? undefined);
      this.schedule();
      return;
    }
    const outcome = asksHotel ? this.readHotel(leftOpen === 'gone') : this.readRate();
    const isFirstAnswer = this.isFirstStep && !this.hasAnswer;
    this.hasAnswer = true;
    if (outcome === 'price' || outcome === 'gone') this.ask(outcome);
    else if (outcome) this.settle(outcome, isFirstAnswer);
  }

  private hotelQuestion(canceller: RequestCanceller) {
    const { hotelId } = this.store.getState().queryParameters;
    return checkAvailAndChange({ ...requestCulture, hotelId }, canceller, true, createUuid());
  }

  private rateQuestion(canceller: RequestCanceller) {
    const state = this.store.getState();
    const rate = getChosenRate(state);
    // Only the very first question of a checkout may be answered from what the back end remembers.
    const priceConsistencyCheck = this.hasAsked || !this.isFirstStep;
    this.hasAsked = true;
    return checkRateAvailAndChange(
      {
        ...requestCulture,
        hotelId: state.queryParameters.hotelId,
        roomId: rate?.href.roomRef,
        rateId: rate?.href.rateRef,
        closedUserGroups: rate?.closedUserGroups ?? [],
        bookingData: rate?.bookingData,
        priceConsistencyCheck,
      },
      canceller,
    );
  }

  private readRate(): Outcome | LeftOpen | undefined {
    const state = this.store.getState();
    const { precheckPrices } = state.checkPricesAndAvailability;
    const rate = getChosenRate(state);
    if (!rate) return undefined;
    preCheckEvents.rateAnswered(state);
    this.preCheckDisabled = precheckPrices.preCheckDisabled === true;
    if (this.preCheckDisabled) return 'price';
    if (!isRate(precheckPrices.rate)) return 'gone';
    return rateOutcome(precheckPrices, () =>
      calculateHotelPricesByPrecheck(state.hotelPrices.prices, precheckPrices, rate, this.stay()),
    );
  }

  private readHotel(isGone: boolean): Outcome | undefined {
    const state = this.store.getState();
    const rate = getChosenRate(state);
    return rate
      ? hotelOutcome(state.checkPricesAndAvailability.hotelPrices, rate, isGone, this.stay())
      : undefined;
  }

  private stay() {
    const state = this.store.getState();
    return { nightType: getNightType(state), nights: getNights(state) };
  }

  private settle(outcome: Outcome, isFirstAnswer: boolean) {
    const { dispatch, getState } = this.store;
    const state = getState();
    const rate = getChosenRate(state);
    if (isFirstAnswer && rate) preCheckEvents.firstAnswer(state, rate, outcome);
    if (outcome.status === TEST_STATUS.TEST_SUCCEEDED) {
      this.schedule();
      return;
    }
    preCheckEvents.changeFound(state, outcome, isFirstAnswer);
    if (outcome.status === TEST_STATUS.PRICE_DECREASED) {
      this.goOn(outcome);
      dispatch(setCheckRatePriceDropFlag(true));
    } else this.onChange(outcome);
  }
}
