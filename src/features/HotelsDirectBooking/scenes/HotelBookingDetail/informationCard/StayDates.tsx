import { View } from 'react-native';
import { formatDate } from '@/platform/format';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { BookingDetails } from '@/store/model/bookingDetails';

/** When the guests may come and must go, side by side. */
export const StayDates = (booking: BookingDetails['bookingInfo']) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { checkIn, checkOut, checkinTime, checkoutTime } = booking;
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

const StayDate = ({ label, date, time }: { label: string; date?: string; time?: string }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const day = formatDate(date, 'll');
  if (!day) return null;
  return (
    <View accessible style={styles.column}>
      <LmrText textStyle="sm" weight="emphasized" style={styles.label}>
        {label}
      </LmrText>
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

const sheet = LmrDynamicStyleSheet.create({
  columns: { flexDirection: 'row', gap: tokens.spacingBase },
  column: { flex: 1, gap: tokens.spacingSm },
  label: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightSm },
  date: { lineHeight: tokens.lineHeightLg },
  time: { lineHeight: tokens.lineHeightSm },
});
