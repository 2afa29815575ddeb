import { StyleSheet, View } from 'react-native';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { tokens } from '@/shared/kit/tokens';

/** Keeps a carousel's place until its hotels are there. */
export const LoadingHotels = () => (
  <View style={styles.box}>
    <LmrSpinner />
  </View>
);

const styles = StyleSheet.create({ box: { height: 9 * tokens.spacingXxl, justifyContent: 'center' } });
