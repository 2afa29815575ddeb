import { StyleSheet } from 'react-native';
import { tokens } from '@/shared/kit/tokens';
import { HotelCardPlaceholder } from '../../../components/hotelCard/HotelCardPlaceholder';

/** Three cards without a hotel, where the first results will stand. */
export const HotelCardPlaceholders = () => (
  <>
    <HotelCardPlaceholder style={styles.card} />
    <HotelCardPlaceholder style={styles.card} />
    <HotelCardPlaceholder style={styles.card} />
  </>
);

const styles = StyleSheet.create({ card: { marginTop: tokens.spacingBase } });
