import { createContext, useContext, useLayoutEffect, useRef } from 'react';

/**
 * What the sort-and-filter modal tells all of its sections at once, by flipping a flag. Not by their properties: most
 * sections have nothing to answer, and needn't be drawn anew for it.
 */
export const SectionSignals = createContext({
  /** Flipped when sections are to write the choices that they still hold back. */
  isSetApply: false,
  /** Flipped when the traveller has cleared all filters. */
  toSetClear: false,
});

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
export const useSectionSignals = ({ apply, clear }: Answers) => {
  const signals = useContext(SectionSignals);
  const seen = useRef(signals);
  // Part of the drawing that brings the flip: the results screen then finds the writes of all sections in one go and
  // searches once.
  useLayoutEffect(() => {
    const before = seen.current;
    seen.current = signals;
    if (signals.isSetApply !== before.isSetApply) apply?.();
    if (signals.toSetClear !== before.toSetClear) clear?.();
  });
};
