/*
 * Shows the amenities of a room in two columns under a heading, with an arrow for those that name
 * no icon.
 */
import { StyleSheet, View } from 'react-native';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { RoomAmenity } from '@/store/model/prices';
import { IconLine } from '../rateCard/IconLine';
import { DetailSection } from './DetailSection';
import { FirstItems } from './FirstItems';

const LIMIT = 8;

export const RoomAmenities = ({ amenities }: { amenities: RoomAmenity[] }) => (
  <DetailSection title={translate('hdb_room_amenities_section_title')}>
    <FirstItems items={amenities} limit={LIMIT} source="roomAmenities" style={styles.grid}>
      {({ value, icon = 'long-arrow-right' }, index) => (
        <View key={index} style={styles.amenity}>
          <IconLine icon={icon}>{value}</IconLine>
        </View>
      )}
    </FirstItems>
  </DetailSection>
);

/**
 * Two halves fill a row, so 8 amenities take 4 rows. The space between columns is padding inside
 * each half: a column gap would push the second one onto the next row.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: tokens.spacingMd },
  amenity: { width: '50%', paddingEnd: tokens.spacingBase },
});
