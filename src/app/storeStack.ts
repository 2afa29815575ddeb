import type { AppStore } from '@/store/types';

/** One store per journey that is open, the one in front last. */
const stores: AppStore[] = [];

export const storeStack = {
  top: (): AppStore | undefined => stores.at(-1),
  push: (store: AppStore): void => {
    stores.push(store);
  },
  /** Pages don't always close in the order in which they opened, so a store goes by itself, not by its place. */
  remove: (store: AppStore): void => {
    const place = stores.indexOf(store);
    if (place >= 0) stores.splice(place, 1);
  },
};
