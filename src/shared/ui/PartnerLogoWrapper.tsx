import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLmrColorScheme } from '@/shared/kit/appearance';
import { colors, tokens } from '@/shared/kit/tokens';

/** Partners' logos are drawn for white paper, so in the dark they get some. */
export const PartnerLogoWrapper = ({ children }: { children: ReactNode }) =>
  useLmrColorScheme() === 'dark' ? <View style={styles.paper}>{children}</View> : children;

const styles = StyleSheet.create({
  paper: {
    paddingVertical: tokens.spacingSm,
    paddingHorizontal: tokens.spacingMd,
    marginVertical: tokens.spacingSm,
    backgroundColor: colors.colorWhite,
    borderRadius: tokens.borderRadiusXs,
  },
});
