/*
 * Shows a short note with an icon for rates that are paid on arrival and still ask for a deposit,
 * and nothing for others.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { Rate } from '@/store/model/prices';
import { isPaidOnArrival } from '@/store/selectors/rates';

/** The partner blocks a deposit now; the stay itself is paid at the hotel. */
export const GuaranteeNote = ({ rate }: { rate: Rate }) => {
  // Stays above the early return, since hooks must run in the same order in every render.
  const styles = useLmrDynamicStyleSheet(sheet);
  // Both must hold. A missing policy, a missing amount and an amount of 0 all hide the note.
  if (!isPaidOnArrival(rate) || !rate.guaranteePolicy?.depositAmount) return null;
  return (
    <View style={styles.row}>
      <LmrIcon icon="exclamation-circle" small style={styles.icon} />
      <LmrText style={styles.text} textStyle="sm">
        {translate('hdb_checkout_guarantee_booking_info')}
      </LmrText>
    </View>
  );
};

/**
 * `flex: 1` lets the text wrap in the width beside the icon.
 */
const sheet = LmrDynamicStyleSheet.create({
  row: { flexDirection: 'row', gap: tokens.spacingMd },
  icon: { color: ink.colorAmber, marginTop: tokens.spacingSm / 2 },
  text: { flex: 1, lineHeight: tokens.lineHeightSm },
});
