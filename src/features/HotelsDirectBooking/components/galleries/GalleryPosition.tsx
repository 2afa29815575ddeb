/*
 * Lays one line across its container, with the dots in the middle and the count towards the end
 * side. Both get the same two numbers from the caller, and touches pass through to what lies
 * beneath.
 */
import { StyleSheet, View } from 'react-native';
import { tokens } from '@/shared/kit/tokens';
import { ImageCountLabel } from './ImageCountLabel';
import { PagingDots } from './PagingDots';

type GalleryPositionProps = {
  /** Counted from 1. */
  currentItem: number;
  totalItems: number;
  /**
   * Without dots the line has no height, yet the count stays where it was, as it hangs from the
   * line's bottom edge.
   */
  hasDots: boolean;
  bottom: number;
  endMargin: number;
};

/** Says over the photos which one is in view. */
export const GalleryPosition = ({
  currentItem,
  totalItems,
  hasDots,
  bottom,
  endMargin,
}: GalleryPositionProps) => (
  <View pointerEvents="none" style={[styles.line, { bottom }]}>
    <View style={styles.dots}>
      {hasDots && <PagingDots currentItem={currentItem} totalItems={totalItems} />}
    </View>
    <View style={[styles.count, { end: endMargin }]}>
      <ImageCountLabel currentItem={currentItem} totalItems={totalItems} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  line: { position: 'absolute', start: 0, end: 0 },
  dots: { width: 7 * tokens.spacingLg, alignSelf: 'center' },
  count: { position: 'absolute', bottom: 0 },
});
