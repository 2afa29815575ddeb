import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import type { SegmentList } from '@/shared/translations/styledText';
import type { RatePartner } from '@/store/model/prices';
import { PartnerLogo } from '../PartnerLogo';

type PartnerSentenceProps = {
  partner: RatePartner;
  /** Gives the sentence with this logo in the partner's place. */
  withLogo: (logo: ReactElement) => SegmentList;
  color: string;
};

/** A sentence that names a partner by its logo. Each word stands for itself, so that lines break between any two. */
export const PartnerSentence = ({ partner, withLogo, color }: PartnerSentenceProps) => {
  const segments = withLogo(
    <PartnerLogo {...partner} width={6 * tokens.spacingMd} height={tokens.spacingLg} />,
  );
  const spoken = segments.map(segment => (typeof segment === 'string' ? segment : partner.name)).join('');
  return (
    <View accessible accessibilityRole="text" accessibilityLabel={spoken} style={styles.sentence}>
      {segments.flatMap((segment, place) =>
        typeof segment === 'string'
          ? segment.split(/\s+/).map((word, index) => (
              <LmrText key={`${place}-${index}`} textStyle="sm" style={[styles.word, { color }]}>
                {word}
              </LmrText>
            ))
          : [segment],
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  sentence: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: tokens.spacingSm },
  word: { lineHeight: tokens.lineHeightBase },
});
