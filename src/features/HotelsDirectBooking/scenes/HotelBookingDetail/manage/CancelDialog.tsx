import { ScrollView, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { panelColumn } from '../../../components/page/panelColumn';

type CancelDialogProps = {
  /** What comes back, with its currency; nothing where the whole stay is charged, or nothing was. */
  refund?: string;
  onKeep: () => void;
  onCancel: () => void;
};

/** Asks once more before a booking is given up. */
export const CancelDialog = ({ refund, onKeep, onCancel }: CancelDialogProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.dialog}>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.texts}>
        <LmrText textStyle="xl" weight="emphasized" accessibilityRole="header" style={styles.title}>
          {translate('hdb_cancellation_Cancel_booking_alert')}
        </LmrText>
        {refund ? (
          <>
            <LmrText textStyle="sm" style={styles.text}>
              {translate('hdb_cancellation_Get_refund_amount', refund)}
            </LmrText>
            <LmrText textStyle="sm" style={[styles.text, styles.cycle]}>
              {translate('hdb_cancellation_Get_refund_cycle')}
            </LmrText>
          </>
        ) : null}
      </ScrollView>
      <View style={styles.buttons}>
        <LmrButton
          large
          type="secondary"
          title={translate('hdb_cancellation_Refund_no')}
          onPress={onKeep}
          style={styles.button}
        />
        <LmrButton
          large
          type="destructive"
          title={translate('hdb_cancellation_Refund_yes')}
          onPress={onCancel}
          style={styles.button}
        />
      </View>
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  dialog: { ...panelColumn, flex: 1, gap: tokens.spacingBase, paddingBottom: tokens.spacingBase },
  scroll: { flexGrow: 1, flexShrink: 1 },
  texts: { gap: tokens.spacingMd },
  title: { lineHeight: tokens.lineHeightXl },
  text: { lineHeight: tokens.lineHeightSm },
  cycle: { color: colors.textSecondaryColor },
  buttons: { flexDirection: 'row', gap: tokens.spacingBase },
  button: { flex: 1 },
});
