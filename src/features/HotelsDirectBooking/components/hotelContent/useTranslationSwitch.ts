import { useState } from 'react';

/**
 * Switches a text between its original and its machine translation. The store holds one translation of each kind:
 * once another text's has taken its place (`isHeld` turns false) the original is back, and the next press asks anew.
 * The same goes for a translation that failed.
 */
export const useTranslationSwitch = (isHeld: boolean, askForTranslation: () => void) => {
  const [isWanted, setIsWanted] = useState(false);
  const isTranslationShown = isWanted && isHeld;
  const switchTranslation = () => {
    setIsWanted(!isTranslationShown);
    if (!isHeld) askForTranslation();
  };
  return [isTranslationShown, switchTranslation] as const;
};
