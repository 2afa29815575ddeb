/*
 * Shows a centred column with a translated line of text, the logo of the rate's partner and a
 * spinner. The logo is selected from the store by the rate, while the name comes from the rate
 * itself, and both go to the logo component. Without a rate or a partner the name is an empty
 * string.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { logError } from '@/platform/analyticsBridge';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { useAppSelector } from '@/store/hooks';
import type { Rate } from '@/store/model/prices';
import { selectPartnerLogo } from '@/store/selectors/rates';
import { PartnerLogo } from '../../components/rates/PartnerLogo';

/** Shown while something else is asked, reported or awaited. */
export const BeingBookedWithView = ({ rate }: { rate: Rate | null }) => {
  const logo = useAppSelector(state => selectPartnerLogo(state, rate));
  const name = rate?.partner?.name ?? '';
  // Logging from an effect keeps it out of rendering. It runs after mounting and again when logo
  // or name changes, so a re-render with the same values doesn't report the empty logo twice.
  useEffect(() => {
    if (!logo) logError('Logo url is empty.', { fallbackText: name });
  }, [logo, name]);
  return (
    <View style={styles.view}>
      <LmrText textStyle="sm" style={styles.message}>
        {translate('hdb_being_booked_with')}
      </LmrText>
      <PartnerLogo name={name} logo={logo} width={50 * tokens.spacingSm} height={12.5 * tokens.spacingSm} />
      <View style={styles.spinner}>
        <LmrSpinner />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  view: { alignItems: 'center', marginTop: 90, gap: tokens.spacingBase },
  message: { lineHeight: tokens.lineHeightSm, textAlign: 'center' },
  spinner: { marginTop: tokens.spacingLg },
});
