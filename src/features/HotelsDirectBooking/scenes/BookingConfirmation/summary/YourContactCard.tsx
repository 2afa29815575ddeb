/*
 * Lists the guests' names, the e-mail address and the phone number from the saved checkout form.
 * `guestContact` picks them out, given the form and the partner's field options, and leaves a
 * phone number undefined where this partner doesn't ask for one. Each entry is rendered just where
 * there is something to show.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { keepLeftToRight } from '@/shared/kit/writingDirection';
import { translate } from '@/shared/translations/translate';
import { useAppSelector } from '@/store/hooks';
import { getForm, getFormOptions } from '../../../payment/paymentSelectors';
import { guestContact } from './guestContact';
import { SummaryPanel } from './SummaryPanel';

export const YourContactCard = () => {
  const { names, email, phone } = guestContact(useAppSelector(getForm), useAppSelector(getFormOptions));
  // Without this, an empty form would leave a panel with a title and nothing below it.
  if (names.length === 0 && !email && !phone) return null;

  // Numbers are added from two names on: one guest is labelled with the bare word, two with the
  // word followed by 1 and 2.
  const guest = translate('hdb_cancellation_Guest');
  return (
    <SummaryPanel title={translate('hdb_booking_details_contact_label_title')}>
      {names.map((name, index) => (
        <Entry key={index} label={names.length > 1 ? `${guest} ${index + 1}` : guest} value={name} />
      ))}
      {email && <Entry label={translate('hdb_cancellation_Email')} value={email} />}
      {phone && <Entry label={translate('hdb_cancellation_Phone')} value={keepLeftToRight(phone)} />}
    </SummaryPanel>
  );
};

/**
 * Label and value are read out together, because `accessible` joins them into one element.
 */
const Entry = ({ label, value }: { label: string; value: string }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View accessible>
      <LmrText textStyle="sm" style={styles.label}>
        {label}
      </LmrText>
      <LmrText style={styles.value}>{value}</LmrText>
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  label: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightSm },
  value: { lineHeight: tokens.lineHeightBase },
});
