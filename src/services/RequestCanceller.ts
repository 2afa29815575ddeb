import type { CancelToken } from './http';

/**
 * Ties together the requests of one series, so that a screen can abandon them at once. A token made after
 * `cancel()` is live: whoever starts a request looks at `isCanceled` first.
 */
export class RequestCanceller {
  isCanceled = false;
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
}
