import { describeFailure, type FailureDescription } from '@/platform/describeFailure';
import type { RootAction, RootState } from '@/store/rootReducer';
import type { AppThunk, JourneyKey } from '@/store/types';
import type { HotelsClient } from '../createHotelsClient';
import type { CancelToken } from '../http';
import type { RequestCanceller } from '../RequestCanceller';

export type Step = RootAction | AppThunk<unknown>;

/** The newest request of one kind, for each store. */
export type NewestRequests = WeakMap<JourneyKey, object>;

interface Loading<Reply> {
  /** Once it is cancelled, no request starts, and neither a reply nor a failure changes the store. */
  canceller?: RequestCanceller;
  /** For requests that overtake each other: of any but the newest, only `overtaken` can change something. */
  newest?: NewestRequests;
  /** What an overtaken reply is good for all the same. */
  overtaken?: (reply: Reply, state: RootState) => Step[];
  /** What the store learns at once. */
  start?: Step[];
  /** Takes back the failure of an earlier request, if there was one. */
  recover?: (state: RootState) => Step | false | undefined;
  isNeeded?: (state: RootState) => boolean;
  /** Gets the state as it is after `start`. */
  ask: (client: HotelsClient, state: RootState, cancelToken: CancelToken | undefined) => Promise<Reply>;
  /** If one of these steps fails, those before it stand and `failed` follows. */
  loaded: (reply: Reply, state: RootState) => Step[];
  /** The message is empty when the failure has none. `cause` is the failure itself: never log it as it is. */
  failed: (message: string, failure: FailureDescription, cause: unknown) => Step[];
  /** What the store learns in any case, even when the request was cancelled. */
  end?: Step[];
}

/**
 * How every loading action goes: its steps in the order of the fields above. No failure leaves it, so that a screen
 * reads the outcome from the store alone.
 */
export const load =
  <Reply>({
    canceller,
    newest,
    overtaken = () => [],
    start = [],
    recover,
    isNeeded = () => true,
    ask,
    loaded,
    failed,
    end = [],
  }: Loading<Reply>): AppThunk<Promise<void>> =>
  async (dispatch, getState, { hotelsClient }) => {
    if (canceller?.isCanceled) return;
    const take = (steps: Step[]) => {
      for (const step of steps) dispatch(step);
    };

    take(start);
    const state = getState();
    const recovery = recover?.(state);
    if (recovery) dispatch(recovery);

    const thisRequest = {};
    newest?.set(getState, thisRequest);
    if (!isNeeded(state)) return;

    const isOvertaken = () => newest !== undefined && newest.get(getState) !== thisRequest;
    const isDropped = () => canceller?.isCanceled || isOvertaken();

    try {
      const reply = await ask(hotelsClient, state, canceller?.createCancelToken());
      if (!canceller?.isCanceled) take(isOvertaken() ? overtaken(reply, getState()) : loaded(reply, state));
    } catch (failure) {
      const description = describeFailure(failure);
      if (!isDropped()) take(failed(description.message ?? '', description, failure));
    }
    if (!isOvertaken()) take(end);
  };
