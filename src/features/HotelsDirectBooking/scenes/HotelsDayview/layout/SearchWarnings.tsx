/*
 * Offers two notices that share one style sheet: a flat block with fixed, translated texts, and a
 * card filled from the search reply. Whether either is due is decided by the list's header; the
 * card also bows out by itself when it has nothing to say.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrCard } from '@/shared/kit/LmrCard';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';

/** Stands above the hotels of that region. */
export const CrimeaWarning = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.notice}>
      <LmrText weight="emphasized" style={styles.title}>
        {translate('hdb_crimea_warning_title')}
      </LmrText>
      <LmrText textStyle="sm" style={styles.text}>
        {translate('hdb_label_crimea_banner')}
      </LmrText>
    </View>
  );
};

/** A warning for the searched place, in the back end's own words. */
export const CrisisCard = ({ title, content }: { title: string; content: string }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Without this, two empty texts would leave an empty card with its margins above the hotels.
  if (!title && !content) return null;
  // Either text may be empty alone. It is then left out entirely, so no blank line and no gap
  // remain in its place.
  return (
    <LmrCard style={styles.card} innerStyle={styles.texts}>
      {title !== '' && (
        <LmrText weight="emphasized" style={styles.title}>
          {title}
        </LmrText>
      )}
      {content !== '' && (
        <LmrText textStyle="sm" style={styles.text}>
          {content}
        </LmrText>
      )}
    </LmrCard>
  );
};

/**
 * The notice runs from edge to edge and keeps its text in by padding, while the card is itself set
 * in by margins.
 */
const sheet = LmrDynamicStyleSheet.create({
  notice: {
    gap: tokens.spacingMd,
    padding: tokens.spacingBase,
    backgroundColor: { light: colors.colorWhite, dark: colors.colorBlackTint03 },
  },
  card: { marginTop: tokens.spacingBase, marginHorizontal: tokens.spacingSm + tokens.spacingMd },
  texts: { gap: tokens.spacingSm },
  title: { lineHeight: tokens.lineHeightBase },
  text: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightSm },
});
