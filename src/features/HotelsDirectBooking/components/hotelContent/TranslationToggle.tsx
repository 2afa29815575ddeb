import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { TranslatedByGoogle } from './TranslatedByGoogle';

type TranslationToggleProps = {
  /** The link then leads back to the original. `useTranslationSwitch` keeps it in step with the text. */
  isTranslationShown: boolean;
  /** The deed of the link. */
  tryGetTranslation: () => void;
  translationFinishedLoading?: boolean;
  /** Whether the text on show is a machine translation, even one that arrived as such. */
  googleLogoVisible?: boolean;
  /** For a text that has no translation to switch to, or none right now. */
  isLinkHidden?: boolean;
  /** Stands at the start of its line, the link first; otherwise at the end, the link last. */
  isDerectionReverse?: boolean;
};

/** Under a text in another language: translates it, or brings the original back. */
export const TranslationToggle = ({
  isTranslationShown,
  tryGetTranslation,
  translationFinishedLoading = true,
  googleLogoVisible = isTranslationShown,
  isLinkHidden = false,
  isDerectionReverse = false,
}: TranslationToggleProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={[styles.row, isDerectionReverse && styles.reverse]}>
      {!translationFinishedLoading && <LmrSpinner small />}
      {googleLogoVisible && <TranslatedByGoogle />}
      {googleLogoVisible && !isLinkHidden && (
        <LmrText textStyle="xs" style={styles.separator}>
          |
        </LmrText>
      )}
      {!isLinkHidden && (
        <LmrTextButton
          title={translate(isTranslationShown ? 'hdb_reviews_see_original' : 'hdb_reviews_see_translation')}
          onPress={tryGetTranslation}
        />
      )}
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: tokens.spacingMd,
    minHeight: 20,
  },
  reverse: { flexDirection: 'row-reverse' },
  separator: { color: colors.textQuaternaryColor },
});
