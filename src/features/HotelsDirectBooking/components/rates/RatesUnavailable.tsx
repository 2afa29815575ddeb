/*
 * A notice with a picture, a title and a message, and nothing to press. It takes no props and
 * reads no filters, so whoever draws it decides when it applies; the list of deals does so when
 * there are filter chips and no room type is left. The chips stay above it there, so that the
 * choice can be changed.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet, useLmrDynamicValue } from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { hotelsPicture } from '../page/hotelsPicture';

/** Nobody has a room for this stay, or none that the room filters ask for. */
export const RatesUnavailable = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.notice}>
      <LmrImage
        alt=""
        source={useLmrDynamicValue(hotelsPicture)}
        resizeMode="contain"
        style={styles.picture}
      />
      <LmrText weight="emphasized" style={styles.title}>
        {translate('hdb_error_label_rates_unavailable')}
      </LmrText>
      <LmrText textStyle="sm" style={styles.message}>
        {translate('hdb_error_label_rates_unavailable_message')}
      </LmrText>
    </View>
  );
};

/**
 * The picture's height is a multiple of a spacing token, so it changes with that token. Its empty
 * `alt` fits a mere decoration, as the title and message say it all.
 */
const sheet = LmrDynamicStyleSheet.create({
  notice: { alignItems: 'center', paddingHorizontal: tokens.spacingLg / 2 },
  picture: { width: '100%', height: 26.25 * tokens.spacingSm },
  title: { marginTop: tokens.spacingBase, textAlign: 'center', lineHeight: tokens.lineHeightBase },
  message: {
    marginTop: tokens.spacingSm,
    textAlign: 'center',
    lineHeight: tokens.lineHeightSm,
    color: colors.textSecondaryColor,
  },
});
