/*
 * Lays a play picture over the middle of its container and lets presses through to what lies
 * beneath.
 */
import { Image, StyleSheet, View } from 'react-native';
import { tokens } from '@/shared/kit/tokens';

const play = require('@/features/HotelsDirectBooking/assets/img/video-button-play.png');

/** Tells a video from the photos. */
export const PlayMark = () => (
  <View pointerEvents="none" style={styles.middle}>
    <Image source={play} resizeMode="contain" style={styles.mark} />
  </View>
);

const SIZE = 2.3 * tokens.spacingLg;

/**
 * `middle` covers the whole container, which is what lets it centre the mark at any photo size.
 */
const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  mark: { width: SIZE, height: SIZE },
});
