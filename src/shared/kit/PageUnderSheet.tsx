import {
  createContext,
  type ReactElement,
  type ReactNode,
  type RefObject,
  useContext,
  useEffect,
  useRef,
  useState,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressedLast, useLedReader } from './leadReader';

const CoverPage = createContext<((change: 1 | -1) => void) | undefined>(undefined);

/** For the sheet: tells the page below it whether it is out of reach. */
export const useCoversPage = (isCovering: boolean) => {
  const cover = useContext(CoverPage);
  useEffect(() => {
    if (!isCovering) return;
    cover?.(1);
    return () => cover?.(-1);
  }, [isCovering, cover]);
};

type PageUnderSheetProps = {
  /** One `BottomSheet` over the whole page, or several. */
  sheet: ReactElement;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/**
 * A page with its bottom sheet. While that keeps touches from the page, screen readers don't find it either; then they
 * are led back to what was pressed last there.
 */
export const PageUnderSheet = ({ sheet, children, style }: PageUnderSheetProps) => {
  const [covers, setCovers] = useState(0);
  const [cover] = useState(() => (change: number) => setCovers(count => count + change));
  const pressedLast = useRef<RefObject<View | null>>(null);
  useLedReader(covers === 0, () => pressedLast.current?.current);
  return (
    <View style={styles.whole}>
      {/* Phones may leave a view out that only holds others: what lies above this page would then lie above the sheet. */}
      <View collapsable={false} aria-hidden={covers > 0} style={[styles.whole, style]}>
        <PressedLast value={pressedLast}>{children}</PressedLast>
      </View>
      <CoverPage value={cover}>{sheet}</CoverPage>
    </View>
  );
};

const styles = StyleSheet.create({ whole: { flex: 1 } });
