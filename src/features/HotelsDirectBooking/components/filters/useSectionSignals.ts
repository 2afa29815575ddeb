import { useLayoutEffect, useRef } from 'react';
import type { SectionSignals } from './sectionContract';

interface Answers {
  /** Writes the choice that the section holds. */
  apply?: () => void;
  /** Forgets that choice. The modal has emptied the store already: nothing is to be written. */
  clear?: () => void;
}

/**
 * Answers the modal's signals. A signal is the flip of a flag, whatever its value: a section that appears later starts
 * from the flags as they are and answers nothing. When both flags flip at once, the choice is written before it is
 * forgotten.
 */
export const useSectionSignals = ({ isSetApply, toSetClear }: SectionSignals, { apply, clear }: Answers) => {
  const seen = useRef<SectionSignals>({ isSetApply, toSetClear });
  // Part of the drawing that brings the flip: the results screen then finds the writes of all sections in one go and
  // searches once.
  useLayoutEffect(() => {
    const before = seen.current;
    seen.current = { isSetApply, toSetClear };
    if (isSetApply !== before.isSetApply) apply?.();
    if (toSetClear !== before.toSetClear) clear?.();
  });
};
