/*
 * Draws a floating clock from still pictures, moved by two animated values. One swings between 0
 * and 1 and lifts the clock while the clouds sink and the shadow shrinks and fades; the other
 * turns the hand. Each loop is started by an effect and stopped by its cleanup. With reduced
 * motion neither starts, and the scene rests at 0: the clock low, the clouds high, the hand
 * unturned.
 */
import { type ReactNode, useEffect } from 'react';
import { Animated, Easing, Image, StyleSheet, useAnimatedValue, View } from 'react-native';
import { useLmrColorScheme } from '@/shared/kit/appearance';
import { isMotionReduced } from '@/shared/kit/motion';
import { tokens } from '@/shared/kit/tokens';

const clock = require('@/features/HotelsDirectBooking/assets/img/submitted_clock-base.png');
const clockWithTick = require('@/features/HotelsDirectBooking/assets/img/clock-check.png');
const hand = require('@/features/HotelsDirectBooking/assets/img/submitted_indicator.png');
const whiteCircle = require('@/features/HotelsDirectBooking/assets/img/submitted_white_circle.png');
/**
 * Keyed by colour scheme. The bundler finds pictures by literal paths, so each one is spelled out
 * instead of being put together from the scheme's name.
 */
const sky = {
  light: {
    clouds: require('@/features/HotelsDirectBooking/assets/img/submitted_clouds.png'),
    smallCloud: require('@/features/HotelsDirectBooking/assets/img/submitted_single_cloud.png'),
    shadow: require('@/features/HotelsDirectBooking/assets/img/submitted_oval.png'),
  },
  dark: {
    clouds: require('@/features/HotelsDirectBooking/assets/img/submitted_clouds_dark.png'),
    smallCloud: require('@/features/HotelsDirectBooking/assets/img/submitted_single_cloud_dark.png'),
    shadow: require('@/features/HotelsDirectBooking/assets/img/submitted_oval_dark.png'),
  },
};

/** How far each part moves up and down, in points. */
const TRAVEL = 28;
/**
 * Milliseconds for one way, up or down: a whole swing takes 4400.
 */
const RISE = 2200;
/**
 * Milliseconds for one full turn of the hand.
 */
const ROUND = 1750;

/**
 * Returns the function that stops the loop, so an effect can hand it straight back as its cleanup.
 * The loop resets the value before each round, so an animation must end on a picture that looks
 * like its start.
 */
const endlessly = (animation: Animated.CompositeAnimation) => {
  const loop = Animated.loop(animation);
  loop.start();
  return () => loop.stop();
};

/** 1 while the clock stands highest. */
const useFloating = () => {
  const height = useAnimatedValue(0);
  useEffect(() => {
    if (isMotionReduced()) return;
    const move = (toValue: number) =>
      Animated.timing(height, { toValue, duration: RISE, useNativeDriver: true });
    // Ends at 0, where it began, so the loop's reset causes no jump.
    return endlessly(Animated.sequence([move(1), move(0)]));
  }, [height]);
  return height;
};

const useTurning = (isTurning: boolean) => {
  const round = useAnimatedValue(0);
  useEffect(() => {
    if (!isTurning || isMotionReduced()) return;
    // Linear, because the default easing would slow the hand down at the end of each turn. 360deg
    // looks the same as 0deg, which hides the reset.
    return endlessly(
      Animated.timing(round, { toValue: 1, duration: ROUND, easing: Easing.linear, useNativeDriver: true }),
    );
  }, [isTurning, round]);
  return round.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
};

/**
 * With isConfirmed, the hand, the white circle and the countDown inside it all go, whatever
 * stopRunning says.
 */
type SubmittedClockAnimationProps = {
  /** A tick stands in place of the hand. */
  isConfirmed?: boolean;
  /** The hand no longer turns. */
  stopRunning?: boolean;
  /** Stands in the middle of the dial. */
  countDown?: ReactNode;
};

/** A clock that floats between clouds while a booking is on its way. */
export const SubmittedClockAnimation = ({
  isConfirmed = false,
  stopRunning = false,
  countDown,
}: SubmittedClockAnimationProps) => {
  const { clouds, smallCloud, shadow } = sky[useLmrColorScheme()];
  const height = useFloating();
  const rotate = useTurning(!isConfirmed && !stopRunning);
  // low is the value while the clock is down, not the smaller number: between(28, 0) gives 28 at
  // height 0, 21 at 0.25 and 0 at 1.
  const between = (low: number, high: number) =>
    height.interpolate({ inputRange: [0, 1], outputRange: [low, high] });
  const rising = { transform: [{ translateY: between(TRAVEL, 0) }] };
  const sinking = { transform: [{ translateY: between(0, TRAVEL) }] };

  // Later parts lie on top: the clouds pass behind the clock, the small cloud in front of it.
  return (
    <View style={styles.scene} aria-hidden pointerEvents="none">
      <Animated.Image source={clouds} style={[styles.clouds, sinking]} />
      <Animated.View style={[styles.clock, rising]}>
        <Image source={isConfirmed ? clockWithTick : clock} style={styles.wholeClock} />
        {!isConfirmed && (
          <>
            <Animated.Image source={hand} style={[styles.hand, { transform: [{ rotate }] }]} />
            <View style={styles.whiteCircle}>
              <Image source={whiteCircle} style={StyleSheet.absoluteFill} />
              {countDown}
            </View>
          </>
        )}
      </Animated.View>
      <Animated.Image source={smallCloud} style={[styles.smallCloud, sinking]} />
      <Animated.Image
        source={shadow}
        style={[styles.shadow, { opacity: between(1, 0.5), transform: [{ scaleX: between(1, 0.65) }] }]}
      />
    </View>
  );
};

/** The middle of the dial, from the clock's top. */
const dial = { x: 60, y: 75 };
/**
 * Places a square picture with its centre on the dial's. The hand turns about its own centre, so
 * it would wobble if the two differed. A size of 90 gives top 75 - 45 = 30 and left 60 - 45 = 15.
 */
const centred = (size: number) =>
  ({
    position: 'absolute',
    top: dial.y - size / 2,
    left: dial.x - size / 2,
    width: size,
    height: size,
  }) as const;

/**
 * At its lowest the clock ends at 132 + 28 = 160, still above the shadow, which begins at 167.
 */
const styles = StyleSheet.create({
  scene: { width: 248, height: 182, alignSelf: 'center', marginVertical: tokens.spacingLg },
  /** So high that the clock, when it has risen, still hides their inner ends. */
  clouds: { position: 'absolute', top: 26, left: 8, width: 226, height: 80 },
  clock: { position: 'absolute', top: 0, left: 64 },
  wholeClock: { width: 120, height: 132 },
  hand: centred(90),
  whiteCircle: { ...centred(44), alignItems: 'center', justifyContent: 'center' },
  smallCloud: { position: 'absolute', top: 93, left: 148, width: 71, height: 40 },
  shadow: { position: 'absolute', top: 167, left: 82, width: 84, height: 11 },
});
