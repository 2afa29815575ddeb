import {
  createContext,
  type RefObject,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { AccessibilityInfo, type HostInstance } from 'react-native';
import { entrance } from './motion';
import { PageInFront } from './pageInFront';

type Place = HostInstance | null | undefined;

/** Leads a screen reader to a view, which it then reads. Without one, nothing happens: no keyboard opens. */
export const leadReaderTo = (view: Place): void => {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
};

/**
 * Leads a screen reader to what comes in reach, once that stands still. Phones do so for pages and modals alone:
 * elsewhere it would fall silent. What `wasInReach` from the start is read with its page.
 */
export const useLedReader = (isInReach: boolean, findPlace: () => Place, wasInReach = true): void => {
  const isInFront = useContext(PageInFront);
  const before = useRef(wasInReach);
  const lead = useEffectEvent(() => {
    if (isInFront) leadReaderTo(findPlace());
  });
  useEffect(() => {
    const comesInReach = isInReach && !before.current;
    before.current = isInReach;
    if (!comesInReach) return;
    const timer = setTimeout(() => lead(), entrance.duration);
    return () => clearTimeout(timer);
  }, [isInReach]);
};

/** What was pressed last on the page around: empty once that has gone. */
export const PressedLast = createContext<RefObject<RefObject<Place> | null> | undefined>(undefined);

const createHeadings = () => {
  const views = new Set<HostInstance>();
  const buttons = new Set<RefObject<Place>>();
  return {
    /** A short list of choices may have no heading: then its first button. */
    first: (): Place => views.values().next().value ?? buttons.values().next().value?.current,
    /** The ref of every heading. */
    note: (view: HostInstance | null) => {
      if (!view) return;
      views.add(view);
      return () => {
        views.delete(view);
      };
    },
    noteButton: (button: RefObject<Place>) => {
      buttons.add(button);
      return () => {
        buttons.delete(button);
      };
    },
  };
};

/** The first one is where a screen reader begins: Android's passes over a view that only holds others. */
export const useHeadings = () => useState(createHeadings)[0];

export const HeadingsAround = createContext<ReturnType<typeof createHeadings> | undefined>(undefined);
