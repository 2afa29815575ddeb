/*
 * Checks how the observer keeps its list of actions when one leaves during a round or is entered
 * twice.
 */
import { CloseRequestObserverImpl } from './CloseRequestObserverImpl';

test('a panel that unsubscribes while it closes keeps nobody from being asked', () => {
  const observer = new CloseRequestObserverImpl();
  const asked: string[] = [];
  const first = () => {
    asked.push('first');
    observer.unsubscribe(first);
  };
  observer.subscribe(first);
  observer.subscribe(() => asked.push('second'));

  // The first round asks both, although the first leaves during it. The second round finds only
  // the other.
  observer.notifyAll();
  observer.notifyAll();
  expect(asked).toEqual(['first', 'second', 'second']);
});

test('an action subscribed twice needs two unsubscriptions', () => {
  const observer = new CloseRequestObserverImpl();
  const close = jest.fn();
  observer.subscribe(close);
  observer.subscribe(close);
  // This function was never subscribed, so nothing is removed.
  observer.unsubscribe(() => undefined);
  observer.unsubscribe(close);
  observer.notifyAll();
  expect(close).toHaveBeenCalledTimes(1);
});
