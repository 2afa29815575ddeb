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
  wide: { gap: tokens.spacingMd, marginHorizontal: -tokens.spacingBase },
  name: { color: colors.textSecondaryColor },
  panel: {
    backgroundColor: colors.backgroundTertiaryColor,
    borderRadius: tokens.borderRadiusMd,
  },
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

type SpecimenProps = {
  name: string;
  children: ReactNode;
  stacked?: boolean;
  /** Stacked from edge to edge of the screen, for pieces that bring their margins with them. */
  wide?: boolean;
};

/** One piece in its states, beside each other or, `stacked`, below each other. */
export const Specimen = ({ name, children, stacked = false, wide = false }: SpecimenProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.specimen}>
      <LmrText style={styles.name} textStyle="xs">
        {name}
      </LmrText>
      {stacked ? children : <View style={wide ? styles.wide : styles.row}>{children}</View>}
    </View>
  );
};

type PanelSpecimenProps = { name: string; children: ReactNode; height?: number };

/** A piece that fills its parent, in a panel almost as high as a screen. */
export const PanelSpecimen = ({ name, children, height = 700 }: PanelSpecimenProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <Specimen name={name} wide>
      <View style={[styles.panel, { height }]}>{children}</View>
    </Specimen>
  );
};
