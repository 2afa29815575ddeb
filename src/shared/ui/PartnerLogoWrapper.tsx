import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLmrColorScheme } from '@/shared/kit/appearance';
import { colors, tokens } from '@/shared/kit/tokens';

type PartnerLogoWrapperProps = {
  children: ReactNode;
  /** Only the logo's room, until it has loaded. */
  isBlank?: boolean;
};

/** Partners' logos are drawn for white paper, so in the dark they get some. */
export const PartnerLogoWrapper = ({ children, isBlank = false }: PartnerLogoWrapperProps) =>
  useLmrColorScheme() === 'dark' ? (
    <View style={[styles.paper, isBlank && styles.blank]}>{children}</View>
  ) : (
    children
  );

const styles = StyleSheet.create({
  paper: {
    paddingVertical: tokens.spacingSm,
    paddingHorizontal: tokens.spacingMd,
    marginVertical: tokens.spacingSm,
    backgroundColor: colors.colorWhite,
    borderRadius: tokens.borderRadiusXs,
  },
  blank: { opacity: 0 },
});
