/*
 * Fills the results area with a picture, a heading, a short text and a button that leads to the
 * destination search. It keeps no state: a press is logged and then passed to the parent, which
 * owns the location modal.
 */
import { StyleSheet, View } from 'react-native';
import { reporterOf } from '@/analytics/screenEvents';
import { hotelDayViewPageKey } from '@/platform/screenKeys';
import { useLmrDynamicValue } from '@/shared/kit/appearance';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { hotelsPicture } from '../../../components/page/hotelsPicture';

type StartSearchPromptProps = {
  /** Opens the destination search. */
  toggleLocationModal: () => void;
};

/** Stands in the place of the results while there is nothing to search for yet. */
export const StartSearchPrompt = ({ toggleLocationModal }: StartSearchPromptProps) => {
  // Resolved by a hook on each render, so the picture can follow the appearance in force.
  const picture = useLmrDynamicValue(hotelsPicture);
  // Logs first and toggles second, so the press is reported before the modal changes the screen.
  const search = () => {
    // Two underscores: reports look for the name as it is.
    reporterOf(hotelDayViewPageKey).log('_startPage_onSearchPress');
    toggleLocationModal();
  };
  // The picture has an empty alt text because it only decorates; the title carries the header role
  // for screen readers.
  return (
    <View style={styles.column}>
      <LmrImage alt="" source={picture} resizeMode="contain" style={styles.picture} />
      <LmrText accessibilityRole="header" textStyle="lg" weight="emphasized" style={styles.title}>
        {translate('hdb_lets_get_started')}
      </LmrText>
      <LmrText textStyle="xs" style={styles.text}>
        {translate('hdb_search_to_see_best_deals')}
      </LmrText>
      <LmrButton
        large
        title={translate('hdb_search_hotels')}
        onPress={search}
        testID="hdb_search_hotels"
        style={styles.button}
      />
    </View>
  );
};

/**
 * The column takes the free height and centres its content. The picture spans the full width at a
 * fixed height of 200, and "contain" fits it in there without cropping.
 */
const styles = StyleSheet.create({
  column: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: tokens.spacingBase,
  },
  picture: { width: '100%', height: 200 },
  title: { marginTop: tokens.spacingBase, lineHeight: tokens.lineHeightLg, textAlign: 'center' },
  text: { marginTop: tokens.spacingMd, lineHeight: tokens.lineHeightXs, textAlign: 'center' },
  button: { marginTop: tokens.spacingLg },
});
