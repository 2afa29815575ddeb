import { createContext, useState } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

/** Told when a thumb in the page is held, and when it is let go. */
export const HoldPage = createContext<(isHeld: boolean) => void>(() => {});

/** Stands still while a thumb in it is held: on an iPhone the page would slide along with the finger. */
export const SteadyScrollView = (props: ScrollViewProps) => {
  const [isHeld, setIsHeld] = useState(false);
  return (
    <HoldPage value={setIsHeld}>
      <ScrollView {...props} scrollEnabled={!isHeld} />
    </HoldPage>
  );
};
