import type { RootAction, RootState } from '@/store/rootReducer';
import type { TrackerEvent } from './trackerEvent';

export interface StoreAccess {
  /** The state before the action: the tracker runs ahead of the reducers. */
  getState(): RootState;
}

/** Turns the actions of one type into the event that reports them; throws when the action lacks what it needs. */
export class BaseLogHandler {
  /** `never`: the tracker holds handlers of all types, and gives each only its own actions. */
  private constructor(
    readonly actionType: string,
    readonly createEvent: (action: never, store: StoreAccess) => TrackerEvent,
  ) {}

  static for<Type extends RootAction['type']>(
    actionType: Type,
    createEvent: (action: Extract<RootAction, { type: Type }>, store: StoreAccess) => TrackerEvent,
  ): BaseLogHandler {
    return new BaseLogHandler(actionType, createEvent);
  }
}
