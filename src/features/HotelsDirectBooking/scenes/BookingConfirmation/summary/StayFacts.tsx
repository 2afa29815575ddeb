/*
 * Shows arrival, departure, party and length of stay as small labelled blocks. `StayFacts` reads
 * them from the store and hands each block a list of values, in which a missing one may stand as a
 * falsy entry. `Fact` drops those and joins the rest, so the conditions stay with the caller and
 * the punctuation with the block.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { culture } from '@/platform/culture';
import { formatDate } from '@/platform/format';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { useAppSelector } from '@/store/hooks';
import { getCheckInTime, getCheckOutTime } from '@/store/selectors/hotelContent';
import { getStayNights } from '@/store/selectors/stayDates';
import { readChildrenAges } from '../../../components/searchControls/guests/childrenAges';

/** Hosts have no text for these labels: in other languages, what they name stands alone. */
const inEnglish = (label: string) => (culture.fullLocale.startsWith('en') ? label : undefined);

/** When the guests come and go, and how many they are. */
export const StayFacts = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { checkinDate, checkoutDate, adults, childrenAges } = useAppSelector(state => state.queryParameters);
  const checkInTime = useAppSelector(getCheckInTime);
  const checkOutTime = useAppSelector(getCheckOutTime);
  const nights = useAppSelector(getStayNights);
  // One element serves both blocks, as the note is the same under arrival and departure.
  const localTime = (
    <LmrText textStyle="xs" style={styles.note}>
      {translate('hbd_property_local_time')}
    </LmrText>
  );
  // The store holds ages, not a number of children, so the count is the length of the list read
  // from them. At 0 the text about children is left out below.
  const children = readChildrenAges(childrenAges).length;

  return (
    <>
      <Fact label={translate('hdb_check_in')} values={[formatDate(checkinDate), checkInTime]}>
        {localTime}
      </Fact>
      <Fact label={translate('hdb_check_out')} values={[formatDate(checkoutDate), checkOutTime]}>
        {localTime}
      </Fact>
      <View style={styles.columns}>
        <View style={styles.column}>
          <Fact
            label={inEnglish('Guests')}
            values={[
              adults && translate('dbook_adult_num', adults),
              children > 0 && translate('dbook_chilren_num', children),
            ]}
          />
        </View>
        <View style={styles.column}>
          <Fact label={inEnglish('Stay')} values={[translate('hdb_nights', nights)]} />
        </View>
      </View>
    </>
  );
};

type FactProps = { label?: string; values: (string | number | false | undefined)[]; children?: ReactNode };

/**
 * `filter(Boolean)` runs before `join`, so a gap leaves no stray comma: two adults without
 * children give `[text, false]`, and the text stands alone. A check-in time that isn't known
 * leaves just the date. `accessible` makes label, value and note one stop for a screen reader.
 */
const Fact = ({ label, values, children }: FactProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View accessible>
      {label && (
        <LmrText textStyle="sm" weight="emphasized" style={styles.label}>
          {label}
        </LmrText>
      )}
      <LmrText style={styles.value}>{values.filter(Boolean).join(', ')}</LmrText>
      {children}
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  columns: { flexDirection: 'row', gap: tokens.spacingBase },
  column: { flex: 1 },
  label: { lineHeight: tokens.lineHeightSm },
  value: { lineHeight: tokens.lineHeightBase },
  note: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightXs },
});
