/*
 * Puts the question whether to cancel a booking, with what it means for the traveller's money,
 * above two buttons. It keeps no state: the caller shows and hides it through isVisible, and a
 * press only calls back. A refund is told before the terms, which appear only without one; with
 * neither, the question stands alone.
 */
import { ScrollView, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { SemiModal } from '@/shared/ui/SemiModal';
import { panelColumn } from '../../../components/page/panelColumn';

type CancelDialogProps = {
  isVisible: boolean;
  /** What comes back, with its currency; nothing where the whole stay is charged, or nothing was. */
  refund?: string;
  /** Of the booking, told where nothing comes back. */
  terms?: string;
  /** Without an answer, by the phone's back button. */
  onClose: () => void;
  /**
   * The answer no, kept apart from onClose so that the caller can tell a decision from a mere way
   * out.
   */
  onKeep: () => void;
  /**
   * The answer yes. The dialog stays up until the caller hides it.
   */
  onCancel: () => void;
};

/** Asks once more before a booking is given up. */
export const CancelDialog = ({ isVisible, refund, terms, onClose, onKeep, onCancel }: CancelDialogProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Taps beside the dialog are ignored, so a stray touch can't dismiss the question; the back
  // button still can.
  return (
    <SemiModal
      visible={isVisible}
      disableBackdropTap
      onBackButtonPress={onClose}
      containerStyle={styles.dialog}
    >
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
        {!refund && terms ? (
          <LmrText textStyle="sm" style={styles.text}>
            {terms}
          </LmrText>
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
    </SemiModal>
  );
};

/**
 * Long terms must not push the buttons off the screen. The dialog grows to the full height at
 * most, and then the texts shrink and scroll while the buttons keep their place. Without growth, a
 * short text leaves no gap above them. Texts and buttons share panelColumn, so they line up.
 */
const sheet = LmrDynamicStyleSheet.create({
  dialog: { maxHeight: '100%', gap: tokens.spacingLg, paddingTop: tokens.spacingLg, paddingHorizontal: 0 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  texts: { ...panelColumn, gap: tokens.spacingMd },
  title: { lineHeight: tokens.lineHeightXl },
  text: { lineHeight: tokens.lineHeightSm },
  cycle: { color: colors.textSecondaryColor },
  buttons: { ...panelColumn, flexDirection: 'row', gap: tokens.spacingBase },
  button: { flex: 1 },
});
