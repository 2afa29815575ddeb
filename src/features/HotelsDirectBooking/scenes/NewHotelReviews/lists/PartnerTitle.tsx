/*
 * Gives translate the logo in place of {partner_name} and gets segments back: strings become text,
 * anything else is drawn as it is. Strings are trimmed because the row's gap sets the spacing, and
 * the whole row is one header for screen readers.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';

/** Who collected the reviews below: their logo stands where the language puts the name. */
export const PartnerTitle = ({ logo }: { logo: ReactElement }) => (
  <View accessible accessibilityRole="header" style={styles.row}>
    {translate('Partner_reviews_title', '{partner_name}', logo).map(segment =>
      typeof segment === 'string' ? (
        <LmrText key={segment} textStyle="lg" weight="emphasized" style={styles.text}>
          {segment.trim()}
        </LmrText>
      ) : (
        segment
      ),
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 1.5 * tokens.spacingSm },
  text: { lineHeight: tokens.lineHeightLg },
});
