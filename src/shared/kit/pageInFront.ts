import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Whether the page around is in front of all others. What stands in no page counts as in front. */
export const PageInFront = createContext(true);

type BackListener = () => boolean;

/** Those inside a modal. Android tells only the modal itself of its back button, which then asks them. */
export const ModalBackListeners = createContext<Set<BackListener> | undefined>(undefined);

/**
 * Answers Android's back button: true ends the press there, false leaves it to whoever listened before. All open
 * pages share one list of listeners, so a page that lies behind another keeps out of it.
 */
export const useBackButton = (onBack: BackListener, isListening = true): void => {
  const isInFront = useContext(PageInFront);
  const inModal = useContext(ModalBackListeners);
  const answer = useEffectEvent(() => isInFront && onBack());

  // It keeps its place in the list while its page is covered: what opened last is asked first.
  useEffect(() => {
    if (!isListening) return;
    const listener = () => answer();
    if (inModal) {
      inModal.add(listener);
      return () => {
        inModal.delete(listener);
      };
    }
    const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
    return () => subscription.remove();
  }, [isListening, inModal]);
};
