/*
 * Tells the traveller that the outcome of a booking is unknown, with a round sign overlapping a
 * card and a button below it. It keeps no state: the partner's name goes into the text, and the
 * button calls `onClose`, which leaves the closing itself to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { LiveText } from '@/shared/kit/LiveText';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrCard } from '@/shared/kit/LmrCard';
import { Rule } from '@/shared/kit/Rule';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { indicatorHeight, StatusIndicator } from './StatusIndicator';

type GeneralErrorViewProps = { partnerName: string; onClose: () => void };

/** The booking ended in a way that nobody here knows. */
export const GeneralErrorView = ({ partnerName, onClose }: GeneralErrorViewProps) => (
  <View style={styles.view}>
    <View style={styles.sign}>
      <StatusIndicator value="UNKNOWN" />
    </View>
    <LmrCard innerStyle={styles.card}>
      <LiveText textStyle="xl" weight="emphasized" accessibilityRole="header" style={styles.title}>
        {translate('hdb_booking_error_title')}
      </LiveText>
      <Rule style={styles.separator} />
      <LiveText style={styles.text} testID="GeneralErrorView_LmrText">
        {translate('hdb_booking_error_text', partnerName)}
      </LiveText>
    </LmrCard>
    <LmrButton
      large
      type="secondary"
      title={translate('hdb_cancellation_close_button')}
      onPress={onClose}
      style={styles.close}
    />
  </View>
);

/**
 * The overlap needs three values that agree. With a sign 68 high, the negative margin pulls the
 * card up by 34, and the card's top padding adds the same 34, so that its title starts below the
 * sign. The `zIndex` keeps the later card from covering the sign's lower half.
 */
const styles = StyleSheet.create({
  view: { marginTop: 2 * tokens.spacingXxl },
  /** Half of it rises above the card. */
  sign: { alignItems: 'center', marginBottom: -indicatorHeight / 2, zIndex: 1 },
  card: { alignItems: 'center', paddingTop: indicatorHeight / 2 + tokens.spacingBase },
  title: { textAlign: 'center', lineHeight: tokens.lineHeightXl, marginBottom: tokens.spacingBase },
  separator: { width: '80%' },
  text: { textAlign: 'center', lineHeight: tokens.lineHeightBase, marginVertical: tokens.spacingBase },
  close: { marginTop: tokens.spacingBase },
});
