/*
 * Shows the gallery's sections below a row of chips that narrows them to one. `Gallery` supplies
 * theme and appearance, then renders one `Page`, or two in opposite schemes when `both` is given.
 * Each `Page` keeps its own choice, so the two sides can show different sections.
 */
import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import {
  LmrAppearanceProvider,
  type LmrColorScheme,
  LmrDynamicStyleSheet,
  useLmrColorScheme,
  useLmrDynamicStyleSheet,
} from '@/shared/kit/appearance';
import { AppThemeProvider } from '@/shared/kit/appTheme';
import { LmrChip } from '@/shared/kit/LmrChip';
import { colors, tokens } from '@/shared/kit/tokens';
import { Section } from './Section';
import { sections } from './sections';

const STATUS_BAR = 48;

/**
 * The bar may neither grow nor shrink, or it would share the height with the scroll view below it.
 * Columns start at 320 and grow to fill the row: a width of 1000 holds three of about 333, a phone
 * of 390 only one.
 */
const sheet = LmrDynamicStyleSheet.create({
  page: { flex: 1, backgroundColor: { light: colors.colorZephGrayTint07, dark: colors.colorBlack } },
  bar: {
    flexGrow: 0,
    flexShrink: 0,
    paddingTop: STATUS_BAR,
    backgroundColor: colors.backgroundColor,
    borderBottomWidth: 1,
    borderColor: colors.lineColor,
  },
  choices: { gap: tokens.spacingMd, padding: tokens.spacingMd, paddingHorizontal: tokens.spacingBase },
  ground: { flexDirection: 'row', flexWrap: 'wrap' },
  column: { flexGrow: 1, flexShrink: 1, flexBasis: 320, minWidth: 0 },
});

type GalleryProps = {
  /** The title of one section; all of them without it. */
  section?: string;
};

const Page = ({ section: first = '' }: GalleryProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const [chosen, setChosen] = useState(first);
  const bar = useRef<ScrollView>(null);
  // An empty choice lets all sections through. Pressing the selected chip sets it back to that.
  const shown = sections.filter(({ title }) => !chosen || title === chosen);
  return (
    <View style={styles.page}>
      <ScrollView ref={bar} contentContainerStyle={styles.choices} horizontal style={styles.bar}>
        {sections.map(({ title }) => (
          <View
            key={title}
            onLayout={({ nativeEvent: { layout } }) => {
              // Brings the chip of the section named at the start into view once its place is
              // known, less the margin on its left. Later choices don't scroll the bar, as `first`
              // stays the same.
              if (title === first)
                bar.current?.scrollTo({ x: layout.x - tokens.spacingBase, animated: false });
            }}
          >
            <LmrChip
              label={title}
              onPress={() => setChosen(title === chosen ? '' : title)}
              selected={title === chosen}
            />
          </View>
        ))}
      </ScrollView>
      <ScrollView>
        <View style={styles.ground}>
          {shown.map(section => (
            <View key={section.title} style={styles.column}>
              <Section {...section} />
            </View>
          ))}
        </View>
      </ScrollView>
    </View>
  );
};

const other: Record<LmrColorScheme, LmrColorScheme> = { light: 'dark', dark: 'light' };

/** Every piece of the design system in its states. The page's address chooses appearance and direction. */
export const Gallery = (props: GalleryProps & { both?: string }) => (
  <AppThemeProvider>
    <LmrAppearanceProvider>
      {props.both ? <BothSchemes {...props} /> : <Page {...props} />}
    </LmrAppearanceProvider>
  </AppThemeProvider>
);

/** Light and dark side by side, for a wide window. */
const BothSchemes = (props: GalleryProps) => {
  // Read from the provider in `Gallery`, so the left page keeps this scheme and only the right one
  // gets a provider with the opposite: light beside dark, or dark beside light.
  const scheme = useLmrColorScheme();
  return (
    <View style={{ flex: 1, flexDirection: 'row' }}>
      <Page {...props} />
      <LmrAppearanceProvider colorScheme={other[scheme]}>
        <Page {...props} />
      </LmrAppearanceProvider>
    </View>
  );
};
