/*
 * Shows as many amenity icons as fit in one row and opens the whole list in a sheet when pressed.
 * iconsInRow decides from the width which icons appear and whether an arrow follows them;
 * AmenityList then gets the full list, including amenities that have no icon.
 */
import { useWindowDimensions, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { DirectedIcon } from '@/shared/kit/LmrIcon';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { ink, tokens } from '@/shared/kit/tokens';
import { TOUCH_SIZE } from '@/shared/kit/touchSize';
import { translate } from '@/shared/translations/translate';
import type { BookedRoom } from '@/store/model/bookingDetails';
import { AmenityIcon } from '../../../components/filters/AmenityIcon';
import type { SheetContent } from '../../../components/page/ContentSheet';
import { readingColumn } from '../../../components/subPage/readingColumn';
import { AmenityList } from './AmenityList';
import { iconsInRow } from './iconsInRow';

type RoomAmenitiesRowProps = {
  amenities: NonNullable<BookedRoom['amenities']>;
  openSheet: (sheet: SheetContent) => void;
};

/** What the room has, as a row of icons that leads to the list. */
export const RoomAmenitiesRow = ({ amenities, openSheet }: RoomAmenitiesRowProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { width } = useWindowDimensions();
  // Stands after the hooks, which must run in the same order whether or not the room has
  // amenities.
  if (amenities.length === 0) return null;

  const title = translate('hdb_Room_amenities');
  // The width follows the window, so turning the device counts the icons anew. On a wide screen
  // the reading column is the limit, or more icons would be chosen than the column can hold.
  const { codes, hasArrow } = iconsInRow(
    amenities.map(({ code }) => code),
    Math.min(width, readingColumn.maxWidth),
  );
  // The icons carry no words, so the title is what a screen reader says for the row.
  return (
    <LmrTouchable
      accessibilityLabel={title}
      onPress={() =>
        openSheet({
          title,
          height: 7.7 * tokens.spacingXxl,
          content: <AmenityList amenities={amenities} />,
        })
      }
      style={styles.row}
      testID="container"
    >
      <View style={styles.icons}>
        {codes.map((code, place) => (
          <AmenityIcon key={place} amenityId={code} style={styles.icon} />
        ))}
        {hasArrow && <DirectedIcon icon="long-arrow-right" small style={styles.icon} />}
      </View>
      <DirectedIcon icon="chevron-right" small style={styles.icon} />
    </LmrTouchable>
  );
};

/**
 * The gap between icons is part of the sum in iconsInRow, which counts two spacingBase for an icon
 * and the room after it. Change one and the other has to follow.
 */
const sheet = LmrDynamicStyleSheet.create({
  row: {
    minHeight: TOUCH_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  icons: { flexDirection: 'row', gap: tokens.spacingBase },
  icon: { color: ink.colorZephGrayTint03 },
});
