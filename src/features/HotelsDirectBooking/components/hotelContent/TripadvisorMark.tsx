import { StyleSheet } from 'react-native';
import { useLmrColorScheme } from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import { tokens } from '@/shared/kit/tokens';
import { getRatingBubblesImage } from '@/shared/ui/getRatingBubblesImage';

const owls = {
  light: require('@/features/HotelsDirectBooking/assets/img/TA_owl.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/TA_owl_dark.png'),
};

/** The owl and the score in bubbles; a score without bubbles of its own shows the owl alone. */
export const TripadvisorMark = ({ score = '' }: { score?: string }) => {
  const scheme = useLmrColorScheme();
  const bubbles = getRatingBubblesImage(score, scheme === 'light');
  return (
    <>
      <LmrImage
        alt=""
        testID="scoreLogoImage"
        source={owls[scheme]}
        resizeMode="contain"
        style={styles.owl}
      />
      {bubbles !== '' && (
        <LmrImage
          alt=""
          testID="scoreLogoImage"
          source={bubbles}
          resizeMode="contain"
          style={styles.bubbles}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  owl: { width: 7.2 * tokens.spacingSm, height: 4.8 * tokens.spacingSm, marginEnd: tokens.spacingSm },
  bubbles: {
    width: 12.37 * tokens.spacingSm,
    height: 2.25 * tokens.spacingSm,
    marginTop: 0.75 * tokens.spacingSm,
    marginEnd: tokens.spacingSm,
  },
});
