/*
 * Draws Google's mark as a link, in the picture that fits the current colour scheme.
 */
import { StyleSheet } from 'react-native';
import { useLmrColorScheme } from '@/shared/kit/appearance';
import { ExternalLink } from '@/shared/kit/ExternalLink';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { tokens } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';
import { TRANSLATED_BY_GOOGLE_LINK } from '@/store/constants';

/**
 * The keys are the names of the colour schemes, since the scheme itself picks the picture.
 */
const marks = {
  light: require('@/features/HotelsDirectBooking/assets/img/translateByGoogle.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/translateByGoogleDark.png'),
};

/**
 * The picture's style and the reach of touches around it both use this height, so they change
 * together.
 */
const HEIGHT = 20;

/** Says who translated, as the service asks for it, and leads there. */
export const TranslatedByGoogle = () => (
  <ExternalLink url={TRANSLATED_BY_GOOGLE_LINK}>
    <LmrTouchable hitSlop={reachAround(HEIGHT)}>
      <LmrImage alt="Google" source={marks[useLmrColorScheme()]} resizeMode="contain" style={styles.mark} />
    </LmrTouchable>
  </ExternalLink>
);

const styles = StyleSheet.create({ mark: { width: 4 * tokens.spacingXxl, height: HEIGHT } });
