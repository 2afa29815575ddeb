import type { AppStore } from '@/store/types';

/** An open page. It has no store until its journey has begun. */
export interface OpenPage {
  name: string | undefined;
  store?: AppStore;
  /** It had to start the journey that it wanted to join: that one outlives it, for the screens after it. */
  startsForOthers?: boolean;
  /** Takes the page's body away, with all that it does. */
  empty(): void;
}

/** The page that was in front last stands last. */
let pages: readonly OpenPage[] = [];
const allBut = (page: OpenPage) => pages.filter(other => other !== page);

/**
 * Whose journey a page joins. Phones remove a closed page late, when the traveller may have gone on from the one below
 * it, and tabs hold pages side by side: so it is the page in front that counts, not the one that opened last.
 */
export const storeStack = {
  /** The store of the page in front. */
  top: (): AppStore | undefined => pages.findLast(({ store }) => store)?.store,
  /** Which of these pages the journey in front has: other tabs have theirs. */
  pageInJourney: (names: readonly string[]): string | undefined => {
    const journey = storeStack.top();
    return pages.find(({ name = '', store }) => store === journey && names.includes(name))?.name;
  },
  toFront: (page: OpenPage): void => {
    pages = [...allBut(page), page];
  },
  toBack: (page: OpenPage): void => {
    pages = [page, ...allBut(page)];
  },
  remove: (page: OpenPage): void => {
    pages = allBut(page);
  },
  /**
   * Of a page that is open twice in a journey, only the one that came to the front last is filled: the other was closed,
   * and the phone hasn't removed it yet, or it lies below. False when there is no other.
   */
  emptyTwins: (page: OpenPage): boolean => {
    const isTwin = ({ name, store }: OpenPage) => name && name === page.name && store && store === page.store;
    const twins = allBut(page).filter(isTwin);
    for (const { empty } of twins) empty();
    return twins.length > 0;
  },
  /** Leaves nothing of a journey that can be joined. */
  end: (journey: AppStore): void => {
    pages = pages.filter(({ store }) => store !== journey);
  },
};
