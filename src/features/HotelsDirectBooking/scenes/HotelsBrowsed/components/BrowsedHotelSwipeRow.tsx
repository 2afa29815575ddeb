import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LmrSwipeRow } from '@/shared/kit/LmrSwipeRow';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { cardMargin } from '../../../components/hotelCard/cardSize';
import { hotelsBrowsedEvents } from '../hotelsBrowsedEvents';

type BrowsedHotelSwipeRowProps = {
  /** The hotel's card. */
  children: ReactNode;
  onOpen: (close: () => void) => void;
  onDelete: () => void;
};

/** Swiping the card aside uncovers a button that removes the hotel, at the second press. */
export const BrowsedHotelSwipeRow = ({ children, onOpen, onDelete }: BrowsedHotelSwipeRowProps) => {
  const [confirming, setConfirming] = useState(false);
  /**
   * Not a state, which would change too late: the row stays for a moment, and a second press would remove the hotel
   * again.
   */
  const isDeleted = useRef(false);

  const remove = () => {
    if (isDeleted.current) return;
    isDeleted.current = true;
    hotelsBrowsedEvents.deletionConfirmed();
    onDelete();
  };
  const askFirst = () => {
    hotelsBrowsedEvents.deletePressed();
    setConfirming(true);
  };

  const deleteText = translate('hdb_hotelsbrowsed_delete');
  return (
    <LmrSwipeRow
      action={
        <LmrTouchable
          accessibilityRole="button"
          onPress={confirming ? remove : askFirst}
          style={styles.button}
        >
          <LmrText textStyle="sm" weight="emphasized" style={styles.label}>
            {confirming ? translate('hdb_hotelsbrowsed_confirm') : deleteText}
          </LmrText>
        </LmrTouchable>
      }
      actionWidth={ACTION_WIDTH}
      actionStyle={styles.ground}
      onOpen={onOpen}
      onClosed={() => setConfirming(false)}
      screenReaderActions={[{ label: deleteText, run: remove }]}
      testID="browsed-hotel"
    >
      {children}
    </LmrSwipeRow>
  );
};

const ACTION_WIDTH = 2.5 * tokens.spacingXxl;
/** The red background reaches under the card, so that it also shows behind the round corners. */
const OVERLAP = tokens.borderRadiusSm;

const styles = StyleSheet.create({
  /** Ends where the card does, which has margins of its own. */
  ground: {
    end: cardMargin,
    bottom: tokens.spacingBase,
    width: ACTION_WIDTH + OVERLAP,
    paddingStart: OVERLAP,
    borderTopEndRadius: tokens.borderRadiusSm,
    borderBottomEndRadius: tokens.borderRadiusSm,
    backgroundColor: colors.colorCrimson,
  },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: tokens.spacingMd },
  label: { textAlign: 'center', color: colors.colorWhite, lineHeight: tokens.lineHeightSm },
});
