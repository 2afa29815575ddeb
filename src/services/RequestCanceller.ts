import type { CancelToken } from './http';

/**
 * Ties together the requests of one series, so that a screen can abandon them at once. A token made after
 * `cancel()` is live: whoever starts a request looks at `isCanceled` first.
 */
export class RequestCanceller {
  isCanceled = false;
  /** A series that has been closed ends with the request under way. */
  isClosed = false;
  readonly ctsList: AbortController[] = [];

  createCancelToken(): CancelToken {
    const source = new AbortController();
    this.ctsList.push(source);
    return source.signal;
  }

  cancel() {
    this.isCanceled = true;
    for (const source of this.ctsList) source.abort();
  }

  /** For a screen that is left: nobody waits for further polls, but the request under way may finish. */
  close() {
    this.isClosed = true;
  }
}
