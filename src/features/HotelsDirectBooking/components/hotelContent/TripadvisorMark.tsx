import { StyleSheet } from 'react-native';
import { useLmrColorScheme } from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import { tokens } from '@/shared/kit/tokens';
import { getRatingBubblesImage } from '@/shared/ui/getRatingBubblesImage';
import type { ReviewSummary } from '@/store/model/search';

const owls = {
  light: require('@/features/HotelsDirectBooking/assets/img/TA_owl.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/TA_owl_dark.png'),
};

type TripadvisorMarkProps = {
  /** With one decimal. */
  score?: string;
  /** For cards, whose rows space what stands in them. */
  small?: boolean;
};

/**
 * The owl and the score in bubbles; a score without bubbles of its own shows the owl alone. Tripadvisor's scores may be
 * shown only beside its mark.
 */
export const TripadvisorMark = ({ score = '', small = false }: TripadvisorMarkProps) => {
  const scheme = useLmrColorScheme();
  const bubbles = getRatingBubblesImage(score, scheme === 'light');
  return (
    <>
      <LmrImage
        alt=""
        testID="scoreLogoImage"
        source={owls[scheme]}
        resizeMode="contain"
        style={small ? styles.smallOwl : styles.owl}
      />
      {bubbles !== '' && (
        <LmrImage
          alt=""
          testID="scoreLogoImage"
          source={bubbles}
          resizeMode="contain"
          style={small ? styles.smallBubbles : styles.bubbles}
        />
      )}
    </>
  );
};

/** The mark on a hotel's card. */
export const TripadvisorScore = ({ value }: Pick<ReviewSummary, 'value'>) => (
  <TripadvisorMark small score={Number(value).toFixed(1)} />
);

const styles = StyleSheet.create({
  owl: { width: 7.2 * tokens.spacingSm, height: 4.8 * tokens.spacingSm, marginEnd: tokens.spacingSm },
  bubbles: {
    width: 12.37 * tokens.spacingSm,
    height: 2.25 * tokens.spacingSm,
    marginTop: 0.75 * tokens.spacingSm,
    marginEnd: tokens.spacingSm,
  },
  smallOwl: { width: 1.5 * tokens.spacingBase, height: tokens.spacingBase },
  smallBubbles: { width: 60, height: 11 },
});
