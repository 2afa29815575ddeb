/*
 * Lets the traveller pick a map application from a bottom sheet that the parent opens through the
 * ref. A choice is not reported at the press: it is stored, the sheet slides shut, and only when
 * it has settled does onChoose get the application or nothing. Every way of closing therefore ends
 * in the same place and gives one answer.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { BottomSheet, type BottomSheetHandle } from '@/shared/kit/BottomSheet';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { panelColumn } from '../../components/page/panelColumn';
import type { MapApplication } from './mapApplications';

type ApplicationSheetProps = {
  ref: Ref<BottomSheetHandle>;
  applications: readonly MapApplication[];
  /** Gets nothing when the traveller cancels, by whatever way. */
  onChoose: (application: MapApplication | undefined) => void;
};

/**
 * An index into the snap points below, where 0 is the open height and 1 is a height of zero.
 */
const CLOSED = 1;

/** The map applications on the phone. No modal: iOS shows none beside the one that the large map lies in. */
export const ApplicationSheet = ({ ref, applications, onChoose }: ApplicationSheetProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const handle = useRef<BottomSheetHandle>(null);
  // The parent's ref receives the inner sheet's own handle, while this component keeps one for
  // closing. The inner ref is filled before this runs, as React attaches a child's refs first.
  useImperativeHandle(ref, () => handle.current!, []);

  // A ref and not state: nothing on show depends on it, and onSnap must read the latest value.
  const chosen = useRef<MapApplication>(undefined);
  const close = (application?: MapApplication) => {
    chosen.current = application;
    handle.current?.snapTo(CLOSED);
  };
  // Cancel is an ordinary last row, so it counts towards the height and there is always at least
  // one row.
  const options = [
    ...applications.map(application => ({
      title: application.name,
      style: undefined,
      choose: () => close(application),
    })),
    {
      title: translate('LABEL_CARHIRE_DBOOK_Payment_Leave_Modal_Button_Cancel'),
      style: styles.cancel,
      choose: () => close(),
    },
  ];

  return (
    <BottomSheet
      ref={handle}
      snapPoints={[HANDLE_HEIGHT + options.length * ROW_HEIGHT, 0]}
      dimsBackground
      onBackgroundPress={() => close()}
      onSnap={snap => {
        // Opening also ends in a snap, which must not be taken for an answer.
        if (snap !== CLOSED) return;
        onChoose(chosen.current);
        // Without this, a sheet later dragged shut would report the earlier choice again.
        chosen.current = undefined;
      }}
    >
      <View style={panelColumn}>
        {options.map(({ title, style, choose }, place) => (
          <LmrTouchable key={place} onPress={choose} style={[styles.row, place > 0 && styles.line]}>
            <LmrText numberOfLines={1} style={style}>
              {title}
            </LmrText>
          </LmrTouchable>
        ))}
      </View>
    </BottomSheet>
  );
};

/**
 * Two applications and Cancel make three rows: 20 + 3 × 56 = 188 points. The rows take their
 * height from the same constant, so the open sheet fits them exactly.
 */
const HANDLE_HEIGHT = 20;
const ROW_HEIGHT = 56;

const sheet = LmrDynamicStyleSheet.create({
  row: { height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  line: { borderTopWidth: tokens.borderSizeSm, borderColor: colors.lineColor },
  cancel: { color: ink.colorZephBlue },
});
