import type { RootState } from '@/store/rootReducer';
import type { AppStore } from '@/store/types';

/** Resolves as soon as `isSo` is true of the state, at the latest after `patience` milliseconds. */
export const untilStore = (store: AppStore, isSo: (state: RootState) => boolean, patience: number) =>
  new Promise<void>(resolve => {
    if (isSo(store.getState())) return resolve();
    const stop = () => {
      clearTimeout(timer);
      unsubscribe();
      resolve();
    };
    const timer = setTimeout(stop, patience);
    const unsubscribe = store.subscribe(() => {
      if (isSo(store.getState())) stop();
    });
  });
