/*
 * Renders the sections from `legalSections` as one running text, with the linked ones pressable. A
 * press looks up the address by the section's `link` and hands it to `onLinkClicked`; opening it
 * is the caller's task.
 */
import { useState } from 'react';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextLink } from '@/shared/kit/LmrTextLink';
import { colors, tokens } from '@/shared/kit/tokens';
import type { LegalAgreements } from '@/store/model/checkout';
import { legalSections } from './legalSections';

type LegalAgreementsTextProps = {
  legalAgreements: LegalAgreements;
  /**
   * Is never called with an empty address.
   */
  onLinkClicked: (url: string) => void;
};

/** What the traveller agrees to by booking. */
export const LegalAgreementsText = ({ legalAgreements, onLinkClicked }: LegalAgreementsTextProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Made once, so that the text doesn't change while it is being read.
  const [sections] = useState(() => legalSections(legalAgreements));
  return (
    <LmrText textStyle="xs" style={styles.text}>
      {sections.map(({ title, link }, index) =>
        link ? (
          <LmrTextLink
            key={index}
            textStyle="inherit"
            onPress={() => {
              // Read from the current props at the time of the press, while the wording stays that
              // of the first render. New agreements therefore need a remount to change the text.
              const address = legalAgreements.links?.[link];
              if (address) onLinkClicked(address);
            }}
          >
            {title}
          </LmrTextLink>
        ) : (
          title
        ),
      )}
    </LmrText>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  text: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightXs },
});
