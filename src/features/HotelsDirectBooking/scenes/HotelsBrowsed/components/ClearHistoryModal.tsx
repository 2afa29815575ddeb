/*
 * A dialog that has the clearing of all viewed hotels confirmed, with a switch for keeping none in
 * future. The parent owns the dialog's visibility and the clearing itself, while the dialog holds
 * only the switch's position. That position reaches `historySwitchStore` when the user confirms,
 * and not before. Cancelling resets it, whereas the back button and a press beside the dialog
 * merely close it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { historySwitchStore } from '@/services/historySwitchStore';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrSwitch } from '@/shared/kit/LmrSwitch';
import { LmrText } from '@/shared/kit/LmrText';
import { ModalWrapper } from '@/shared/kit/ModalWrapper';
import { colors, tokens } from '@/shared/kit/tokens';
import { widths } from '@/shared/kit/widths';
import { translate } from '@/shared/translations/translate';
import { ModalActionButton } from '@/shared/ui/ModalActionButton';
import type { SearchParameters } from '@/store/model/search';
import { hotelsBrowsedEvents } from '../hotelsBrowsedEvents';

type ClearHistoryModalProps = {
  visible: boolean;
  clearBrowsedHistory: () => void;
  /**
   * Called once on each way out, as the dialog can't hide itself: `visible` comes from the parent.
   */
  toggleClearModal: () => void;
  searchParameters: SearchParameters;
};

/** Asks before the whole history goes, and whether hotels are to be kept from then on. */
export const ClearHistoryModal = ({
  visible,
  clearBrowsedHistory,
  toggleClearModal,
  searchParameters,
}: ClearHistoryModalProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Outside the modal's content, which is gone while it is closed: only "Cancel" takes the choice back.
  const [neverKeep, setNeverKeep] = useState(false);

  // `neverKeep` keeps its old value within this call, even after the setter. That is why the
  // report negates it again: starting from false, both the state and the report get true. Nothing
  // is stored yet.
  const switchNeverKeep = () => {
    setNeverKeep(!neverKeep);
    hotelsBrowsedEvents.neverKeepSwitched(!neverKeep, searchParameters);
  };
  // Runs for the "Cancel" button alone. The back button and the backdrop go straight to
  // `toggleClearModal`, so they send no report of cancelling from here.
  const cancel = () => {
    setNeverKeep(false);
    toggleClearModal();
    hotelsBrowsedEvents.clearingCancelled(searchParameters);
  };
  /** Whoever clears without touching the switch has hotels kept again, even where that was off. */
  const clear = () => {
    clearBrowsedHistory();
    toggleClearModal();
    // The store holds the opposite of the switch: `neverKeep` true is stored as false. The history
    // has been cleared in either case; this only decides about hotels viewed later. The switch
    // isn't reset here, so it shows the same choice if the dialog opens again while this component
    // is still mounted.
    historySwitchStore.setHistorySwitch(!neverKeep);
    hotelsBrowsedEvents.historyCleared(searchParameters);
  };

  // Serves both as the visible text and as the switch's label for screen readers, so the two can't
  // differ.
  const option = translate('hdb_hotelsbrowsed_clear_alert_option');
  return (
    <ModalWrapper
      animationIn="fadeIn"
      animationOut="fadeOut"
      isFloating
      isVisible={visible}
      onBackButtonPress={toggleClearModal}
      onBackdropPress={toggleClearModal}
      style={styles.area}
    >
      <View accessibilityViewIsModal style={styles.card}>
        <LmrText accessibilityRole="header" weight="emphasized" style={styles.title}>
          {translate('hdb_hotelsbrowsed_clear_alert_title')}
        </LmrText>
        <View style={styles.option}>
          <LmrText textStyle="sm" style={styles.optionText}>
            {option}
          </LmrText>
          <LmrSwitch accessibilityLabel={option} value={neverKeep} onValueChange={switchNeverKeep} />
        </View>
        <View style={styles.buttons}>
          <ModalActionButton
            title={translate('LABEL_CARHIRE_DBOOK_Payment_Leave_Modal_Button_Cancel')}
            onPress={cancel}
          />
          <ModalActionButton weight="emphasized" title={translate('hdb_clear')} onPress={clear} />
        </View>
      </View>
    </ModalWrapper>
  );
};

/**
 * `flexShrink` on the option's text lets a long translation wrap instead of pushing the switch out
 * of the row.
 */
const sheet = LmrDynamicStyleSheet.create({
  area: { alignItems: 'center', padding: tokens.spacingLg },
  card: {
    width: '100%',
    maxWidth: widths.dialog,
    padding: tokens.spacingLg,
    borderRadius: tokens.borderRadiusLg,
    backgroundColor: colors.backgroundTertiaryColor,
  },
  title: { textAlign: 'center', lineHeight: tokens.lineHeightBase },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: tokens.spacingBase,
    marginTop: tokens.spacingLg,
  },
  optionText: { flexShrink: 1, lineHeight: tokens.lineHeightSm },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: tokens.spacingXxl,
    marginTop: tokens.spacingXl,
  },
});
