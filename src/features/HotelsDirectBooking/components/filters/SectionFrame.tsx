/*
 * Lays out a filter section as a header row above its content, with a line from the shared styles.
 * The row holds an optional icon, the title and an optional accessory, and the children follow
 * below it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { type IconName, LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { commonDynamicStyles } from '@/shared/ui/commonStyles';

type SectionFrameProps = {
  title: string;
  icon?: IconName;
  /** At the end of the title's row. */
  accessory?: ReactNode;
  /**
   * Drawn under the header row, with the same gap between them as between any two children.
   */
  children: ReactNode;
};

/** The frame of one section of the sort-and-filter modal. */
export const SectionFrame = ({ title, icon, accessory, children }: SectionFrameProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { bottomLine } = useLmrDynamicStyleSheet(commonDynamicStyles);
  return (
    <View style={[styles.section, bottomLine]}>
      <View style={styles.head}>
        {icon && <LmrIcon icon={icon} />}
        <LmrText accessibilityRole="header" weight="emphasized" style={styles.title}>
          {title}
        </LmrText>
        {accessory}
      </View>
      {children}
    </View>
  );
};

/**
 * The title takes all the free width of the row, which pushes the accessory to its end. Without an
 * accessory the title simply fills the row.
 */
const sheet = LmrDynamicStyleSheet.create({
  section: { paddingTop: tokens.spacingLg, gap: tokens.spacingSm + tokens.spacingMd },
  head: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingMd },
  title: { flex: 1, lineHeight: tokens.lineHeightBase },
});
