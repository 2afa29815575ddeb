/*
 * Lists a room's amenities as icons with titles, in two columns that scroll together. The list is
 * dealt out to the columns in turn, and the place in a column serves as key, so a code that occurs
 * twice does no harm.
 */
import { partition } from 'es-toolkit/array/partition';
import { ScrollView, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { ink, tokens } from '@/shared/kit/tokens';
import type { BookedRoom } from '@/store/model/bookingDetails';
import { AmenityIcon } from '../../../components/filters/AmenityIcon';

type AmenityListProps = { amenities: NonNullable<BookedRoom['amenities']> };

/** In two columns; read line by line they follow the list. */
export const AmenityList = ({ amenities }: AmenityListProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Even places go left and odd ones right: five amenities A to E become A, C, E beside B, D.
  // Cutting the list in half instead would make it read column by column.
  return (
    <ScrollView contentContainerStyle={styles.columns}>
      {partition(amenities, (_, place) => place % 2 === 0).map((column, side) => (
        <View key={side} style={styles.column}>
          {column.map(({ code, title }, place) => (
            <View key={place} style={styles.amenity}>
              <AmenityIcon amenityId={code} style={styles.icon} />
              <LmrText textStyle="sm" style={styles.title}>
                {title}
              </LmrText>
            </View>
          ))}
        </View>
      ))}
    </ScrollView>
  );
};

/**
 * Both columns take an equal share of the width, and a long title wraps within its own. Icon and
 * title share one line height, which keeps the icon level with the title's first line.
 */
const sheet = LmrDynamicStyleSheet.create({
  columns: {
    flexDirection: 'row',
    gap: tokens.spacingBase,
    paddingHorizontal: tokens.spacingBase,
    paddingBottom: tokens.spacingLg,
  },
  column: { flex: 1, gap: tokens.spacingMd },
  amenity: { flexDirection: 'row', gap: tokens.spacingMd },
  icon: { color: ink.colorZephGrayTint03, lineHeight: tokens.lineHeightSm },
  title: { flex: 1, lineHeight: tokens.lineHeightSm },
});
