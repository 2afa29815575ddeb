import { useWindowDimensions, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { Later } from '@/shared/kit/Later';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import type { GroupProperties } from './fieldProperties';
import { PlainStruct } from './PlainStruct';

/** The contact data are a section of their own; all other groups run on. */
export const ContactSectionStruct = (group: GroupProperties) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { width } = useWindowDimensions();
  const isSection = group.path.join('.') === 'contact' && !!group.label;
  const { order } = group;
  // What follows the guests' names lies below the screen.
  const names = order.indexOf('multipleNames');
  const inView = names < 0 ? order.length : names + 1;
  return (
    <>
      {isSection && (
        <>
          <View style={[styles.band, { width }]} />
          <LmrText accessibilityRole="header" emphasize style={styles.title} textStyle="lg">
            {group.label}
          </LmrText>
        </>
      )}
      <PlainStruct {...group} order={order.slice(0, inView)} />
      {inView < order.length && (
        <Later>
          <PlainStruct {...group} order={order.slice(inView)} />
        </Later>
      )}
    </>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  /** From edge to edge of the screen, beyond the form's own column. */
  band: {
    height: tokens.spacingMd,
    alignSelf: 'center',
    marginBottom: tokens.spacingLg,
    backgroundColor: colors.backgroundSecondaryColor,
  },
  title: { marginBottom: tokens.spacingBase, lineHeight: tokens.lineHeightLg },
});
