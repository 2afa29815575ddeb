/** How a sheet asks its open panel to close as if the traveller had cancelled. */
export interface CloseRequestObserver {
  subscribe(action: () => void): void;
  unsubscribe(action: () => void): void;
}

export class CloseRequestObserverImpl implements CloseRequestObserver {
  private actions: (() => void)[] = [];

  subscribe(action: () => void) {
    this.actions = [...this.actions, action];
  }

  unsubscribe(action: () => void) {
    const index = this.actions.indexOf(action);
    this.actions = this.actions.filter((_, at) => at !== index);
  }

  /** A panel unsubscribes while it closes. The running loop keeps the old list, so that it skips nobody. */
  notifyAll() {
    for (const action of this.actions) action();
  }
}

/** For a panel that stands without a sheet. */
export class StubCloseRequestObserver implements CloseRequestObserver {
  subscribe() {}
  unsubscribe() {}
}
