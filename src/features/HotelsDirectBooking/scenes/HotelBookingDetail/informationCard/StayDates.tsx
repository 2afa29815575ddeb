/*
 * Shows the check-in and check-out days of a booking in two equal columns, with the hour under the
 * day where the booking tells it. StayDates words the labels and times, and StayDate decides
 * whether there is anything to draw.
 */
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/platform/format';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { BookingDetails } from '@/store/model/bookingDetails';
import { FactLabel } from '../page/FactLabel';

/** When the guests may come and must go, side by side. */
export const StayDates = (booking: BookingDetails['bookingInfo']) => {
  const { checkIn, checkOut, checkinTime, checkoutTime } = booking;
  // A missing time goes through the && untranslated, so no sentence such as From without an hour
  // is made.
  return (
    <View style={styles.columns}>
      <StayDate
        label={translate('hdb_check_in')}
        date={checkIn}
        time={checkinTime && translate('hdb_cancellation_From_time', checkinTime)}
      />
      <StayDate
        label={translate('hdb_check_out')}
        date={checkOut}
        time={checkoutTime && translate('hdb_cancellation_Before_time', checkoutTime)}
      />
    </View>
  );
};

/**
 * The day carries the column: if formatDate gives nothing for it, label and time go too, even when
 * the time is known. The other column then takes the whole width.
 */
const StayDate = ({ label, date, time }: { label: string; date?: string; time?: string }) => {
  const day = formatDate(date, 'll');
  if (!day) return null;
  return (
    <View accessible style={styles.column}>
      <FactLabel>{label}</FactLabel>
      <LmrText textStyle="lg" weight="emphasized" style={styles.date}>
        {day}
      </LmrText>
      {time ? (
        <LmrText textStyle="sm" weight="emphasized" style={styles.time}>
          {time}
        </LmrText>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: tokens.spacingBase },
  column: { flex: 1, gap: tokens.spacingSm },
  date: { lineHeight: tokens.lineHeightLg },
  time: { lineHeight: tokens.lineHeightSm },
});
