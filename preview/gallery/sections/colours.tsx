/*
 * Lists the kit's colours, the inks as coloured words and the rest as filled swatches with their
 * names. Both lists come from the token objects, so a colour added there shows up here without a
 * change. Dynamic values are unpacked for the current appearance during render, which makes the
 * samples follow a switch of appearance.
 */
import { View } from 'react-native';
import {
  LmrDynamicStyleSheet,
  unpackLmrDynamicValue,
  useLmrAppearance,
  useLmrDynamicStyleSheet,
} from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { type GallerySection, Specimen } from '../Section';

const sheet = LmrDynamicStyleSheet.create({
  swatch: { width: 96, gap: tokens.spacingSm },
  fill: {
    height: 40,
    borderRadius: tokens.borderRadiusXs,
    borderWidth: tokens.borderSizeSm,
    borderColor: colors.lineColor,
  },
});

const Swatches = ({ names }: { names: (keyof typeof colors)[] }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const appearance = useLmrAppearance();
  // Captions lose a leading 'color' or a trailing 'Color', whichever is there: lineColor becomes
  // line.
  return names.map(name => (
    <View key={name} style={styles.swatch}>
      <View style={[styles.fill, { backgroundColor: unpackLmrDynamicValue(colors[name], appearance) }]} />
      <LmrText numberOfLines={2} textStyle="caps">
        {name.replace(/^color|Color$/g, '')}
      </LmrText>
    </View>
  ));
};

const Inks = () => {
  const appearance = useLmrAppearance();
  return Object.entries(ink).map(([name, color]) => (
    <LmrText emphasize key={name} style={{ color: unpackLmrDynamicValue(color, appearance) }} textStyle="sm">
      {name.replace('color', '')}
    </LmrText>
  ));
};

/**
 * Object.keys is typed as string[], so the cast restores the key type that Swatches needs to index
 * colors.
 */
const names = Object.keys(colors) as (keyof typeof colors)[];

export const colours: GallerySection = {
  title: 'Colours',
  Content: () => (
    <>
      <Specimen name="ink: writing and icons">
        <Inks />
      </Specimen>
      <Specimen name="colors">
        <Swatches names={names} />
      </Specimen>
    </>
  ),
};
