/*
 * Mounts a banner with a close button while `show` is true and lets it fade in as it rises. The
 * owner holds the state: closing just calls `onDismiss`, and the banner goes when `show` turns
 * false, at once and without a way out. As `onDismiss` also runs on unmount, it can be called
 * several times and has to bear that.
 */
import { type ReactNode, useEffect } from 'react';
import { Animated, Easing, useAnimatedValue, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIconButton } from '@/shared/kit/LmrIconButton';
import { isMotionReduced } from '@/shared/kit/motion';
import { colors, tokens } from '@/shared/kit/tokens';
import { useLatest } from '@/shared/kit/useLatest';
import { spokenName } from '@/shared/translations/spokenNames';
import { panelColumn } from '../../../components/page/panelColumn';

export type FloatingBannerProps = {
  show: boolean;
  /** Also called when the step unmounts: the news counts as read then. */
  onDismiss: () => void;
  children: ReactNode;
};

/** News that rises above the price footer. Its text is a `LiveText`. */
export const FloatingBanner = ({ show, onDismiss, children }: FloatingBannerProps) => {
  // The cleanup reads `current` only when it runs, so it gets the callback of that moment and not
  // the one from the first render.
  const dismiss = useLatest(onDismiss);
  // It belongs to the outer component, so hiding the banner doesn't trigger it, while unmounting
  // does, even if no banner was on show.
  useEffect(() => () => dismiss.current(), [dismiss]);
  return show && <Banner onDismiss={onDismiss}>{children}</Banner>;
};

const Banner = ({ onDismiss, children }: Omit<FloatingBannerProps, 'show'>) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Starts at 0 with each mount, so a banner that is shown again rises again.
  const risen = useAnimatedValue(0);
  useEffect(() => {
    const rise = Animated.timing(risen, {
      toValue: 1,
      duration: 500,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    rise.start();
    return () => rise.stop();
  }, [risen]);
  // With reduced motion the banner stays in its place and only fades in.
  const from = isMotionReduced() ? 0 : tokens.spacingBase;
  // One value drives both opacity and place: at 0.5 the banner is half visible and half of
  // `spacingBase` below its final place.
  const translateY = risen.interpolate({ inputRange: [0, 1], outputRange: [from, 0] });

  return (
    <Animated.View style={[panelColumn, { opacity: risen, transform: [{ translateY }] }]}>
      <View style={styles.banner}>
        {children}
        <LmrIconButton
          icon="close"
          small
          accessibilityLabel={spokenName('close')}
          onPress={onDismiss}
          style={styles.close}
          testID="close"
        />
      </View>
    </Animated.View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: tokens.spacingSm + tokens.spacingMd,
    marginVertical: tokens.spacingMd,
    paddingStart: tokens.spacingBase,
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: colors.backgroundTertiaryColor,
    boxShadow: tokens.cardShadow,
  },
  close: { alignSelf: 'flex-start' },
});
