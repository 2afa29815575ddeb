/*
 * Fills the page when there are no hotels to show, with a picture, a sentence and one button. The
 * sentence and the button depend on the switch read through `useHistorySwitch`. While hotels are
 * kept, the button goes back a page; while they aren't, it turns keeping on again and reports
 * that. Until the switch's value is known, nothing is drawn.
 */
import { View } from 'react-native';
import { popPage } from '@/app/navigation';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet, useLmrDynamicValue } from '@/shared/kit/appearance';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { widths } from '@/shared/kit/widths';
import { translate } from '@/shared/translations/translate';
import type { SearchParameters } from '@/store/model/search';
import { hotelsBrowsedEvents } from '../hotelsBrowsedEvents';
import { useHistorySwitch } from '../useHistorySwitch';

const emptyHistory = {
  light: require('@/features/HotelsDirectBooking/assets/img/Empty_DayView.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/Empty_DayViewDark.png'),
};

/** No hotels to show: none were viewed, or the traveller doesn't want them kept. */
export const BrowsedEmptyView = ({ searchParameters }: { searchParameters: SearchParameters }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const picture = useLmrDynamicValue(emptyHistory);
  const { isKept, keepAgain } = useHistorySwitch();
  // `undefined` stands apart from `false`: taken for it, it would offer to keep hotels again to
  // somebody whose switch may well be on. The check comes after the hooks, which React needs to
  // run in the same order at every drawing.
  if (isKept === undefined) return null;

  // Reached only from the button that is shown while `isKept` is false. The search parameters
  // serve the report alone.
  const keep = () => {
    keepAgain();
    hotelsBrowsedEvents.keepingChosen(searchParameters);
  };
  return (
    <View style={styles.column}>
      <LmrImage alt="" source={picture} resizeMode="contain" style={styles.picture} />
      <LmrText weight="emphasized" style={styles.text}>
        {translate(isKept ? 'hdb_hotelsbrowsed_empty_page' : 'hdb_hotelsbrowsed_keep_viewed_page')}
      </LmrText>
      {isKept ? (
        <LmrButton
          large
          type="secondary"
          title={translate('hdb_hotelsbrowsed_find_hotel')}
          onPress={popPage}
          style={styles.button}
          testID="emptyHistoryFindHotel"
        />
      ) : (
        <LmrButton
          large
          type="secondary"
          title={translate('hdb_hotelsbrowsed_keep_viewed_hotels')}
          onPress={keep}
          style={styles.button}
        />
      )}
    </View>
  );
};

/**
 * The picture's sides are 51 and 33 times the same spacing, so its shape stays 17 to 11 whatever
 * that spacing is, and `contain` fits the image in uncut.
 */
const sheet = LmrDynamicStyleSheet.create({
  column: {
    width: '100%',
    maxWidth: widths.form,
    height: '80%',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: tokens.spacingLg,
  },
  picture: { width: 51 * tokens.spacingSm, height: 33 * tokens.spacingSm },
  text: { margin: tokens.spacingBase, textAlign: 'center', lineHeight: tokens.lineHeightBase },
  button: { alignSelf: 'stretch' },
});
