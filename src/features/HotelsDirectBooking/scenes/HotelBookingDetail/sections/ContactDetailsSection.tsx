/*
 * Renders the traveller's e-mail address and telephone number as two labelled items in a section
 * of the booking detail page. The section and its title stay even when both values are missing,
 * because each item decides for itself whether it appears. A phone number passes through
 * keepLeftToRight first, and the && skips that call when there is none.
 */
import { StyleSheet, View } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { keepLeftToRight } from '@/shared/kit/writingDirection';
import { translate } from '@/shared/translations/translate';
import type { TravelersInfo } from '@/store/model/bookingDetails';
import { BookingDetailSection } from '../page/BookingDetailSection';
import { FactLabel } from '../page/FactLabel';

/** How the partner and the hotel reach the traveller. */
export const ContactDetailsSection = ({ traveller }: { traveller: Partial<TravelersInfo> }) => (
  <BookingDetailSection title={translate('hdb_cancellation_Contact_details')}>
    <View style={styles.items}>
      <ContactItem label={translate('hdb_cancellation_Email')} value={traveller.email} />
      <ContactItem
        label={translate('hdb_Telephone')}
        value={traveller.phoneNumber && keepLeftToRight(traveller.phoneNumber)}
      />
    </View>
  </BookingDetailSection>
);

/**
 * An empty string counts as missing too, so a label never stands without its value.
 */
const ContactItem = ({ label, value }: { label: string; value?: string }) =>
  value ? (
    <View accessible style={styles.item}>
      <FactLabel>{label}</FactLabel>
      <LmrText style={styles.value}>{value}</LmrText>
    </View>
  ) : null;

const styles = StyleSheet.create({
  items: { gap: tokens.spacingLg },
  item: { gap: tokens.spacingSm },
  value: { lineHeight: tokens.lineHeightBase },
});
