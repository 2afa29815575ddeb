/*
 * Explains the results in one or two titled sections under a picture, with a button that closes
 * the sheet. The sections are plain data holding translation keys, and the component turns
 * whichever apply into headings and paragraphs. Texts and picture scroll together, while the
 * button stands outside the scrolling part and stays in reach however long the translations are.
 */
import { ScrollView, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet, useLmrDynamicValue } from '@/shared/kit/appearance';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { widths } from '@/shared/kit/widths';
import { translate } from '@/shared/translations/translate';

/**
 * The sheet doesn't close itself: the button only calls `onClose`, and the owner has to take the
 * sheet away.
 */
type AboutResultsSheetProps = {
  /** The results stand in the order that only this text explains. */
  sortedBest: boolean;
  onClose: () => void;
};

/**
 * Each path is written out in full because the bundler resolves `require` for images at build time
 * and can't follow a computed one.
 */
const pictures = {
  light: require('@/features/HotelsDirectBooking/assets/img/FilterSortBest.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/FilterSortBestDark.png'),
};

/**
 * Title and paragraph keys double as React keys below, so they must differ from one another within
 * their list.
 */
const bestOrder = {
  title: 'hdb_searchResults_label_aboutBestOrderTitle',
  paragraphs: ['hdb_searchResults_label_aboutBestOrderDesc1', 'hdb_searchResults_label_aboutBestOrderDesc2'],
};
/**
 * The same two texts that the banner shows, so both places tell the same story.
 */
const origin = {
  title: 'hdb_searchResults_label_aboutWhereTitle',
  paragraphs: [
    'hdb_searchResults_label_searchResultsDescription4',
    'hdb_searchResults_label_searchResultsDescription5',
  ],
};

/** How the results are ordered and where their prices come from: the content of a bottom sheet. */
export const AboutResultsSheet = ({ sortedBest, onClose }: AboutResultsSheetProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const picture = useLmrDynamicValue(pictures);
  // The section on the order comes first, and only when it is true of the list; the one on the
  // origin stands in either case.
  const sections = sortedBest ? [bestOrder, origin] : [origin];
  return (
    <View style={styles.sheet}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <LmrImage alt="" source={picture} resizeMode="contain" style={styles.picture} />
        {sections.map(({ title, paragraphs }) => (
          <View key={title} style={styles.section}>
            <LmrText accessibilityRole="header" textStyle="lg" weight="emphasized" style={styles.title}>
              {translate(title)}
            </LmrText>
            {paragraphs.map(paragraph => (
              <LmrText key={paragraph} textStyle="sm" style={styles.paragraph}>
                {translate(paragraph).trim()}
              </LmrText>
            ))}
          </View>
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <LmrButton large title={translate('hdb_reviews_got_it')} onPress={onClose} />
      </View>
    </View>
  );
};

/**
 * The outer `flex: 1` takes the height that the parent gives, so the parent needs a bounded one
 * for the texts to scroll above the footer. Texts and button have separate maximum widths and are
 * centred on wide screens.
 */
const sheet = LmrDynamicStyleSheet.create({
  sheet: { flex: 1 },
  content: { width: '100%', maxWidth: widths.text, alignSelf: 'center', padding: tokens.spacingBase },
  picture: { width: '100%', height: 32.5 * tokens.spacingSm },
  section: { gap: tokens.spacingMd, marginTop: tokens.spacingLg },
  title: { lineHeight: tokens.lineHeightLg },
  paragraph: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightSm },
  footer: { width: '100%', maxWidth: widths.form, alignSelf: 'center', padding: tokens.spacingBase },
});
