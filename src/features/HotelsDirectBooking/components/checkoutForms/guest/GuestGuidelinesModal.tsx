/*
 * Numbers the rules on guest names and lists them between a title bar and a button, both of which
 * close the sheet through the same callback. The number of guests decides which rules apply.
 * Whether the sheet is visible is up to the component that draws it.
 */
import { ScrollView, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { ModalActions } from '@/shared/ui/ModalActions';

interface GuestGuidelinesModalProps {
  /**
   * Above one, a further guideline naming this number comes first.
   */
  maxGuests: number;
  /** Closes the sheet. */
  toggleModalState: () => void;
}

/**
 * For one guest the first text is empty and filtered out, which leaves two guidelines, numbered 1
 * and 2; for three guests there are three. Numbers are given after the filter, so there is no gap.
 * The texts also serve as keys and have to differ.
 */
const guidelinesFor = (maxGuests: number) =>
  [
    maxGuests > 1 ? translate('hdb_checkout_guest_guideline_terms1_x', maxGuests) : '',
    translate('hdb_checkout_guest_guideline_terms1_1'),
    translate('hdb_checkout_guidelines_terms_4'),
  ].filter(guideline => guideline !== '');

/** Whose names the hotel needs: the content of a sheet. */
export const GuestGuidelinesModal = ({ maxGuests, toggleModalState }: GuestGuidelinesModalProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <>
      <ModalActions
        leftButton={toggleModalState}
        separator={false}
        title={translate('hdb_checkout_guest_guideline_page_title')}
      />
      <ScrollView contentContainerStyle={styles.guidelines} style={styles.list}>
        {guidelinesFor(maxGuests).map((guideline, index) => (
          <View key={guideline} style={styles.guideline}>
            <LmrText style={styles.text} textStyle="sm">{`${index + 1}.`}</LmrText>
            <LmrText style={[styles.text, styles.filling]} textStyle="sm">
              {guideline}
            </LmrText>
          </View>
        ))}
      </ScrollView>
      <View style={styles.button}>
        <LmrButton large onPress={toggleModalState} title={translate('hdb_reviews_got_it')} />
      </View>
    </>
  );
};

/**
 * The list is as high as its text and shrinks when the sheet has less room. It scrolls then, and
 * the button below stays in view.
 */
const sheet = LmrDynamicStyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  guidelines: { gap: tokens.spacingMd, paddingHorizontal: tokens.spacingBase },
  guideline: { flexDirection: 'row', gap: tokens.spacingMd },
  text: { lineHeight: tokens.lineHeightSm },
  filling: { flex: 1 },
  button: { padding: tokens.spacingBase, paddingTop: tokens.spacingLg },
});
