/*
 * Draws a thumbs-up button that switches a review's helpful mark on and off. A press changes the
 * local state at once, may animate the icon, and sends the change to the back end without waiting
 * for an answer.
 */
import { useState } from 'react';
import { Animated, Easing, StyleSheet, useAnimatedValue } from 'react-native';
import { requestCulture } from '@/platform/culture';
import { getReviewLikeNum } from '@/services/actions/reviews';
import { useLmrDynamicValue } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { isMotionReduced } from '@/shared/kit/motion';
import { ink, tokens } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';
import { translate } from '@/shared/translations/translate';
import { useAppStore } from '@/store/hooks';
import type { Review } from '@/store/model/reviews';

/**
 * Swells to one and a half times in 300 ms, then swings around the normal size until it settles at
 * 1, where the next press can start. The native driver can run this because only a transform
 * changes.
 */
const growAndSpringBack = (scale: Animated.Value) =>
  Animated.sequence([
    Animated.timing(scale, {
      toValue: 1.5,
      duration: 300,
      easing: Easing.out(Easing.ease),
      useNativeDriver: true,
    }),
    Animated.spring(scale, { toValue: 1, tension: 100, friction: 5, useNativeDriver: true }),
  ]);

/** Marks a review as helpful. The mark lasts as long as the button: the back end keeps only a count. */
export const HelpfulButton = ({ review }: { review: Review }) => {
  // The store is read at the press instead of subscribed to, so changes in it don't redraw the
  // button.
  const { dispatch, getState } = useAppStore();
  const [isLiked, setIsLiked] = useState(false);
  const scale = useAnimatedValue(1);
  const color = useLmrDynamicValue(isLiked ? ink.colorZephBlue : ink.colorZephGrayTint02);

  const pressLike = () => {
    const { partner, reviewId, partnerReviewId } = review;
    // A review without a hotel id of its own belongs to the hotel being looked at.
    const hotelId = review.hotelId || getState().queryParameters.hotelId;
    // 1 sets the mark and 0 takes it back. isLiked keeps its value from before the press through
    // the whole handler, also after setIsLiked.
    const operationType = isLiked ? 0 : 1;
    setIsLiked(!isLiked);
    // Taking the mark back is not animated, nor is anything when the device asks for less motion.
    if (!isLiked && !isMotionReduced()) growAndSpringBack(scale).start();
    dispatch(
      getReviewLikeNum({ ...requestCulture, hotelId, partner, reviewId, partnerReviewId, operationType }),
    );
  };

  return (
    <LmrTouchable
      accessibilityState={{ selected: isLiked }}
      hitSlop={reachAround(tokens.spacingBase)}
      onPress={pressLike}
      style={styles.button}
    >
      <Animated.View style={{ transform: [{ scale }] }}>
        <LmrIcon icon="thumbs-up" small style={{ color }} />
      </Animated.View>
      <LmrText textStyle="sm" style={{ color }}>
        {translate(isLiked ? 'HotelReview_helpful' : 'Helpful_button_label_with_question_mark')}
      </LmrText>
    </LmrTouchable>
  );
};

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 1.5 * tokens.spacingSm,
  },
});
