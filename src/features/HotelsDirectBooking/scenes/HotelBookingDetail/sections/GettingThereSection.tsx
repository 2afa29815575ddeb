/*
 * Shows a hotel's place on a still map, with its address, two hints and a button that opens the
 * taxi helper. Everything hangs on the position read from the hotel's coordinates: without one,
 * the section renders nothing at all, not even its title. The address is optional and only drops
 * its own line.
 */
import { StyleSheet, View } from 'react-native';
import { goToTaxiHelper } from '@/app/navigation';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { Later } from '@/shared/kit/Later';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { BookedHotel } from '@/store/model/bookingDetails';
import { HotelMap } from '../../../components/maps/HotelMap';
import { readPosition } from '../../../components/maps/readPosition';
import { bookingDetailEvents } from '../bookingDetailEvents';
import { BookingDetailSection } from '../page/BookingDetailSection';

/**
 * Each key also serves as the React key of its line, so the entries must differ from one another.
 * `as const` keeps them as literal types instead of plain strings.
 */
const hints = [
  'hotel_taxi_helper_booking_detail_label_1',
  'hotel_taxi_helper_booking_detail_label_2',
] as const;

/** Where the hotel is, and help on the way. Without its position there is nothing to show. */
export const GettingThereSection = ({ hotel }: { hotel: Partial<BookedHotel> }) => {
  // This hook has to stay above the early return below: React needs the same hooks to run in each
  // render, even if the position comes or goes in between.
  const styles = useLmrDynamicStyleSheet(sheet);
  const { address, hotelId = '' } = hotel;
  const position = readPosition(hotel.coordinates);
  if (!position) return null;

  // Opens the taxi helper first and reports the press afterwards.
  const openTaxiHelp = () => {
    goToTaxiHelper({ hotelId });
    bookingDetailEvents.taxiHelpOpened();
  };

  // The map is decoration here: it takes no touches and is hidden from screen readers, so the
  // address line is what tells them the place.
  return (
    <BookingDetailSection title={translate('hdb_booking_details_directions')}>
      <View style={styles.content}>
        <View aria-hidden pointerEvents="none" style={styles.map}>
          <Later>
            <HotelMap still position={position} style={StyleSheet.absoluteFill} />
          </Later>
        </View>
        {address ? (
          <View style={styles.line}>
            <LmrIcon icon="location" small style={styles.icon} />
            <LmrText textStyle="sm" style={styles.text}>
              {address}
            </LmrText>
          </View>
        ) : null}
        <View style={styles.hints}>
          {hints.map(hint => (
            <View key={hint} style={styles.line}>
              <View style={styles.dot} />
              <LmrText textStyle="sm" weight="emphasized" style={styles.text}>
                {translate(hint)}
              </LmrText>
            </View>
          ))}
        </View>
        <LmrButton
          type="secondary"
          icon="cars"
          title={translate('hotel_taxi_helper_booking_detail_button')}
          onPress={openTaxiHelp}
          style={styles.button}
        />
      </View>
    </BookingDetailSection>
  );
};

/**
 * Diameter of the dot before a hint. Its side margins make up the rest of spacingBase: 2 ×
 * (spacingBase − 6) / 2 + 6 = spacingBase. The top margin centres it on the first line of text,
 * also when the hint wraps.
 */
const DOT = 6;

const sheet = LmrDynamicStyleSheet.create({
  content: { gap: tokens.spacingBase },
  map: {
    height: 2 * tokens.spacingXxl,
    overflow: 'hidden',
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: colors.softGroundColor,
  },
  line: { flexDirection: 'row', gap: tokens.spacingMd },
  icon: { color: ink.colorZephGrayTint03, lineHeight: tokens.lineHeightSm },
  text: { flex: 1, lineHeight: tokens.lineHeightSm },
  hints: { gap: tokens.spacingMd },
  dot: {
    width: DOT,
    height: DOT,
    marginTop: (tokens.lineHeightSm - DOT) / 2,
    // In the middle of the icon's column.
    marginHorizontal: (tokens.spacingBase - DOT) / 2,
    borderRadius: DOT / 2,
    backgroundColor: ink.colorZephGrayTint03,
  },
  button: { alignSelf: 'flex-end' },
});
