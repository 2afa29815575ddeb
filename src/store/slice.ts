import { keepUnchanged } from './keepUnchanged';

/**
 * A slice's reducer: answers the next value, or the very same value when the action is none of its own.
 * It never changes the value in place.
 */
export type SliceReducer<State, Action> = (state: State | undefined, action: Action) => State;

/** The first value of a slice that holds a text or number later; readers take it as "no value". */
export type NoValue = Readonly<Record<string, never>>;

export const textOf = (value: string | NoValue | undefined) => (typeof value === 'string' ? value : '');

/** What slices filled from the back end have in common. */
export interface LoadingState {
  error: boolean;
  errorMessage?: string | null;
}

/** A step that a slice leaves out has no action. */
type StepAction<Type extends string, Payload = unknown> = Type extends string
  ? { type: Type } & Payload
  : never;

/**
 * The reducer of a slice filled from the back end. The steps are the same everywhere; what a slice does
 * differently (names of flags, what a failure empties) stands in the arguments:
 *
 *     export const refundStatus = loadingSlice(initialState, {
 *       data: { type: REFUNDSTATUS_SET, payload: 'results', field: 'results' },
 *       finished: { type: REFUNDSTATUS_FINISHED_SET, payload: 'finishedLoading', field: 'finishedLoading' },
 *       failed: { type: REFUNDSTATUS_ERROR_SET, also: { results: {} } },
 *       recovered: { type: REFUNDSTATUS_ERROR_CLEAR, also: { errorMessage: null } },
 *     });
 *
 * `also` names further fields that the step sets. Data that equals what is held changes nothing, so that nobody draws
 * it again: whoever waits for an answer follows the finished flag.
 */
export const loadingSlice =
  <
    State extends LoadingState,
    DataType extends string = never,
    DataPayload extends string = never,
    DataField extends keyof State = never,
    FinishedType extends string = never,
    FinishedPayload extends string = never,
    FailedType extends string = never,
    RecoveredType extends string = never,
    ResetType extends string = never,
  >(
    initialState: State,
    steps: {
      data?: { type: DataType; payload: DataPayload; field: DataField; also?: Partial<NoInfer<State>> };
      finished?: { type: FinishedType; payload: FinishedPayload; field: keyof NoInfer<State> };
      failed?: { type: FailedType; also?: Partial<NoInfer<State>> };
      recovered?: { type: RecoveredType; also?: Partial<NoInfer<State>> };
      /** Everything back to the first state. */
      reset?: { type: ResetType };
    },
  ): SliceReducer<
    State,
    | StepAction<DataType, Record<DataPayload, State[DataField]>>
    | StepAction<FinishedType, Record<FinishedPayload, boolean>>
    | StepAction<FailedType, { errorMessage: string }>
    | StepAction<RecoveredType | ResetType>
  > =>
  (state = initialState, action) => {
    const { data, finished, failed, recovered, reset } = steps;
    const payload = action as Record<string, unknown>;
    switch (action.type) {
      case data?.type:
        return {
          ...state,
          ...data!.also,
          [data!.field]: keepUnchanged(state[data!.field], payload[data!.payload]),
        };
      case finished?.type:
        return { ...state, [finished!.field]: payload[finished!.payload] };
      case failed?.type:
        return { ...state, error: true, errorMessage: payload.errorMessage, ...failed?.also };
      case recovered?.type:
        return { ...state, error: false, ...recovered?.also };
      case reset?.type:
        return initialState;
      default:
        return state;
    }
  };

/** A slice that only a preloaded state sets and no action changes. */
export const handedOver =
  <State>(initialState: State): SliceReducer<State, never> =>
  (state = initialState) =>
    state;
