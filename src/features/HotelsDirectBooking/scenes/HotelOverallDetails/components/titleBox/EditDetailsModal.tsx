/*
 * A form that works on its own copy of the stay until the traveller saves. Each control replaces
 * that copy with a changed one, and the save button hands the whole of it to `onSave`; closing
 * hands over nothing. The calendar opens in a second modal on top, and its dates enter the same
 * copy only when they are applied.
 */
import { isEqual } from 'es-toolkit/predicate/isEqual';
import { useState } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { detailsScreenName } from '@/analytics/screenEvents';
import { analyticsPrefix } from '@/platform/configuration';
import { dateFormatter } from '@/platform/dateFormatter';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { Rule } from '@/shared/kit/Rule';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { FullScreenModal } from '@/shared/ui/FullScreenModal';
import { NavigationBar } from '@/shared/ui/NavigationBar';
import { topInset } from '@/shared/ui/SafeArea';
import type { HolidaysState } from '@/store/slices/holidays';
import { panelColumn } from '../../../../components/page/panelColumn';
import { CalendarModal } from '../../../../components/searchControls/CalendarModal';
import { ChildrenAgesPicker } from '../../../../components/searchControls/ChildrenAgesPicker';
import { writeChildrenAges } from '../../../../components/searchControls/guests/childrenAges';
import { TravellerCount } from '../../../../components/searchControls/guests/TravellerCount';
import { type EditedStay, withAdults, withRooms } from './editedStay';

type EditDetailsModalProps = {
  /** Only its first value is read. From then on the form has a state of its own. */
  stay: EditedStay;
  holidays: HolidaysState;
  /**
   * Saving doesn't call `onClose` from here: whoever receives the stay has to close the form as
   * well.
   */
  onSave: (stay: EditedStay) => void;
  onClose: () => void;
};

const titleSize = Platform.OS === 'ios' ? 'xl' : 'lg';

/** Where the traveller changes dates and guests without leaving the hotel. */
export const EditDetailsModal = ({ stay: opening, holidays, onSave, onClose }: EditDetailsModalProps) => {
  // What the form opened with, kept to tell whether there is anything to save. The comparison is
  // by value, so going from 2 adults to 3 and back to 2 disables the button again.
  const [before] = useState(opening);
  // Adults and rooms are changed through `withAdults` and `withRooms`, which keep at least one
  // adult for each room: with 3 rooms, going down to 2 adults leaves 2 rooms; with 2 adults, going
  // up to 4 rooms makes 4 adults. Rooms stop at 5 and adults at 10, so a change of rooms can't
  // push the adults past their own maximum.
  const [stay, setStay] = useState(opening);
  const [isChoosingDates, setIsChoosingDates] = useState(false);
  // Shared by the back button, the calendar's own dismissal and the applied dates; by itself it
  // leaves the stay as it was.
  const closeCalendar = () => setIsChoosingDates(false);

  // The footer stands outside the scroll view, so the save button stays in reach however long the
  // list of children's ages grows.
  return (
    <>
      <NavigationBar icon="close" onPress={onClose} shadow={false} fullScreen />
      <ScrollView contentContainerStyle={styles.form} showsVerticalScrollIndicator={false}>
        <LmrText textStyle={titleSize} weight="emphasized" accessibilityRole="header" style={styles.title}>
          {translate('hdb_edit_details')}
        </LmrText>
        <Rule />
        <View style={styles.dates}>
          <LmrText weight="emphasized" style={styles.label}>
            {translate('hdb_dates')}
          </LmrText>
          <LmrTextButton
            title={dateFormatter.formatRange(stay.checkinDate, stay.checkoutDate)}
            textProps={{ textStyle: 'base' }}
            onPress={() => setIsChoosingDates(true)}
          />
        </View>
        <Rule />
        <TravellerCount
          label={translate('hdb_adults')}
          min={1}
          max={10}
          value={stay.adults}
          onChange={adults => setStay(withAdults(stay, adults))}
        />
        <Rule />
        <ChildrenAgesPicker
          childrenAges={stay.childrenAges}
          onChangeChildrenAges={ages => setStay(stay => ({ ...stay, childrenAges: writeChildrenAges(ages) }))}
        />
        <Rule />
        <TravellerCount
          label={translate('hdb_rooms')}
          min={1}
          max={5}
          value={stay.rooms}
          onChange={rooms => setStay(withRooms(stay, rooms))}
        />
      </ScrollView>
      <View style={styles.footer}>
        <LmrButton
          large
          title={translate('hdb_save')}
          testID="EditDetailsSaveButton"
          disabled={isEqual(stay, before)}
          onPress={() => onSave(stay)}
        />
      </View>
      <FullScreenModal isVisible={isChoosingDates} onBackButtonPress={closeCalendar}>
        <View style={styles.calendar}>
          <CalendarModal
            checkin={stay.checkinDate}
            checkout={stay.checkoutDate}
            holidays={holidays}
            analyticsPrefix={analyticsPrefix}
            analyticsScreen={detailsScreenName}
            dismiss={closeCalendar}
            onPressApply={(checkinDate, checkoutDate) => {
              // Both dates are set in one step, so the form never shows a new arrival with an old
              // departure. Guests and rooms are carried over.
              setStay({ ...stay, checkinDate, checkoutDate });
              closeCalendar();
            }}
          />
        </View>
      </FullScreenModal>
    </>
  );
};

/**
 * The row of dates has a minimum height and may wrap: a long range moves below its label and the
 * row grows. The calendar fills a modal of its own, so it needs the top inset itself.
 */
const styles = StyleSheet.create({
  form: { ...panelColumn, paddingBottom: tokens.spacingLg },
  title: { lineHeight: tokens.lineHeightXl, marginBottom: tokens.spacingBase },
  dates: {
    minHeight: 68,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    columnGap: tokens.spacingBase,
  },
  label: { lineHeight: tokens.lineHeightBase },
  footer: { ...panelColumn, paddingVertical: tokens.spacingBase },
  calendar: { flex: 1, paddingTop: topInset },
});
