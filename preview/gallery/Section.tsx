import type { ReactNode } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';

/** Pieces of one area. A new file in `sections/` is added to the list in `sections/index.ts`. */
export type GallerySection = { title: string; Content: () => ReactNode };

const sheet = LmrDynamicStyleSheet.create({
  section: {
    gap: tokens.spacingBase,
    paddingVertical: tokens.spacingLg,
    paddingHorizontal: tokens.spacingBase,
  },
  specimen: { gap: tokens.spacingMd },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: tokens.spacingMd },
  name: { color: colors.textSecondaryColor },
});

export const Section = ({ title, Content }: GallerySection) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.section} testID={`gallery-${title}`}>
      <LmrText accessibilityRole="header" emphasize textStyle="lg">
        {title}
      </LmrText>
      <Content />
    </View>
  );
};

type SpecimenProps = { name: string; children: ReactNode; stacked?: boolean };

/** One piece in its states, beside each other or, `stacked`, below each other. */
export const Specimen = ({ name, children, stacked = false }: SpecimenProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.specimen}>
      <LmrText style={styles.name} textStyle="xs">
        {name}
      </LmrText>
      {stacked ? children : <View style={styles.row}>{children}</View>}
    </View>
  );
};
