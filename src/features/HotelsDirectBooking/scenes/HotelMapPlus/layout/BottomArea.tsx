import { type ReactNode, useEffect } from 'react';
import { Animated, useAnimatedValue, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { entrance, isMotionReduced } from '@/shared/kit/motion';
import { tokens } from '@/shared/kit/tokens';
import { airAboveBar, clearOfBar } from '@/shared/ui/SafeArea';

const { spacingBase, spacingXl, spacingXxl } = tokens;
const LOWERED = 3 * spacingXxl + spacingBase;
const ROOM = spacingXl - airAboveBar;

type BottomAreaProps = {
  /** Stands at the lower edge; null hides it. */
  cards: ReactNode;
  /** The cards are there to be seen, and not below the edge. */
  isRaised: boolean;
  /** Above them, or in their place. */
  children: ReactNode;
};

export const BottomArea = ({ cards, isRaised, children }: BottomAreaProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const lowering = useAnimatedValue(isRaised ? 0 : LOWERED);
  const hasCards = Boolean(cards);
  useEffect(() => {
    // Cards that go on their way up would stay below the edge when they are back.
    if (!hasCards) return;
    Animated.timing(lowering, {
      ...entrance,
      duration: isMotionReduced() ? 0 : entrance.duration,
      toValue: isRaised ? 0 : LOWERED,
      useNativeDriver: true,
    }).start();
  }, [hasCards, isRaised, lowering]);

  return (
    <>
      <SafeAreaView edges={clearOfBar} pointerEvents="box-none" style={styles.area}>
        <View pointerEvents="box-none" style={[styles.floating, hasCards && isRaised && styles.aboveCards]}>
          {children}
        </View>
      </SafeAreaView>
      {cards && (
        <SafeAreaView edges={clearOfBar} pointerEvents="box-none" style={styles.area}>
          <Animated.View
            aria-hidden={!isRaised}
            pointerEvents={isRaised ? 'box-none' : 'none'}
            style={[styles.cards, { transform: [{ translateY: lowering }] }]}
          >
            {cards}
          </Animated.View>
        </SafeAreaView>
      )}
    </>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  area: { position: 'absolute', start: 0, end: 0, bottom: 0, paddingBottom: ROOM },
  floating: {
    alignItems: 'center',
    gap: tokens.spacingMd,
    marginHorizontal: spacingBase,
    marginBottom: airAboveBar,
  },
  aboveCards: { marginBottom: 3.2 * spacingXxl - ROOM },
  /** They bring the area's usual room along, for their shadow. */
  cards: { marginBottom: -ROOM },
});
