import { type ReactNode, useEffect } from 'react';
import { Animated, useAnimatedValue, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { entrance, isMotionReduced } from '@/shared/kit/motion';
import { tokens } from '@/shared/kit/tokens';

const { spacingBase, spacingXl, spacingXxl } = tokens;
const LOWERED = 3 * spacingXxl + spacingBase;
const ABOVE_CARDS = 3.2 * spacingXxl;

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
      <View
        pointerEvents="box-none"
        style={[styles.floating, { bottom: cards && isRaised ? ABOVE_CARDS : spacingXl }]}
      >
        {children}
      </View>
      {cards && (
        <Animated.View
          aria-hidden={!isRaised}
          pointerEvents={isRaised ? 'box-none' : 'none'}
          style={[styles.cards, { transform: [{ translateY: lowering }] }]}
        >
          {cards}
        </Animated.View>
      )}
    </>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  floating: {
    position: 'absolute',
    start: spacingBase,
    end: spacingBase,
    alignItems: 'center',
    gap: tokens.spacingMd,
  },
  cards: { position: 'absolute', start: 0, end: 0, bottom: 0 },
});
